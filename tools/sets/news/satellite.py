"""The hurricane as a satellite picture."""
from storm import *

done(weather(900, 600, (-102.2, 31.6), (430, 330), (.29, .30, .18), (.015, .095, .20)))
