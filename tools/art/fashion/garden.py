"""What the flowers of the garden call: every day's clothes, each in the shape of its flower."""
from body import bow
from clothes import *
from extras import GOLD, GOLD_LIGHT, GOLD_LINE, bloom, leaf
from pen import *

MOTIFS = {}
CUTS = {}
