# People in sportswear, in any of the poses of poses.py.
from mathutils.kdtree import KDTree

from colors import linear_rgb
from human import *
from poses import P, mirror

# ---- materials ---------------------------------------------------------------------------------------------------
class X:
    """A value in a shader. Its operators add nodes, so that formulas can be written as usual."""
    def __init__(s, nt, v): s.nt, s.v = nt, v
    def op(s, name, *o):
        n = s.nt.nodes.new('ShaderNodeMath')
        n.operation = name
        for i, x in enumerate((s, *o)):
            x = x.v if isinstance(x, X) else x
            if isinstance(x, (int, float)): n.inputs[i].default_value = x
            else: s.nt.links.new(x, n.inputs[i])
        return X(s.nt, n.outputs[0])
    def __add__(s, o): return s.op('ADD', o)
    def __sub__(s, o): return s.op('SUBTRACT', o)
    def __mul__(s, o): return s.op('MULTIPLY', o)
    def __truediv__(s, o): return s.op('DIVIDE', o)
    def __gt__(s, o): return s.op('GREATER_THAN', o)
    def __lt__(s, o): return s.op('LESS_THAN', o)
    def __and__(s, o): return s.op('MULTIPLY', o)
    def __or__(s, o): return s.op('MAXIMUM', o)
    def __invert__(s): return X(s.nt, 1.0).op('SUBTRACT', s)
    def __abs__(s): return s.op('ABSOLUTE')
    def sq(s): return s.op('MULTIPLY', s)

def wear(nt, kind):
    """Returns a mask that is 1 where the garment covers the body. It is computed from each point's position (x, y, z)
    on the standard body, in decimetres."""
    a = nt.nodes.new('ShaderNodeAttribute')
    a.attribute_name = 'place'
    s = nt.nodes.new('ShaderNodeSeparateXYZ')
    nt.links.new(a.outputs['Vector'], s.inputs[0])
    x, y, z = (X(nt, o) for o in s.outputs)
    ax = abs(x)
    t = nt.nodes.new('ShaderNodeAttribute')
    t.attribute_name = 'tint'
    s = nt.nodes.new('ShaderNodeSeparateXYZ')
    nt.links.new(t.outputs['Vector'], s.inputs[0])
    arm = X(nt, s.outputs[2])  # 1 on the arms, 0 on the trunk
    along = (ax - 1.68) * .636 - (y - 5.25) * .772  # distance from the shoulder along the upper arm
    neck = ((x / .86).sq() + ((y - 6.15) / 1.25).sq()) > 1
    tank = neck & (ax < (X(nt, 5.6) - y) * .42 + 1.02) & (y < 5.9)
    if kind == 'leggings': return (y < 1.95) & (y > -6.7) & (arm < .5)
    if kind == 'shorts': return (y < 1.6) & (y > -2.35) & (arm < .5)
    if kind == 'bra': return (y > 2.72) & tank
    if kind == 'tank': return (y > 1.2) & tank
    if kind == 'tee':
        return (y > .6) & (y < 5.85) & ((arm < .5) | (along < 1.5)) & (((x / .85).sq() + ((y - 6.15) / .8).sq()) > 1)
    if kind == 'long': return (y > 1.0) & (y < 5.85) & (((x / .85).sq() + ((y - 6.15) / .8).sq()) > 1)

def principled(name, color, rough=.6, **k):
    m = bpy.data.materials.new(name)
    m.use_nodes = True
    p = m.node_tree.nodes['Principled BSDF']
    p.inputs['Base Color'].default_value = (*color, 1)
    p.inputs['Roughness'].default_value = rough
    for a, v in k.items(): p.inputs[a.replace('_', ' ')].default_value = v
    return m, m.node_tree, p

def cloth(kind, color):
    m, nt, p = principled(kind, linear_rgb(color), .78, Sheen=.4, Specular=.25)
    nt.links.new(wear(nt, kind).v, p.inputs['Alpha'])
    t = nt.nodes.new('ShaderNodeAttribute')
    t.attribute_name = 'place'
    n = nt.nodes.new('ShaderNodeTexNoise')
    n.inputs['Scale'].default_value = 1.1
    n.inputs['Detail'].default_value = 2
    nt.links.new(t.outputs['Vector'], n.inputs[0])
    b = nt.nodes.new('ShaderNodeBump')
    b.inputs['Strength'].default_value = .16
    b.inputs['Distance'].default_value = .02
    nt.links.new(n.outputs[0], b.inputs['Height'])
    nt.links.new(b.outputs[0], p.inputs['Normal'])
    return m

