"""Hair salons, inside and from the street. At the end, there is a function for each, with its colours, mirrors, chairs
and camera."""
from functools import partial

import household
from household import *
from models import *

flock = partial(household.flock, kinds=('pump', 'flat', 'flat', 'jar', 'tube', 'dropper'))
R = random.Random(5)
rad = math.radians

# ---------- surfaces
def node(m, kind, **values):
    n = m.node_tree.nodes.new('ShaderNode' + kind)
    for k, v in values.items():
        n.inputs[k.replace('_', ' ')].default_value = v
    return n

def base(m):
    return m.node_tree.nodes['Principled BSDF'].inputs

def planks(c1, c2, gap, w, h, rough=.4, gapw=.003, rot=0, relief=0, offset=.5):
    """A material of boards, bricks or tiles for the floor or, with rot='wall', for a wall that runs along x."""
    m = mat('planks', c1, rough)
    nt = m.node_tree
    t, p = nt.nodes.new('ShaderNodeNewGeometry'), nt.nodes.new('ShaderNodeMapping')
    p.inputs['Rotation'].default_value = (rad(-90) if rot == 'wall' else 0, 0, 0 if rot == 'wall' else rad(rot))
    b = node(m, 'TexBrick', Color1=lin(c1), Color2=lin(c2), Mortar=lin(gap), Scale=1, Mortar_Size=gapw, Brick_Width=w,
        Row_Height=h, Mortar_Smooth=.3)
    b.offset = offset
    nt.links.new(t.outputs['Position'], p.inputs[0])
    nt.links.new(p.outputs[0], b.inputs[0])
    nt.links.new(b.outputs[0], base(m)['Base Color'])
    if relief:
        u = nt.nodes.new('ShaderNodeBump')
        u.invert = True
        u.inputs['Strength'].default_value, u.inputs['Distance'].default_value = relief, .01
        nt.links.new(b.outputs['Fac'], u.inputs['Height'])
        nt.links.new(u.outputs[0], base(m)['Normal'])
    return m

def checker(c1, c2, size):
    m = mat('checker', c1, .18)
    t, k = m.node_tree.nodes.new('ShaderNodeTexCoord'), node(m, 'TexChecker', Color1=lin(c1), Color2=lin(c2),
        Scale=1 / size)
    m.node_tree.links.new(t.outputs['Object'], k.inputs[0])
    m.node_tree.links.new(k.outputs[0], base(m)['Base Color'])
    return m

def terrazzo(c, chips):
    m = mat('terrazzo', c, .22)
    nt = m.node_tree
    t, v, r = nt.nodes.new('ShaderNodeTexCoord'), node(m, 'TexVoronoi', Scale=26), nt.nodes.new('ShaderNodeValToRGB')
    r.color_ramp.interpolation = 'CONSTANT'
    for i, k in enumerate([c, *chips, c]):
        e = r.color_ramp.elements[i] if i < 2 else r.color_ramp.elements.new(.5)
        e.color = lin(k)
    for i, e in enumerate(r.color_ramp.elements):
        e.position = (0, .55, .68, .80, .90, .97)[i]
    s, d, mix = nt.nodes.new('ShaderNodeSeparateRGB'), nt.nodes.new('ShaderNodeMath'), nt.nodes.new('ShaderNodeMixRGB')
    d.operation, d.inputs[1].default_value = 'LESS_THAN', .36
    mix.inputs[1].default_value = lin(c)
    for a, b in ((t.outputs['Object'], v.inputs[0]), (v.outputs['Color'], s.inputs[0]), (s.outputs[0], r.inputs[0]),
            (v.outputs['Distance'], d.inputs[0]), (d.outputs[0], mix.inputs[0]), (r.outputs[0], mix.inputs[2]),
            (mix.outputs[0], base(m)['Base Color'])):
        nt.links.new(a, b)
    return m

def pane():
    """Window glass: see-through with a faint reflection."""
    m = bpy.data.materials.new('pane')
    m.use_nodes = True
    nt = m.node_tree
    a, b, x = (nt.nodes.new('ShaderNode' + k) for k in ('BsdfTransparent', 'BsdfGlossy', 'MixShader'))
    b.inputs['Roughness'].default_value = .0
    x.inputs[0].default_value = .07
    nt.links.new(a.outputs[0], x.inputs[1])
    nt.links.new(b.outputs[0], x.inputs[2])
    nt.links.new(x.outputs[0], nt.nodes['Material Output'].inputs[0])
    return m

def floor(m, x0=-4.5, x1=4.5, y0=-7, y1=.2, z=0):
    o = mesh_object('floor', [(x0, y0, z), (x1, y0, z), (x1, y1, z), (x0, y1, z)], [(0, 1, 2, 3)], m, False)
    return o

