"""Basic shapes. lathe(), tube() and ball() return points and faces, mesh() turns them into a Blender mesh, and
functions that end in `_object` add an object to the scene.

Other files have variants of these shapes. Their names say what differs, such as `rounded_lathe`: because of `import *`,
a function with the same name would silently replace the one here.
"""
import math
import random
from functools import cache

import bmesh
import bpy
from mathutils import Vector as V
from mathutils.noise import noise

def mesh(points, faces, m=None, smooth=True, idx=None, angle=None, name='m'):
    """`m` is one material or a list of them, of which `idx` selects one for each face. Edges that bend by more than
    `angle` degrees stay sharp."""
    me = bpy.data.meshes.new(name)
    me.from_pydata([tuple(map(float, p)) for p in points], [], [tuple(map(int, q)) for q in faces])
    me.update()
    if smooth:
        me.polygons.foreach_set('use_smooth', [True] * len(me.polygons))
        if angle is not None: me.use_auto_smooth, me.auto_smooth_angle = True, math.radians(angle)
    for x in (m if isinstance(m, (list, tuple)) else [m]):
        if x: me.materials.append(x)
    if idx is not None: me.polygons.foreach_set('material_index', list(map(int, idx)))
    return me

def mesh_object(name, points, faces, m=None, smooth=True, angle=35, idx=None):
    o = bpy.data.objects.new(name, mesh(points, faces, m, smooth, idx, angle, name))
    bpy.context.scene.collection.objects.link(o)
    return o

def bands(rings, seg):
    """Returns the faces between neighbouring rings of `seg` points each."""
    return [(j * seg + k, j * seg + (k + 1) % seg, (j + 1) * seg + (k + 1) % seg, (j + 1) * seg + k)
        for j in range(rings - 1) for k in range(seg)]

def lathe(profile, seg=32, wob=0, G=random):
    """Revolves an outline [(radius, height), ...] around the z axis, with open ends. `wob` is the fraction by which the
    radii vary at random."""
    points = []
    for r, z in profile:
        for k in range(seg):
            a = math.tau * k / seg
            q = r * (1 + (G.uniform(-wob, wob) if wob else 0))
            points.append((q * math.cos(a), q * math.sin(a), z))
    return points, bands(len(profile), seg)

def tube(pts, r, seg=8):
    """A tube that runs straight from point to point, with open ends. `r` is its radius, or a list of one per point."""
    v = []
    for i, p in enumerate(pts):
        a, b = V(pts[max(i - 1, 0)]), V(pts[min(i + 1, len(pts) - 1)])
        d = (b - a).normalized()
        u = d.orthogonal().normalized() if abs(d.x) > .9 or abs(d.z) > .9 else d.cross(V((0, 0, 1))).normalized()
        w = d.cross(u)
        q = r[i] if isinstance(r, (list, tuple)) else r
        for k in range(seg):
            t = math.tau * k / seg
            v.append(V(p) + u * math.cos(t) * q + w * math.sin(t) * q)
    return v, bands(len(pts), seg)

@cache
def icosphere(sub):
    b = bmesh.new()
    bmesh.ops.create_icosphere(b, subdivisions=sub, radius=1)
    b.verts.ensure_lookup_table()
    shape = [tuple(x.co) for x in b.verts], [tuple(x.index for x in q.verts) for q in b.faces]
    b.free()
    return shape

def ball(sub=3, lump=0, seed=0, squash=1):
    """A sphere of radius 1, made of triangles of similar size. `lump` makes it uneven, for stones and bushes."""
    v, f = icosphere(sub)
    if lump:
        o = V((seed * 7.3, seed * 3.1, 1))
        v = [V(p) * (1 + lump * noise(V(p) * 1.6 + o) + lump * .45 * noise(V(p) * 4 + o)) for p in v]
    return [(p[0], p[1], p[2] * squash) for p in v], f

def ball_object(loc, r, m, seg=48):
    """Adds a sphere made of rings between two poles. Uses no operators (`bpy.ops`), which get slow in big scenes."""
    n = max(6, seg // 2)
    rings, _ = lathe([(r * math.sin(math.pi * j / n), -r * math.cos(math.pi * j / n)) for j in range(1, n)], seg)
    top = len(rings) + 1
    faces = [(0, 1 + (k + 1) % seg, 1 + k) for k in range(seg)]
    faces += [tuple(1 + i for i in face) for face in bands(n - 1, seg)]
    faces += [(top, top - seg + k, top - seg + (k + 1) % seg) for k in range(seg)]
    o = mesh_object('ball', [(0, 0, -r), *rings, (0, 0, r)], faces, m, angle=None)
    o.location = loc
    return o