def skin(color, clothes, lips, buzz=None):
    m, nt, p = principled('skin', linear_rgb(color), .52, Specular=.35)
    c = linear_rgb(color)
    def mix(fac, a, b):
        n = nt.nodes.new('ShaderNodeMixRGB')
        for i, v in ((0, fac), (1, a), (2, b)):
            if hasattr(v, 'default_value'): nt.links.new(v, n.inputs[i])
            else: n.inputs[i].default_value = (*v, 1)
        return n.outputs[0]
    t = nt.nodes.new('ShaderNodeAttribute')
    t.attribute_name = 'tint'
    s = nt.nodes.new('ShaderNodeSeparateXYZ')
    nt.links.new(t.outputs['Vector'], s.inputs[0])
    col = mix(s.outputs[1], c, [c[0] * 1.04, c[1] * .80, c[2] * .76])  # redder cheeks
    col = mix(s.outputs[0], col, linear_rgb(lips))
    if buzz:
        t = nt.nodes.new('ShaderNodeAttribute')
        t.attribute_name = 'scalp'
        hair = X(nt, t.outputs['Fac']) * .9
        col = mix(hair.v, col, linear_rgb(buzz))
        nt.links.new((hair * .45 + .5).v, p.inputs['Roughness'])
        nt.links.new((~hair * .35).v, p.inputs['Specular'])
    for kind, k in clothes: col = mix(wear(nt, kind).v, col,
        linear_rgb(k))  # covered skin gets the garment's colour, in case it pokes through the cloth
    nt.links.new(col, p.inputs['Base Color'])
    return m

def hairmat(color, tex=None):
    c = linear_rgb(color)
    m, nt, p = principled('hair', c, .42, Specular=.35)
    if tex:
        t = nt.nodes.new('ShaderNodeTexImage')
        t.image = bpy.data.images.load(tex, check_existing=True)
        nt.links.new(t.outputs['Alpha'], p.inputs['Alpha'])
        w = nt.nodes.new('ShaderNodeRGBToBW')
        nt.links.new(t.outputs[0], w.inputs[0])
        x = nt.nodes.new('ShaderNodeMixRGB')
        nt.links.new(w.outputs[0], x.inputs[0])
        x.inputs[1].default_value = (*[v * .7 for v in c], 1)
        x.inputs[2].default_value = (*[v * 1.5 for v in c], 1)
        nt.links.new(x.outputs[0], p.inputs['Base Color'])
    return m

# ---- people ------------------------------------------------------------------------------------------------------
def shape(sex, race, muscle='average', weight='average', **more):
    t = {'macrodetails/%s-%s-young' % (r, sex): w for r, w in race.items()}
    t['macrodetails/universal-%s-young-%smuscle-%sweight' % (sex, muscle, weight)] = 1
    t['macrodetails/proportions/%s-young-%smuscle-%sweight-idealproportions' % (sex, muscle, weight)] = .8
    if sex == 'female': t['breast/female-young-averagemuscle-averageweight-mincup-averagefirmness'] = .35
    for s in ('left', 'right'): t['expression/units/caucasian/eye-%s-closure' % s] = 1
    t['expression/units/caucasian/mouth-corner-puller'] = .45
    t.update({k.replace('__', '/').replace('_', '-'): v for k, v in more.items()})
    return t

PEOPLE = {
    'maya': dict(shape=shape('female', dict(caucasian=.6, asian=.4)), skin='#dba27f', lips='#b8635a', hair='#2b1a14',
        style='bun', brow='eyebrow001', wear=[('leggings', '#b5573c'), ('bra', '#b5573c')]),
    'amara': dict(shape=shape('female', dict(african=1)), skin='#7a4a33', lips='#6e3030', hair='#1c1311', style='puff',
        brow='eyebrow006', wear=[('leggings', '#e9dcc9'), ('tank', '#e9dcc9')]),
    'leo': dict(shape=shape('male', dict(caucasian=.8, african=.2)), skin='#c98f6b', lips='#a8604f', hair='#2a1b14',
        style='short04', brow='eyebrow010', wear=[('shorts', '#33484c'), ('tee', '#e7ded0')]),
    'yuki': dict(shape=shape('female', dict(asian=1), weight='average'), skin='#dcab89', lips='#bd6a62', hair='#191416',
        style='bun', brow='eyebrow001', wear=[('leggings', '#3f5a55'), ('tank', '#dfe3d6')]),
    'sam': dict(shape=shape('male', dict(african=.8, caucasian=.2)), skin='#6b3f2b', lips='#5e2f2a', hair='#1a1210',
        style='buzz', brow='eyebrow010', wear=[('shorts', '#c98a4b'), ('tank', '#f0e6d6')]),
}

