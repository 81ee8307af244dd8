"""Converts colour codes to numbers. Works without Blender, so that finish.py can use it as well as the scenes."""
import numpy as np

def rgb(code):
    """Returns a code such as 'ff8800' or '#ff8800' as red, green and blue from 0 to 1."""
    return tuple(x / 255 for x in bytes.fromhex(code.lstrip("#")[:6]))

def rgb_array(code):
    """Returns rgb() as an array, for calculations with the pixels of a picture."""
    return np.float32(rgb(code))

def lin(c):
    """Converts an sRGB colour to the linear one that Blender expects, with an alpha of 1."""
    return tuple(x / 12.92 if x <= 0.04045 else ((x + 0.055) / 1.055) ** 2.4 for x in c[:3]) + (1,)

def linear_rgb(code):
    """Returns a code's linear colour without alpha, as an array, so that colours can be mixed and dimmed."""
    return np.array(lin(rgb(code))[:3])
