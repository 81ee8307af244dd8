"""One car in studio light, on a transparent background. With the argument 'top', it is seen from above, for maps."""
from cars import *

key = job.scene
top = 'top' in job.args
e, v = build(key, .010)
studio(.9)
if top:
    e.rotation_euler = (0, 0, math.pi/2)
    area((0, 0, 7), (0, 0, 0), 300, 3, 5)
    area((-5, 2, 5), (0, 0, .5), 260, 3)
    c = camera((0, 0, 20), (0, 0, 0), 50, 480, 960)
    c.rotation_euler = (0, 0, 0)
    c.data.type = 'ORTHO'
    c.data.ortho_scale = 5.9
    c.location.x = 0
else:
    bpy.ops.mesh.primitive_plane_add(size=40)
    floor = bpy.context.object
    floor.is_shadow_catcher = True
    floor.data.materials.append(mat('floor', (.9, .9, .9), .9))
    e.rotation_euler = (0, 0, math.radians(-38))
    area((0, .5, 5.2), (0, 0, .6), 420, 6.5, 2.2, glossy=key not in ('van', 'taxi', 'hatch'))
    area((-4.5, -6, 3.2), (0, 0, .7), 300, 5, 2, glossy=False)
    area((6, -3, 2.2), (0, 0, .7), 90, 2, 3, glossy=False)
    a = math.radians(10.5)
    t = V((0, 0, .66))
    c = camera(t+V((0, -math.cos(a), math.sin(a)))*13, t, 88, 960, 556)
    fit(c, e, v)
film(40, .25, alpha=True, view='Filmic', look='High Contrast', max_bounces=6)