def dumbbell(h, side, low):
    """Adds a dumbbell that lies across the palm of one hand."""
    a, b, w = (h.P[n + side] for n in ('finger2-1.', 'finger5-1.', 'wrist.'))
    axis = (a - b).normalized()
    palm = h.G['wrist.' + side] @ h.palm[side]
    c = (a + b) / 2 + palm * .34 + ((a + b) / 2 - w).normalized() * .12 - V((0, low, 0))
    f = lambda p: V((p.x, -p.z, p.y)) * .1
    obs = []
    for at, r, d, m in ((0, .15, 1.7, principled('steel', linear_rgb('#c9c5bf'), .3, Metallic=.9)[0]),
        (-.95, .46, .62, None), (.95, .46, .62, None)):
        bpy.ops.mesh.primitive_cylinder_add(vertices=48, radius=r * .1, depth=d * .1, location=f(c + axis * at),
            rotation=(f(axis)).to_track_quat('Z', 'Y').to_euler())
        o = bpy.context.object
        o.data.materials.append(m or principled('weight', linear_rgb('#2e3338'), .55)[0])
        e = o.modifiers.new('b', 'BEVEL')
        e.width = .006
        e.segments = 3
        o.data.polygons.foreach_set('use_smooth', [len(p.vertices) == 4 for p in o.data.polygons])
        obs.append(o)
    return obs

def chair(x, seat):
    """Adds a wooden chair with its backrest on the picture's right. `x` is the seat's centre, `seat` its height."""
    wood = principled('wood', linear_rgb('#a9794f'), .6)[0]
    obs = []
    def bar(at, size):
        bpy.ops.mesh.primitive_cube_add(size=1, location=[c * .1 for c in at])
        o = bpy.context.object
        o.scale = [c * .1 for c in size]
        bpy.ops.object.transform_apply(location=False, scale=True)
        b = o.modifiers.new('b', 'BEVEL')
        b.width = .008
        b.segments = 3
        o.data.materials.append(wood)
        obs.append(o)
    bar((x, 0, seat - .2), (4.2, 4.2, .4))
    for y in (-1.8, 1.8):
        bar((x - 1.8, y, seat / 2 - .2), (.35, .35, seat - .4))
        bar((x + 1.9, y, seat * .98), (.35, .35, seat * 1.96))
    for z in (1.45, 1.85): bar((x + 1.9, 0, seat * z), (.25, 3.6, .7))
    return obs

HUMANS = {}

