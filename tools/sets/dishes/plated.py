# One dish of the menu, on a transparent background.
from sweet import *

serve, elev = (MEALS | DISHES | GRILL | SWEET)[job.scene]
picture(serve(), elev, 720, 720, (.86, .86), 1.8)
