"""Renders one model of models.py, or a bed, with its shadow on a transparent background. Its argument is
{ key, rot, elev, color, fabric } or { bed, ... }."""
from bed import bed
from models import *

j = job.args[0]
if "bed" in j:
    obs, a, b = bed(**j["bed"])
else:
    obs, a, b = load(j["key"], **{k: j[k] for k in ("color", "only", "fabric") if k in j})
X = (
    M4.Rotation(math.radians(j.get("rot", 30)), 4, "Z")
    @ M4.Scale(2 / max(b[i] - a[i] for i in range(3)), 4)
    @ M4.Translation((-(a[0] + b[0]) / 2, -(a[1] + b[1]) / 2, -a[2]))
)
for o in obs:
    o.matrix_world = X @ o.matrix_world
bpy.context.view_layer.update()
points = np.array([o.matrix_world @ v.co for o in obs for v in o.data.vertices])
h = points[:, 2].max()
fitted(points, j.get("elev", 18), 600, 600, [j.get("fill", 0.78)] * 2, 85)
bpy.ops.mesh.primitive_circle_add(vertices=64, radius=8, fill_type="NGON")
bpy.context.object.is_shadow_catcher = True
area((-2.5, -2.5, 6), (0, 0, h / 2), 420, 6, col=(1, 0.97, 0.94))
area((5, -3, 2.5), (0, 0, h / 2), 60, 4, col=(0.93, 0.96, 1))
area((1.5, 5, 4), (0, 0, h / 2), 120, 4)
world(strength=j.get("world", 0.55))
film(72, 0.35, True, "Filmic", "Medium High Contrast")