def herringbone(colours, w=.088, n=5, x0=-4.5, x1=4.5, y0=-7, y1=.2):
    """An oak floor with a herringbone pattern, whose boards differ in tone."""
    floor(mat('gap', tuple(c * .45 for c in colours[0]), .9), x0, x1, y0, y1, -.004)
    L, vs, fs, g = w * n, [], [], .0012
    mats = [mat('oak', tuple(min(1, c * k) for c in colours[i % len(colours)]), .36) for i,
        k in enumerate((.93, 1, 1.05, .97, 1.02, .90))]
    a = rad(45)
    rows, cols = int(16 / w / 1), int(14 / (2 * L)) + 2
    for i in range(-rows // 2, rows // 2):
        for j in range(-cols, cols):
            for h in (0, 1):
                x, y = (i * w + j * 2 * L, i * w) if not h else (i * w + j * 2 * L + L, i * w + w - L)
                bx, by = (L, w) if not h else (w, L)
                q = [(x + g, y + g), (x + bx - g, y + g), (x + bx - g, y + by - g), (x + g, y + by - g)]
                q = [(u * cos(a) - v * sin(a), u * sin(a) + v * cos(a) - 3.4) for u, v in q]
                if all(x0 < u < x1 and y0 < v < y1 + .3 for u, v in q):
                    k = len(vs)
                    vs += [(u, v, 0) for u, v in q]
                    fs.append((k, k + 1, k + 2, k + 3))
    o = mesh_object('herringbone', vs, fs, None, False)
    for m in mats:
        o.data.materials.append(m)
    for p in o.data.polygons:
        p.material_index = R.randrange(len(mats))

# ---------- furniture
def foot(m, z=.42):
    return [rounded_lathe([(0, 0), (.27, 0, .004), (.265, .014, .01), (.05, .026, .02), (.045, .05), (.045, .2, .003),
        (.030, .2), (.030, z)], m, 96)]

def tub(c, metal, channels=True):
    """A round salon chair that faces +y."""
    m, o = mat('velvet', c, .75, Sheen=.7, Specular=.25), foot(metal)
    n, k, vs = 60, 7, []
    for i in range(n + 1):
        t = rad(-122 + 244 * i / n)
        s = max(0, min(1, (abs(t) - .75) / 1.0))
        top = .87 - .21 * s * s * (3 - 2 * s)
        for j in range(k + 1):
            z = .43 + (top - .43) * j / k
            q = .285 + .035 * j / k + (.006 * abs(sin(i * pi / 4)) if channels else 0)
            vs.append((q * sin(t), -q * cos(t), z))
    fs = [(i * (k + 1) + j, (i + 1) * (k + 1) + j, (i + 1) * (k + 1) + j + 1, i * (k + 1) + j + 1) for i in range(n)
        for j in range(k)]
    b = mesh_object('tub', vs, fs, m, angle=180)
    s = b.modifiers.new('s', 'SOLIDIFY')
    s.thickness, s.offset = .055, 0
    e = b.modifiers.new('b', 'BEVEL')
    e.width, e.segments, e.limit_method, e.angle_limit = .022, 4, 'ANGLE', rad(60)
    o += [b, rounded_lathe([(0, 0), (.265, 0, .03), (.275, .12, .045), (0, .135)], m, 96, (0, 0, .425)),
        rounded_lathe([(0, 0), (.29, 0, .01), (.29, .035, .01), (0, .035)], m, 96, (0, 0, .40))]
    o.append(rbox(.30, .14, .012, metal, .005, (0, .36, .16)))
    o += [wire([(x, .05, .38), (x, .30, .30), (x, .34, .17)], .009, metal) for x in (-.11, .11)]
    return o

def barberchair(c, metal):
    m, o = mat('leather', c, .42, Specular=.45), foot(metal, .38)
    o += [rbox(.50, .50, .14, m, .045, (0, 0, .42)),
        rbox(.54, .52, .05, mat('shell', tuple(v * .55 for v in c), .4), .02, (0, 0, .385))]
    back = [rbox(.104, .10, .50, m, .04, (-.208 + .104 * i, 0, 0)) for i in range(5)] + [
        rbox(.54, .035, .52, mat('shell', tuple(v * .55 for v in c), .4), .016, (0, -.055, -.01))]
    head = [rbox(.28, .09, .15, m, .04, (0, .01, .56))] + [wire([(x, -.01, .44), (x, -.01, .60)], .008, metal)
        for x in (-.06, .06)]
    o += put(back + head, 0, -.26, .53, tilt=12)
    for s in (-1, 1):
        o += [rbox(.075, .38, .05, m, .022, (s * .31, -.04, .69)),
            wire([(s * .31, -.20, .70), (s * .31, -.22, .46), (s * .24, -.1, .42)], .013, metal, bezier=True),
            wire([(s * .31, .12, .70), (s * .31, .14, .46), (s * .24, .1, .42)], .013, metal, bezier=True)]
        o.append(wire([(s * .16, .2, .42), (s * .16, .42, .30), (s * .16, .52, .14)], .011, metal))
    o += [rbox(.40, .17, .018, metal, .006, (0, .54, .13))]
    o += put([rbox(.40, .045, .22, m, .02)], 0, .33, .20, tilt=-30)
    return o

def washplace(c, ceramic, metal):
    """A reclined seat that faces -y, with a washbasin behind it, at the wall."""
    m = mat('leather', c, .5, Sheen=.2)
    o = [rbox(.34, .34, .74, ceramic, .05, (0, .62, 0)),
        rounded_lathe([(0, .02), (.12, .0, .03), (.23, .08, .06), (.285, .20, .015), (.270, .205, .006),
        (.205, .11, .06), (.0, .05)], ceramic, 96, (0, .55, .72), 1, 1.05)]
    o += [wire([(.0, .84, .86), (.0, .84, 1.10), (0, .78, 1.16), (0, .68, 1.12)], .012, metal, bezier=True),
        rbox(.05, .05, .05, metal, .01, (0, .84, .84))]
    o += [rbox(.58, .60, .16, m, .06, (0, -.28, .30)),
        rbox(.50, .50, .30, mat('plinth', tuple(v * .8 for v in c), .6), .02, (0, -.2, 0))]
    o += put([rbox(.56, .14, .55, m, .055)], 0, .04, .38, tilt=-33)
    o += put([rbox(.54, .11, .40, m, .045)], 0, -.72, .10, tilt=-28)
    for s in (-1, 1):
        o.append(rbox(.09, .62, .22, m, .04, (s * .335, -.2, .36)))
    return o

def shape(kind, w, h, n=64):
    c = lambda x, y, r, a, b: [(x + r * cos(t), y + r * sin(t))
        for t in (a + (b - a) * i / (n // 2) for i in range(n // 2 + 1))]
    if kind == 'round':
        return [(w / 2 * cos(2 * pi * i / n), h / 2 + w / 2 * sin(2 * pi * i / n)) for i in range(n)]
    if kind == 'arch':
        return [(-w / 2, 0), (w / 2, 0)] + c(0, h - w / 2, w / 2, 0, pi)
    if kind == 'pill':
        return c(0, h - w / 2, w / 2, 0, pi) + c(0, w / 2, w / 2, pi, 2 * pi)
    r = .02
    return c(w / 2 - r, h - r, r, 0, pi / 2) + c(-w / 2 + r, h - r, r, pi / 2, pi) + c(-w / 2 + r, r, r, pi,
        1.5 * pi) + c(w / 2 - r, r, r, 1.5 * pi, 2 * pi)

GLASS = None

def mirror(kind, x, z, w, h, frame, halo=0, bulbs=0, y=0, warm=(1, .80, .58)):
    """A mirror on the wall at `y`, with its bottom at `z`. `halo`: strength of the light behind it; `bulbs`: strength
    of the lamps on both sides."""
    global GLASS
    GLASS = GLASS or mat('mirror', (.93, .94, .94), 0, Metallic=1)
    pts, T = shape(kind, w, h), M4.Translation((x, y - .045, z)) @ M4.Rotation(pi / 2, 4, 'X')
    g = mesh_object('mirror', [(a, b, 0) for a, b in pts], [tuple(range(len(pts)))], GLASS, False)
    f = wire([(a, b, 0) for a, b in pts], .013, frame, True)
    back = plate(pts, .02, mat('back', (.2, .2, .2), .9))
    for o, d in ((g, 0), (f, 0), (back, -.022)):
        o.matrix_world = T @ M4.Translation((0, 0, d))
    if halo:
        cx, cy = 0, h / 2
        e = wire([(cx + (a - cx) * .97, cy + (b - cy) * .97, 0) for a, b in pts], .008, emit(warm, halo), True)
        e.matrix_world = T @ M4.Translation((0, 0, -.030))
    if bulbs:
        m = emit((1, .84, .64), bulbs)
        for s in (-1, 1):
            for i in range(6):
                rounded_lathe([(0, -.026), (.026, -.026, .026), (.026, .026, .026), (0, .026)], m, 24,
                    (x + s * (w / 2 + .06), y - .065, z + .08 + (h - .16) * i / 5))
            rbox(.075, .035, h, frame, .01, (x + s * (w / 2 + .06), y - .02, z))

def sconce(x, z, metal, s=8, r=.075, y=0):
    rbox(.05, .02, .16, metal, .008, (x, y - .012, z - .10))
    wire([(x, y - .02, z - .06), (x, y - .12, z - .07), (x, y - .12, z - .02)], .007, metal, bezier=True)
    globe(x, y - .12, z + r - .03, r, s, 0, metal)
    rounded_lathe([(0, 0), (.03, 0, .003), (.038, .022, .005), (0, .02)], metal, 32, (x, y - .12, z - .045))

def planted(key, x, y, h, pot, r=.17, ph=.32, rot=0, scale=None):
    """A plant from the furniture library in a pot of our own."""
    rounded_lathe([(0, 0), (r * .78, 0, .02), (r, ph, .01), (r * .92, ph), (r * .90, ph - .05), (0, ph - .05)], pot, 64,
        (x, y, 0))
    rounded_lathe([(0, 0), (r * .9, 0)], mat('soil', (.16, .11, .08), 1), 48, (x, y, ph - .035))
    green = [o for o in place(key, x, y, rot) if o.type == 'MESH']
    bpy.context.view_layer.update()
    low, top = 9, -9
    for o in green:
        b = bmesh.new()
        b.from_mesh(o.data)
        keep = [i for i, m in enumerate(o.data.materials) if m
            and any(k in m.name.lower() for k in ('lea', 'trunk', 'wood', 'branch', 'stem', 'grass'))
            or (m and key == 'mediumIndoorPlant' and m.name.split('.')[0] == 'Material' and 'eaf' in o.name)]
        bmesh.ops.delete(b, geom=[f for f in b.faces if f.material_index not in keep], context='FACES')
        b.to_mesh(o.data)
        z = [(o.matrix_world @ v.co).z for v in b.verts]
        b.free()
        if z:
            low, top = min(low, *z), max(top, *z)
    s = (h - ph + .05) / (top - low)
    T = M4.Translation((x, y, ph - .05)) @ M4.Scale(s, 4) @ M4.Translation((-x, -y, -low))
    for o in green:
        o.matrix_world = T @ o.matrix_world

def slats(x0, x1, z0, z1, m, w=.028, gap=.018, y=0, d=.03):
    x = x0
    while x < x1:
        rbox(w, d, z1 - z0, m, .004, (x + w / 2, y - d / 2 - .002, z0), 2)
        x += w + gap

def towels(x, y, z, cols, n=3, w=.28):
    for i in range(n):
        t = rough_bump(mat('terry', cols[i % len(cols)], 1, Sheen=.5), 700, .8, .002, 2)
        put(folded(t, w, .2, .011, 2), x, y, z + i * .049, R.uniform(-3, 3))

def room(wall, side, ceil, h=2.95, w=6.4, d=6.6, window=(.55, 2.55, -4.6, -1.3), sun=0, back=True, day=1.5):
    """A room with its back wall at y = 0. Daylight comes from a window in the left wall and from behind the camera."""
    x = w / 2
    box(-x, x, 0, .2, -.1, h, wall)
    box(x, x + .2, -d, .2, -.1, h, side)
    box(-x - .2, x + .2, -d, .2, h + .001, h + .1, ceil)
    z0, z1, y0, y1 = window
    for a in ((-d, y0, -.1, h), (y1, .2, -.1, h), (y0 + .001, y1 - .001, -.1, z0), (y0 + .001, y1 - .001, z1, h)):
        box(-x - .2, -x, *a, side)
    fr = mat('frame', (.93, .92, .90), .5)
    for i in range(4):
        yy = y0 + (y1 - y0) * i / 3
        box(-x - .14, -x - .08, yy - .025, yy + .025, z0, z1, fr)
    for zz in (z0 + .02, (z0 + z1) / 2 + .3, z1 - .02):
        box(-x - .135, -x - .085, y0, y1, zz - .02, zz + .02, fr)
    if back:
        box(-x, x, -d - .2, -d, -.1, h, side)
        e = emit((1, .97, .93), day)
        g, sep, ramp = e.node_tree.nodes.new('ShaderNodeNewGeometry'), e.node_tree.nodes.new(
            'ShaderNodeSeparateXYZ'), e.node_tree.nodes.new('ShaderNodeValToRGB')
        for i, (q, k) in enumerate(((.20, (.42, .52, .36)), (.42, (.66, .74, .60)), (.52, (.93, .95, .95)),
                (.9, (.80, .90, 1)))):
            el = ramp.color_ramp.elements[i] if i < 2 else ramp.color_ramp.elements.new(q)
            el.position, el.color = q, lin(k)
        d3 = e.node_tree.nodes.new('ShaderNodeMath')
        d3.operation, d3.inputs[1].default_value = 'DIVIDE', 3
        for a, b in ((g.outputs['Position'], sep.inputs[0]), (sep.outputs[2], d3.inputs[0]),
                (d3.outputs[0], ramp.inputs[0]), (ramp.outputs[0], base(e)['Emission'])):
            e.node_tree.links.new(a, b)
        for i in (-1, 0, 1):
            a = mesh_object('sky', [(i * 1.8 - .7, -d + .01, .5), (i * 1.8 + .7, -d + .01, .5),
                (i * 1.8 + .7, -d + .01, 2.6), (i * 1.8 - .7, -d + .01, 2.6)], [(0, 3, 2, 1)], e, False)
            for k in (-.7, 0, .7):
                box(i * 1.8 + k - .02, i * 1.8 + k + .02, -d + .015, -d + .05, .5, 2.6, fr)
            box(i * 1.8 - .7, i * 1.8 + .7, -d + .016, -d + .049, 1.9, 1.94, fr)
    world((.92, .96, 1), 1.0)
    area((-x - .05, (y0 + y1) / 2, (z0 + z1) / 2), (0, (y0 + y1) / 2 + .3, .8), 85, y1 - y0, z1 - z0, (1, .97, .93))
    if sun:
        s = bpy.data.lights.new('sun', 'SUN')
        s.energy, s.angle, s.color = sun, rad(1.2), (1, .88, .72)
        o = bpy.data.objects.new('sun', s)
        bpy.context.scene.collection.objects.link(o)
        o.rotation_euler = V((.80, .42, -.52)).to_track_quat('-Z', 'Y').to_euler()

def shoot(loc, tgt, lens, exposure=.2):
    if job.args:  # upright, to fill a phone's screen; x: how far the picture's middle is moved sideways
        x, = job.args
        level(loc, (tgt[0] + x, *tgt[1:]), lens * 1.25, 824, 1830, -.09)
    else:
        level(loc, tgt, lens, 1080, 720)
    film(60, exposure, view='Filmic', look='Medium High Contrast')

# ---------- the salons
def blush():
    g, oak = gold(), mat('oak', (.74, .56, .40), .45)
    room(plaster((.90, .735, .665)), plaster((.945, .885, .845)), mat('c', (.96, .94, .92), .9), sun=3.2)
    herringbone([(.74, .57, .41), (.70, .53, .37), (.78, .61, .45)])
    for i, x in enumerate((-1.75, 0, 1.75)):
        mirror('arch', x, .98, .82, 1.42, g, 26)
        rbox(1.02, .34, .09, mat('marble', (.95, .93, .91), .18), .012, (x, -.175, .80))
        rbox(.98, .30, .14, oak, .01, (x, -.155, .655))
        flock(x - .38, x - .14, -.2, .89, [(.97, .94, .91), (.88, .56, .46), (.82, .70, .58)], 3, g, i + 2)
        put(tub((.80, .46, .40), g), x + .05, -1.25, 0, (38, 18, -22)[i])
    put(flower((.99, .86, .80), .05, 3), .30, -.17, 1.02)
    planted('mediumIndoorPlant', 2.78, -.55, 1.45, mat('pot', (.95, .92, .88), .6), .20, .36)
    planted('decorativePlant', -2.78, -.5, 1.5, mat('pot', (.80, .52, .40), .7), .19, .34)
    for x in (-.875, .875):
        globe(x, -.75, 2.18, .115, 7, 2.95, g)
    shoot((-1.25, -4.9, 1.40), (.05, -.4, 1.20), 28, -.05)

def sage():
    bl, oak, g = mat('black', (.035, .035, .035), .4), mat('oak', (.70, .51, .33), .45), gold()
    room(plaster((.615, .70, .61)), plaster((.93, .92, .88)), mat('c', (.97, .96, .94), .9), sun=2.5)
    floor(terrazzo((.90, .88, .84), [(.62, .68, .58), (.80, .62, .48), (.45, .42, .38), (.97, .96, .93)]))
    panels(-3.2, 3.2, .12, .74, mat('w2', (.60, .685, .595), .7), 5)
    for i, x in enumerate((-1.9, -.1, 1.7)):
        mirror('round', x, 1.10, 1.02, 1.02, bl, 0)
        rbox(1.25, .34, .06, oak, .012, (x, -.175, .86))
        flock(x + .18, x + .5, -.18, .92, [(.97, .95, .90), (.36, .46, .37), (.80, .60, .40)], 4, bl, i + 5)
        put(barberchair((.66, .38, .20), steel()), x, -1.30, 0, (222, 208, 150)[i])
    for x in (-2.8, -1.0, .8, 2.6):
        sconce(x, 1.72, g, 9)
    planted('ficus', 2.75, -.75, 2.05, mat('pot', (.93, .91, .86), .6), .21, .38)
    planted('mediumIndoorPlant', -2.75, -.9, 1.25, mat('pot', (.70, .45, .32), .7), .19, .32)
    shoot((1.25, -4.9, 1.42), (-.10, -.4, 1.16), 28, -.1)

def barber():
    _bl, br, wal = mat('black', (.03, .03, .032), .4), gold(), mat('walnut', (.36, .21, .125), .42)
    room(plaster((.115, .185, .205)), plaster((.15, .22, .24)), mat('c', (.20, .26, .28), .9), sun=0, day=.9)
    floor(checker((.90, .88, .84), (.06, .065, .07), .42))
    slats(-3.2, 3.2, 0, .98, wal)
    rbox(6.4, .05, .05, wal, .008, (0, -.026, .982))
    for i, x in enumerate((-1.85, 0, 1.85)):
        mirror('rect', x, 1.18, .86, 1.12, br, 0, 9)
        rbox(1.30, .36, .10, wal, .012, (x, -.19, .80))
        rbox(1.34, .38, .03, mat('stone', (.08, .08, .085), .12), .006, (x, -.19, .90))
        flock(x - .46, x - .1, -.2, .93, [(.75, .42, .18), (.94, .91, .84), (.10, .16, .17)], 4, br, i + 8)
        put(barberchair((.50, .24, .11), steel()), x, -1.35, 0, (205, 148, 132)[i])
    planted('ficus', 2.85, -.6, 1.95, mat('pot', (.08, .08, .08), .5), .2, .36)
    for x in (-.92, .92):
        globe(x, -1.1, 2.3, .12, 7, 2.95, br)
    area((0, -4.2, 2.8), (0, -1, .9), 170, 4, 1.4, (1, .86, .70)).visible_glossy = False
    shoot((-1.3, -4.9, 1.4), (.05, -.4, 1.2), 28, .55)

def basins():
    g, oak, cer = gold(), mat('oak', (.76, .59, .42), .45), mat('ceramic', (.10, .13, .135), .12, Clearcoat=.5)
    room(planks((.64, .77, .76), (.56, .70, .70), (.87, .89, .87), .21, .07, .14, .004, 'wall', .5),
        plaster((.95, .935, .905)), mat('c', (.97, .96, .94), .9), sun=2.5)
    floor(planks((.87, .84, .79), (.84, .81, .76), (.72, .69, .64), .8, .8, .25, .003, 0, 0, 0))
    for i, x in enumerate((-1.7, -.25, 1.2)):
        put(washplace((.92, .86, .78), cer, g), x, -1.12, 0, 0)
    for z in (1.55, 1.95):
        rbox(4.3, .24, .035, oak, .006, (-.25, -.125, z))
        wire([(-2.36, -.11, z - .013), (1.86, -.11, z - .013)], .006, emit((1, .80, .56), 16))
    flock(-2.2, -.9, -.13, 1.585, [(.97, .95, .92), (.30, .50, .50), (.86, .66, .50)], 11, g, 3)
    towels(-.35, -.13, 1.585, [(.98, .97, .95), (.62, .76, .75), (.98, .97, .95)], 3)
    towels(.05, -.13, 1.585, [(.93, .84, .76), (.98, .97, .95)], 4)
    flock(.5, 1.7, -.13, 1.585, [(.97, .95, .92), (.30, .50, .50), (.86, .66, .50)], 9, g, 12)
    for i in range(6):
        t = rough_bump(mat('terry', ((.98, .97, .95), (.62, .76, .75), (.93, .84, .76))[i % 3], 1, Sheen=.5), 700, .8,
            .002, 2)
        put(rolled(t, .2, .05), -2.1 + i * .115, -.13, 1.985, 90)
    flock(.1, 1.7, -.13, 1.985, [(.97, .95, .92), (.86, .66, .50), (.94, .90, .82)], 11, g, 22)
    place('spider_plant', -.75, -.14, z=1.98, dims=(.42, .36, .34))
    planted('ficus', 2.55, -.6, 2.15, mat('pot', (.95, .93, .89), .6), .22, .4)
    for x in (-1.7, -.25, 1.2):
        globe(x, -1.0, 2.42, .10, 6, 2.95, g)
    shoot((1.75, -4.9, 1.72), (-.05, -.5, 1.12), 28, -.15)

def loft():
    bl, oak = mat('black', (.035, .035, .035), .4), mat('oak', (.66, .47, .30), .5)
    room(planks((.95, .945, .93), (.92, .91, .89), (.84, .83, .81), .25, .075, .75, .006, 'wall', .9),
        plaster((.95, .94, .92)), mat('c', (.97, .96, .95), .9), sun=4)
    floor(planks((.66, .50, .34), (.58, .43, .29), (.32, .22, .14), 1.5, .15, .38, .002))
    for i, x in enumerate((-1.75, 0, 1.75)):
        mirror('pill', x, .72, .70, 1.62, bl, 22)
        rbox(.52, .30, .05, oak, .01, (x + .72, -.155, .84))
        flock(x + .56, x + .86, -.16, .89, [(.10, .10, .10), (.95, .93, .90), (.70, .45, .28)], 3, bl, i + 31)
        put(tub((.16, .17, .18) if i != 1 else (.72, .45, .26), bl, False), x, -1.2, 0, (40, 16, -24)[i])
    for x, y, h in ((-2.85, -.5, 2.0), (2.85, -.6, 2.1)):
        planted('ficus', x, y, h, mat('pot', (.62, .42, .30), .8), .2, .38)
    planted('mediumIndoorPlant', -2.5, -1.25, 1.0, mat('pot', (.93, .91, .88), .7), .17, .28)
    for x in (-2, -.65, .65, 2):
        rounded_lathe([(.012, .20), (.05, .17, .03), (.15, .02, .05), (.155, 0), (.150, 0), (.045, .165, .03),
            (.01, .19)], bl, 64, (x, -1.0, 2.15))
        globe(x, -1.0, 2.19, .045, 20, 2.95, bl)
    shoot((1.2, -4.9, 1.42), (-.1, -.4, 1.24), 28, -.2)

def desk():
    g, oak, terra = gold(), mat('oak', (.74, .57, .40), .5), (.80, .50, .37)
    room(plaster((.95, .90, .835)), plaster((.95, .92, .88)), mat('c', (.97, .96, .94), .9), sun=3.2)
    floor(terrazzo((.93, .90, .86), [(.80, .55, .42), (.72, .66, .58), (.50, .42, .36), (.97, .96, .93)]))
    niche = plaster((.83, .56, .44))
    for i, x in enumerate((-1.35, 0, 1.35)):  # three lit niches
        pts = shape('arch', .98, 1.72)
        n = plate(pts, .012, niche)
        n.matrix_world = M4.Translation((x, -.002, .98)) @ M4.Rotation(pi / 2, 4, 'X')
        rim = wire([(a, b, 0) for a, b in pts], .022, mat('rim', (.96, .92, .86), .7), True)
        rim.matrix_world = M4.Translation((x, -.02, .98)) @ M4.Rotation(pi / 2, 4, 'X')
        for j, z in enumerate((1.12, 1.50, 1.88)):
            rbox(.90, .20, .028, oak, .006, (x, -.115, z))
            wire([(x - .42, -.05, z - .008), (x + .42, -.05, z - .008)], .005, emit((1, .78, .52), 22))
            flock(x - .36, x + .36, -.12, z + .028,
                [(.97, .94, .90), (.87, .60, .46), (.60, .36, .26), (.93, .84, .74)], 6 if j < 2 else 5, g,
                40 + i * 5 + j)
    rbox(2.3, .62, 1.0, mat('core', terra, .8), .30, (.15, -1.75, 0), 12)
    for i in range(64):  # fluted front, round at the ends
        t = i / 63
        L, r = 1.70, .31
        s = t * (L + pi * r) - pi * r / 2
        a = max(-pi / 2, min(pi / 2, s / r)) if s < 0 else (0 if s < L else min(pi / 2, (s - L) / r))
        x = .15 - L / 2 + min(max(s, 0), L) + r * sin(a)
        y = -1.75 - r * cos(a)
        rounded_lathe([(.022, .02), (.022, .98)], mat('flute', terra, .8), 16, (x, y, 0))
    rbox(2.42, .74, .05, mat('marble', (.96, .94, .92), .12), .02, (.15, -1.75, 1.0), 8)
    put(flower((.99, .86, .80), .06, 3), .86, -1.72, 1.30)
    rounded_lathe([(0, 0), (.05, 0, .01), (.065, .10, .05), (.035, .22, .03), (.042, .25)],
        mat('vase', (.96, .93, .89), .5), 64, (.86, -1.72, 1.05))
    e, st = mat('leaf', (.46, .55, .45), .6), mat('stem', (.48, .42, .33), .7)
    for k in range(5):
        put(twig(e, st, .42, 13, .028, k), .86, -1.72, 1.24, rot=k * 72, lean=12 + 4 * k)
    put(bottle('pump', (.96, .94, .91), g), -.55, -1.8, 1.05, 10, scale=1.2)
    put(tub((.62, .36, .27), g), -1.95, -1.25, 0, 205)
    planted('ficus', 2.65, -.65, 2.2, mat('pot', (.95, .92, .87), .6), .22, .4)
    for x in (-.45, .15, .75):
        globe(x, -1.75, 2.05, .10, 7, 2.95, g)
    shoot((-1.1, -5.2, 1.45), (.06, -.6, 1.22), 29, -.2)

def street(front, trim, wall, stripes, night, text, chairs, metal, wallin):
    """A shop front with a furnished salon behind its window."""
    t, f = mat('front', front, .45), mat('trim', trim, .45)
    floor(planks((.74, .72, .69), (.70, .68, .65), (.52, .50, .48), .9, .6, .7, .008), -12, 12, -3.2, .0, 0)
    floor(rough_bump(mat('road', (.27, .27, .28), .7), 60, .3, .01), -14, 14, -14, -3.35, -.12)
    box(-12, 12, -3.35, -3.2, -.2, .005, mat('kerb', (.66, .65, .63), .8))
    # The wall of the house around the shop.
    for a in ((-9, -3.0, 0, 8), (3.0, 9, 0, 8), (-2.999, 2.999, 3.55, 8)):
        box(a[0], a[1], .02, .4, a[2], a[3], wall)
    # The wooden front: window, door, panels.
    xs = [(-2.95, -2.65), (.72, .92), (2.02, 2.95)]
    for a, b in xs:
        rbox(b - a, .22, 2.86, t, .01, ((a + b) / 2, .0, 0))
        if b - a < .5:
            rbox(b - a + .08, .27, .22, f, .012, ((a + b) / 2, -.005, 0))
    rbox(3.37, .20, .62, t, .01, (-.965, .02, 0))
    panels(-2.65, .72, .12, .50, f, 3, -.085, .07)
    panels(2.02, 2.95, .25, 2.6, f, 1, -.115, .14)
    rbox(3.45, .30, .05, f, .01, (-.965, -.02, .62))
    rbox(6.0, .26, .52, t, .012, (0, -.01, 2.86))
    rbox(6.16, .40, .08, f, .02, (0, -.05, 3.38))
    rbox(6.10, .32, .05, f, .015, (0, -.03, 2.84))
    for x in (-1.53, -.40):
        rbox(.05, .08, 2.2, f, .01, (x, .02, .66))
    rbox(3.4, .07, .05, f, .01, (-.965, .02, 2.32))
    p = pane()
    mesh_object('pane', [(-2.65, .03, .66), (.72, .03, .66), (.72, .03, 2.86), (-2.65, .03, 2.86)], [(0, 1, 2, 3)], p,
        False)
    # door
    for a, b, c, d in ((.92, 1.04, 0, 2.86), (1.90, 2.02, 0, 2.86), (1.041, 1.899, 0, .62), (1.041, 1.899, 2.30, 2.42),
            (1.041, 1.899, 2.74, 2.86)):
        rbox(b - a, .07, d - c, f, .008, ((a + b) / 2, .04, c))
    mesh_object('pane', [(1.04, .05, .6), (1.90, .05, .6), (1.90, .05, 2.8), (1.04, .05, 2.8)], [(0, 1, 2, 3)], p,
        False)
    wire([(1.10, -.04, 1.0), (1.10, -.04, 1.4)], .014, metal)
    rbox(1.3, .5, .06, mat('step', (.78, .76, .73), .7), .01, (1.47, -.2, 0))
    sign(text, 0 if not stripes else 0, -.145, 2.985, .27, emit((1, .85, .62), 3.5) if night
        else mat('letters', (.40, .17, .14), .5), .012, gap=1.25)
    # The salon inside.
    wi = plaster(wallin)
    box(-3, 3, 3.6, 3.8, -.1, 3.2, wi)
    box(-3.2, -3, .42, 3.8, -.1, 3.2, wi)
    box(3, 3.2, .42, 3.8, -.1, 3.2, wi)
    box(-3.2, 3.2, .2, 3.8, 3.0, 3.1, mat('c', (.95, .93, .9), .9))
    floor(planks((.72, .56, .40), (.66, .50, .35), (.4, .3, .2), 1.4, .14, .4, .002), -3, 3, .01, 3.6, .005)
    for i, x in enumerate((-2.0, -.7, .6, 1.9)):
        mirror('arch', x, 1.0, .74, 1.36, metal, 24, 0, 3.6)
        rbox(.9, .3, .08, mat('oak', (.72, .55, .38), .5), .01, (x, 3.44, .84))
        flock(x - .3, x + .3, 3.42, .92, [(.97, .94, .9), (.86, .56, .44), (.5, .6, .52)], 4, metal, i)
        put(tub(chairs, metal), x, 2.35, 0, (30, -15, 20, -30)[i])
    for x, y in ((-1.9, 1.3), (-.6, 1.3), (.7, 1.3), (1.6, 1.3)):
        globe(x, y, 2.2, .12, 9 if night else 7, 3.0, metal)
    area((0, 1.8, 2.9), (0, 1.9, 0), 105 if night else 95, 4.5, 2, (1, .88, .74)).visible_glossy = False
    # The display in the shop window.
    rbox(3.2, .34, .04, mat('oak', (.74, .57, .4), .5), .008, (-.965, .28, .64))
    flock(-2.4, -1.7, .26, .68, [(.97, .94, .9), (.88, .58, .46), (.55, .66, .58)], 6, metal, 77)
    place('spider_plant', .35, .28, z=.68, dims=(.5, .4, .42))
    if stripes:
        cols = [mat('s', c, .85) for c in stripes]
        n, x0, w = 22, -2.95, 5.9 / 22
        for i in range(n):
            a, b, m = x0 + i * w, x0 + (i + 1) * w, cols[i % 2]
            mesh_object('awning', [(a, -.14, 2.84), (b, -.14, 2.84), (b, -1.15, 2.42), (a, -1.15, 2.42)],
                [(0, 1, 2, 3)], m, False)
            k = [(a, -1.152, 2.42), (a, -1.152, 2.31)] + [(a + w / 2 - w / 2 * cos(t), -1.152, 2.31 - w * .36 * sin(t))
                for t in (pi * j / 12 for j in range(1, 12))] + [(b, -1.152, 2.31), (b, -1.152, 2.42)]
            mesh_object('valance', k, [tuple(range(len(k)))], m, False)
        wire([(x0, -1.15, 2.42), (-x0, -1.15, 2.42)], .013, mat('rod', (.9, .89, .86), .4))
        for s in (-1, 1):
            wire([(s * 2.9, -1.14, 2.41), (s * 2.9, -.12, 2.35)], .011, mat('rod', (.9, .89, .86), .4))
    else:
        for x in (-2.80, .82, 2.48):
            sconce(x, 2.45, metal, 12, .085, -.11)

def front():
    street((.86, .62, .56), (.90, .68, .62),
        planks((.93, .90, .85), (.91, .88, .83), (.87, .84, .79), .9, .32, .9, .004, 'wall', .3),
        [(.965, .94, .90), (.82, .50, .44)], False, 'HAIR  SALON', (.80, .48, .42), gold(), (.95, .90, .85))
    for x in (-2.4, 2.5):
        planted('ficus', x, -.55, 1.75, mat('pot', (.95, .93, .89), .6), .23, .42)
    for i, x in enumerate((-1.65, -.95, -.25)):
        place('flowerBox', x, -.34, z=.36, dims=(.68, .24, .30))
    place('bicycle', -1.1, -1.25, 4)
    sky(38, 205, .11, .42)
    shoot((1.9, -7.6, 1.62), (-.10, 0, 1.72), 37, -.25)

def lilac():
    g, wh = gold(), mat('white', (.96, .95, .95), .25)
    room(plaster((.735, .665, .80)), plaster((.93, .91, .935)), mat('c', (.97, .96, .97), .9), sun=3)
    herringbone([(.80, .68, .54), (.76, .63, .49), (.84, .72, .58)])
    panels(-3.2, 3.2, .14, .70, mat('w2', (.72, .65, .785), .7), 5)
    for i, x in enumerate((-1.8, 0, 1.8)):
        mirror('rect', x, 1.06, .80, 1.18, g, 0, 8)
        rbox(1.16, .38, .10, wh, .03, (x, -.20, .80))
        rbox(1.06, .34, .02, g, .004, (x, -.19, .776))
        flock(x - .46, x - .16, -.22, .90, [(.97, .94, .95), (.66, .52, .74), (.90, .74, .70)], 3, g, i + 60)
        put(tub(((.96, .93, .92), (.60, .45, .70), (.96, .93, .92))[i], g), x, -1.3, 0, (212, 196, 150)[i])
    put(flower((.98, .88, .93), .05, 3), .30, -.22, .93)
    planted('mediumIndoorPlant', -2.75, -.7, 1.35, mat('pot', (.95, .93, .91), .6), .20, .36)
    planted('ficus', 2.8, -.7, 2.0, mat('pot', (.95, .93, .91), .6), .2, .38)
    for x in (-.9, .9):
        globe(x, -.9, 2.25, .12, 6, 2.95, g)
    shoot((1.2, -4.9, 1.40), (-.05, -.4, 1.18), 28, -.1)

globals()[job.scene]()
