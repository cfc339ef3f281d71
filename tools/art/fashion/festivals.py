"""What the festivals of spring and summer bring: lions, lanterns, boats, fish and paper."""
from body import bow
from clothes import *
from extras import GOLD, GOLD_LIGHT, GOLD_LINE, bloom, leaf
from pen import *

MOTIFS = {}
CUTS = {}
