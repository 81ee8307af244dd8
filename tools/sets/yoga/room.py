# The studio of the yoga pictures: one colour, a pale disc on the wall, leaf shadows, a mat.
from bpy_extras.object_utils import world_to_camera_view

from athlete import *

def backdrop(color, sun, ratio, leaves, cx, cy, r):
    """Returns a material of one colour with a disc. The disc is placed in the picture, not on the wall: `cx`, `cy` are
    fractions of the picture, `r` of its width."""
    m, nt, p = principled('backdrop', linear_rgb(color), .95, Specular=.05)
    t = nt.nodes.new('ShaderNodeTexCoord')
    mix = None
    if sun:
        s = nt.nodes.new('ShaderNodeSeparateXYZ')
        nt.links.new(t.outputs['Window'], s.inputs[0])
        d = ((X(nt, s.outputs[0]) - cx).sq() + ((X(nt, s.outputs[1]) - cy) / ratio).sq()).op('POWER', .5)
        f = ((X(nt, r + .0012) - d) / .0024).op('MAXIMUM', 0.).op('MINIMUM', 1.)
        mix = nt.nodes.new('ShaderNodeMixRGB')
        nt.links.new(f.v, mix.inputs[0])
        mix.inputs[1].default_value = (*linear_rgb(color), 1)
        mix.inputs[2].default_value = (*linear_rgb(sun), 1)
        nt.links.new(mix.outputs[0], p.inputs['Base Color'])
    if leaves:
        a = shade(ratio, *leaves[:2])
        im = bpy.data.images.new('shade', a.shape[1], a.shape[0], float_buffer=True)
        im.colorspace_settings.name = 'Non-Color'
        px = np.ones((*a.shape, 4), 'f')
        px[..., :3] = a[..., None]
        im.pixels.foreach_set(px.reshape(-1))
        i = nt.nodes.new('ShaderNodeTexImage')
        i.image = im
        i.extension = 'EXTEND'
        nt.links.new(t.outputs['Window'], i.inputs[0])
        dark = nt.nodes.new('ShaderNodeMixRGB')
        dark.blend_type = 'MULTIPLY'
        nt.links.new((X(nt, i.outputs[0]) * leaves[2]).v, dark.inputs[0])
        dark.inputs[2].default_value = (.50, .47, .50, 1)
        if sun: nt.links.new(mix.outputs[0], dark.inputs[1])
        else: dark.inputs[1].default_value = (*linear_rgb(color), 1)
        nt.links.new(dark.outputs[0], p.inputs['Base Color'])
    return m

def shade(ratio, seed, kind='palm'):
    """Returns a picture of soft leaf shadows on the wall, as if there were a plant in the window: 1 = shadow."""
    rnd = np.random.RandomState(seed)
    w = 300
    h = int(w / ratio)
    y, x = np.mgrid[0:h, 0:w] / w
    m = np.zeros((h, w))
    top = h / w
    twigs = [(-.10, top - .02, -.35, .62), (-.08, top - .42, .18, .52), (.42, top + .08, -1.05, .46),
        (1.08, top - .10, 3.75, .42)]
    for px, py, turn, size in twigs:
        turn += rnd.uniform(-.3, .3)
        size *= rnd.uniform(.8, 1.3)
        px += rnd.uniform(-.08, .08)
        py += rnd.uniform(-.10, .06)
        n = 17 if kind == 'palm' else 9
        for i in range(n):
            u = (i + .6) / n
            bow = -.30 * u * u
            bx, by = px + size * (u * np.cos(turn) - bow * np.sin(turn)), py + size * (u * np.sin(turn) + bow
                * np.cos(turn))
            for side in (1, -1):
                if kind == 'palm':
                    ln, wd, an = size * .40 * np.sin(np.pi * (.12 + .82 * u)) ** .8, size * .014, 1.05 - .7 * u
                else: ln, wd, an = size * .20 * (1.1 - .5 * u), size * .040, .85 - .3 * u
                an = turn + bow + side * an + rnd.uniform(-.06, .06)
                dx, dy = np.cos(an), np.sin(an)
                p = ((x - bx) * dx + (y - by) * dy) / ln
                q = -(x - bx) * dy + (y - by) * dx
                m = np.maximum(m, ((p > 0) & (p < 1) & (np.abs(q) < wd * np.sin(np.pi * np.clip(p, 0, 1) ** .75) ** .9))
                    * 1.)
    if seed % 2: m = m[:, ::-1]
    f = np.hypot(np.fft.fftfreq(2 * h)[:, None], np.fft.fftfreq(2 * w)[None])
    pad = np.pad(m, ((0, h), (0, w)), 'symmetric')
    return np.fft.ifft2(np.fft.fft2(pad) * np.exp(-2 * (np.pi * f * 2.6) ** 2)).real[:h, :w]

