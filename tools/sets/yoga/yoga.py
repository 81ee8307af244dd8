# Renders a person in a yoga or workout pose. set.mjs names the entry of shots.py, the picture's size and the figure's
# position.
from room import *
from shots import LOOKS, SHOTS

(width, height), place = job.args or ((720, 960), {})
pose, who, look, wearing, more = SHOTS[job.scene]
_, points = person(who, P[pose], wearing)
wall, disc, mat = LOOKS[look]
leaves = (sum(map(ord, job.scene)), 'palm', .55)
studio(wall, points.min(0), points.max(0), disc, mat, width / height, **{'leaves': leaves, **more, **place})
bpy.context.scene.render.resolution_x, bpy.context.scene.render.resolution_y = width, height
film(28, guided=True, max_bounces=3, transparent_max_bounces=24, adaptive_threshold=.06, adaptive_min_samples=8)
