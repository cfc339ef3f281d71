"""What autumn and winter bring: sweets, witches, snow and the stage."""
from body import bow
from clothes import *
from extras import GOLD, GOLD_LIGHT, GOLD_LINE, bloom, leaf
from pen import *

MOTIFS = {}
CUTS = {}
