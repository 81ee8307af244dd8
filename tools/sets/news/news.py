"""Renders a picture for the two news apps, 900 x 600. Some stories have scenes by night and by day."""
import scenes_cars
import scenes_day
import scenes_health
import scenes_more
import scenes_places
import scenes_sport
import scenes_world
from press import *

build, exposure, spp, up = SCENES[job.scene]
G.seed(sum(map(ord, job.scene)))
build()
bpy.context.scene.camera.data.shift_y -= up
film(round(28 * spp), exposure, view='Filmic', look='Medium High Contrast', transparent_max_bounces=24,
    adaptive_threshold=.05)
