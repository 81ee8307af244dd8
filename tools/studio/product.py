"""One model of models.py or a bed, alone, with its shadow on a clear ground: { key, rot, elev, color, fabric } or { bed, ... }."""
from bed import bed
from bpy_extras.object_utils import world_to_camera_view as w2c
from models import *

j = job.args[0]
s = bpy.context.scene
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
pts = [o.matrix_world @ v.co for o in obs for v in o.data.vertices]
pts = pts[:: max(1, len(pts) // 4000)]
h = max(p.z for p in pts)
bpy.ops.mesh.primitive_circle_add(vertices=64, radius=8, fill_type="NGON")
bpy.context.object.is_shadow_catcher = True
e = math.radians(j.get("elev", 18))
d = V((0, -math.cos(e), math.sin(e)))
t = V((0, 0, h / 2))
dist = 9
c = camera(t + d * dist, t, 85, j.get("res", 600), j.get("res", 600))
for _ in range(8):  # fit the object into 78 % of the frame
    c.location = t + d * dist
    bpy.context.view_layer.update()
    q = [w2c(s, c, p) for p in pts]
    x0, x1 = min(p.x for p in q), max(p.x for p in q)
    y0, y1 = min(p.y for p in q), max(p.y for p in q)
    dist *= max(x1 - x0, y1 - y0) / j.get("fill", 0.78)
    t = t + c.matrix_world.to_3x3() @ V(((x0 + x1) / 2 - 0.5, (y0 + y1) / 2 - 0.5, 0)) * dist * 36 / 85
area((-2.5, -2.5, 6), (0, 0, h / 2), 420, 6, col=(1, 0.97, 0.94))
area((5, -3, 2.5), (0, 0, h / 2), 60, 4, col=(0.93, 0.96, 1))
area((1.5, 5, 4), (0, 0, h / 2), 120, 4)
world(strength=j.get("world", 0.55))
film(72, 0.35, True, "Filmic", "Medium High Contrast")