def studio(color, lo, hi, sun=None, mat=None, ratio=.75, fill=.74, disc=None, elevation=.14, leaves=None, wide=None,
        rug=None, aside=0, lift=0, big=1):
    """A backdrop of one colour that curves up into a wall, with a pale disc behind the figure, a mat under it, soft
    light from the left, and a camera that frames the figure. `aside`, `lift`: how far the figure is moved to the right
    and up, as fractions of the picture; `big`: size of the disc."""
    c = (lo + hi) / 2
    span = hi - lo
    bpy.context.scene.render.resolution_x, bpy.context.scene.render.resolution_y = int(1000 * ratio), 1000
    height = max(span[2], span[0] / ratio) / fill
    lens, dist = 85, None
    dist = height * lens / 36 if ratio <= 1 else height * ratio * lens / 36
    wide = span[0] > 1.05 and span[2] < 1.3 * span[0] if wide is None else wide
    aim = V((c[0], 0, max(.23 * height, hi[2] - .43 * height) if wide else c[2] + .01 * height))
    cam = camera(aim + V((0, -dist, dist * elevation)), aim, lens)
    cam.data.shift_x = -aside
    cam.data.shift_y = -lift / max(1, ratio)
    if not disc:  # place the disc on the mat's far edge or higher
        bpy.context.view_layer.update()
        edge = world_to_camera_view(bpy.context.scene, cam, V((c[0], hi[1] + .12, 0))).y
        r = .36 * min(1, .75 / ratio) * big
        disc = (.5 + aside, max(.60 if not wide else 0, edge + r * ratio - .004), r)
    r, n, wall = 1.2, 24, 2.1  # the backdrop's profile: floor, quarter circle, wall
    prof = [(-14, 0)] + [(wall - r + r * np.sin(a), r - r * np.cos(a)) for a in np.linspace(0, np.pi / 2, n)] + [
        (wall, 14)]
    me = bpy.data.meshes.new('backdrop')
    me.from_pydata([(x, y, z) for y, z in prof for x in (-20, 20)], [],
        [(2 * i, 2 * i + 1, 2 * i + 3, 2 * i + 2) for i in range(len(prof) - 1)])
    me.polygons.foreach_set('use_smooth', [True] * len(me.polygons))
    o = bpy.data.objects.new('backdrop', me)
    bpy.context.scene.collection.objects.link(o)
    me.materials.append(backdrop(color, sun, ratio, leaves, *disc))
    if mat:
        if wide:
            bpy.ops.mesh.primitive_cube_add(size=1)
            o = bpy.context.object
            o.scale = (span[0] * 1.17, max(.66, span[1] + .12), .012)
        else:
            bpy.ops.mesh.primitive_cylinder_add(vertices=128,
                radius=rug or max(.46, span[0] * .5 + .10, span[1] * .5 + .08), depth=1)
            o = bpy.context.object
            o.scale = (1, 1, .012)
        o.location = (c[0], (lo[1] + hi[1]) / 2, -.006)
        bpy.ops.object.transform_apply(location=False, scale=True)
        b = o.modifiers.new('b', 'BEVEL')
        b.width = .005
        b.segments = 3
        o.data.materials.append(principled('mat', linear_rgb(mat), .85, Specular=.2)[0])
        for x in bpy.context.scene.objects:
            if x.name.startswith('backdrop'): x.location.z = -.012
    w = bpy.data.worlds.new('w')
    bpy.context.scene.world = w
    w.use_nodes = True
    w.node_tree.nodes['Background'].inputs[0].default_value = (*[.75 + .25 * x for x in linear_rgb(color)], 1)
    w.node_tree.nodes['Background'].inputs[1].default_value = .72
    t = V(c)
    area(t + V((-2.6, -2.8, 3.0)), t, 86, 1.2, col=(1, .95, .89))
    area(t + V((-.5, -4.5, 1.2)), t + V((0, 2, .6)), 55, 2.5, col=(1, .97, .93))
    area(t + V((3.2, -1.6, 1.4)), t, 16, 2.5, col=(.9, .94, 1))
    area(t + V((.8, .6, 3.4)), t + V((0, .1, 0)), 15, .8, col=(1, .95, .88), spread=70)
    return cam