def person(name, pose, wearing=None):
    """Adds a person in a pose, with the lowest point on the ground. Returns the objects, and the points in metres that
    have to be in the picture."""
    who = PEOPLE[name]
    if name not in HUMANS: HUMANS[name] = Human(who['shape'])
    h = HUMANS[name]
    v, body, low = h.standing(pose)
    down = np.array([0, low, 0])
    place = np.array(h.d['vertices']).reshape(-1, 3)
    if 'tint' not in h.__dict__:
        idx, data = targets()
        amount = lambda n: np.linalg.norm(data[idx[n]], axis=1)
        lips = sum(amount(n) / amount(n).max()
            for n in ('mouth/mouth-upperlip-volume-inflate', 'mouth/mouth-lowerlip-volume-inflate'))
        cheek = sum(amount(n) / amount(n).max()
            for n in ('cheek/l-cheek-volume-inflate', 'cheek/r-cheek-volume-inflate'))
        h.tint = np.stack([np.clip(lips * 2.2 - .25, 0, 1), np.clip(cheek, 0, 1) * .8,
            h.part('upperarm', 'lowerarm', 'wrist', 'finger', 'metacarpal')], 1)
    clothes = wearing or who['wear']
    obs = []
    if 'scalp' not in h.__dict__:
        r = h.proxy('hair', 'short04', v)[0]
        tree = KDTree(len(r))
        [tree.insert(x, i) for i, x in enumerate(r)]
        tree.balance()
        top = h.rest[:, 1] > h.head['head'].y - .2
        d = np.array([tree.find(x)[2] if t else 9 for x, t in zip(h.rest.tolist(), top)])
        ears = sum(np.linalg.norm(targets()[1][targets()[0]['ears/%s-ear-size-big' % e]], axis=1) for e in 'lr') > 40
        eye, (_, up, ear) = h.head['eye.L'].y, h.rest[ears].mean(0)
        ears = np.hypot((h.rest[:, 1] - up) / .40, (h.rest[:, 2] - ear) / .30) < 1
        face = h.rest[:, 2] > ear + .24 + np.maximum(h.rest[:, 1] - eye - .1, 0) * 1.3
        h.scalp = np.repeat((np.clip((.17 - d) / .08, 0, 1) * ~ears * ~face)[:, None], 3, 1)
    o = body_part('body', v, body, levels=2, key=(name, 'body'), place=place, tint=h.tint, scalp=h.scalp)
    o.data.materials.append(skin(who['skin'], clothes, who['lips'], who['hair'] if who['style'] == 'buzz' else None))
    obs.append(o)
    for i, (kind, color) in enumerate(clothes):
        w, tights = h.tights(v, {'shorts': .12, 'tee': .07, 'long': .07}.get(kind, .014 + .014 * i))
        o = body_part(kind, w, tights, levels=2, key=(name, 'tights'), place=place, tint=h.tint)
        o.data.materials.append(cloth(kind, color))
        obs.append(o)
    dark, _, _ = principled('lashes', linear_rgb('#1a1110'), .7)
    for g in ('l-eyelashes-1', 'r-eyelashes-1', 'l-eyelashes-2', 'r-eyelashes-2'):
        o = body_part('lashes', v, h.quads[h.group == 'helper-' + g])
        o.data.materials.append(dark)
        obs.append(o)
    def cap(r, q):  # selects the pulled-back hair without its ponytail
        part = np.arange(len(r))
        for _ in range(200):
            low = part[q].min(1)
            new = part.copy()
            np.minimum.at(new, q.reshape(-1), np.repeat(low, 4))
            if (new == part).all(): break
            part = new
        front = np.full(len(r), -9.)
        np.maximum.at(front, part, r[:, 2])
        return front[part] > h.head['head'].z - .75
    def add(kind, n, color, keep=None):
        rest, w, q, uv, tex = h.proxy(kind, n, v)
        w = w - down
        if keep is not None:
            ok = keep(rest, q)[q].all(1)
            q, uv = q[ok], uv[ok]
        o = body_part(n, w, q, uv)
        o.data.materials.append(hairmat(color, tex))
        obs.append(o)
        return rest
    add('eyebrows', who['brow'], who['hair'])
    if who['style'] in ('bun', 'puff'):
        add('hair', 'ponytail01', who['hair'], cap)
        c = h.head['head'] + V((0, 1.27, -.90))
        G = h.G['head']
        c = h.P['head'] + G @ (c - h.head['head']) - V(down)
        if who['style'] == 'bun':
            n = 40
            t, u = np.meshgrid(np.arange(n) / n * 2 * np.pi, np.arange(n) / n * 2 * np.pi, indexing='ij')
            rr = .27 + .025 * np.sin(u * 3 + t * 2) + .012 * np.sin(9 * u + 5 * t)
            x = (.20 + rr * np.cos(u)) * np.cos(t)
            y = (.20 + rr * np.cos(u)) * np.sin(t)
            z = rr * np.sin(u) * 1.05
            b = np.stack([x, y, z], 2).reshape(-1, 3) @ np.array(G @ Quaternion(LEFT, -.35).to_matrix()).T + np.array(c)
            i = np.arange(n * n).reshape(n, n)
            o = body_part('bun', b, np.stack([i, np.roll(i, -1, 0), np.roll(np.roll(i, -1, 0), -1, 1),
                np.roll(i, -1, 1)], 2).reshape(-1, 4))
            o.data.materials.append(hairmat(who['hair']))
            obs.append(o)
        else:  # a round puff of curls
            bpy.ops.mesh.primitive_ico_sphere_add(subdivisions=6, radius=.066,
                location=[x * .1 for x in (c.x, -c.z, c.y + .12)])
            o = bpy.context.object
            o.data.materials.append(hairmat(who['hair']))
            obs.append(o)
            t = bpy.data.textures.new('curls', 'CLOUDS')
            t.noise_scale = .011
            t.noise_depth = 1
            d = o.modifiers.new('d', 'DISPLACE')
            d.texture = t
            d.strength = .016
            o.data.polygons.foreach_set('use_smooth', [True] * len(o.data.polygons))
    elif who['style'] != 'buzz': add('hair', who['style'], who['hair'])
    for side in pose.get('hold', ''): obs += dumbbell(h, side, low)
    b = v[np.unique(body)] * .1
    pts = np.stack([b[:, 0], -b[:, 2], b[:, 1]], 1)
    if 'chair' in pose:
        x, seat = (c * h.height() for c in pose['chair'])
        obs += chair(x, seat)
        pts = np.append(pts, [[(x + 2.1) * .1, 0, seat * .2]], 0)
    return obs, pts
