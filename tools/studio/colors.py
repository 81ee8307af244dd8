"""Colours from their codes. Needs no Blender, so that finish.py reads them as the scenes do."""
import numpy as np

def rgb(code):
    """'ff8800' or '#ff8800' as red, green, blue from 0 to 1."""
    return tuple(x / 255 for x in bytes.fromhex(code.lstrip("#")[:6]))

def rgb_array(code):
    """To reckon with the pixels of a picture."""
    return np.float32(rgb(code))

def lin(c):
    """Red, green, blue as one names them, for Blender, which counts light."""
    return tuple(x / 12.92 if x <= 0.04045 else ((x + 0.055) / 1.055) ** 2.4 for x in c[:3]) + (1,)

def linear_rgb(code):
    """As light, without alpha; an array, so that colours can be mixed and dimmed."""
    return np.array(lin(rgb(code))[:3])
