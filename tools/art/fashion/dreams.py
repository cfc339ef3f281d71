"""What the rarest flowers call: moonlight, crystal, fire and dreams."""
from body import bow
from clothes import *
from extras import GOLD, GOLD_LIGHT, GOLD_LINE, bloom, leaf
from pen import *

MOTIFS = {}
CUTS = {}
