# Shared by all scenes of this set: studio light, glass with dispersion, iridescent metal, faceted gems.
import random
from functools import partial

import bmesh

import stage
from stage import *

camera = partial(stage.camera, fit='HORIZONTAL')

def hexc(h):
    h = h.lstrip('#')
    c = [int(h[i:i+2], 16)/255 for i in (0, 2, 4)]
    return tuple(x/12.92 if x <= .04045 else ((x+.055)/1.055)**2.4 for x in c)

def rgba(c): return (hexc(c) if isinstance(c, str) else tuple(c)) + (1,)

def link(o):
    bpy.context.scene.collection.objects.link(o)
    return o

def smooth(o, on=True):
    for p in o.data.polygons: p.use_smooth = on
    return o

class N:  # short calls for building shader nodes: N(tree)(kind) adds a node
    def __init__(s, tree): s.t = tree
    def __call__(s, kind, ins=None, **props):
        n = s.t.nodes.new(kind)
        for k, v in props.items(): setattr(n, k, v)
        for k, v in (ins or {}).items():
            if hasattr(v, 'is_output'): s.t.links.new(v, n.inputs[k])
            else: n.inputs[k].default_value = v
        return n
    def ramp(s, fac, stops, mode='EASE'):
        n = s('ShaderNodeValToRGB', {0: fac})
        r = n.color_ramp
        r.interpolation = mode
        while len(r.elements) < len(stops): r.elements.new(.5)
        for e, (p, c) in zip(r.elements, stops): e.position = p
        for e, (p, c) in zip(r.elements, stops): e.color = rgba(c)
        return n.outputs[0]
    def math(s, op, a, b=0.0, clamp=False):
        return s('ShaderNodeMath', {0: a, 1: b}, operation=op, use_clamp=clamp).outputs[0]
    def link(s, a, b): s.t.links.new(a, b)

def material(name):
    m = bpy.data.materials.new(name)
    m.use_nodes = True
    m.node_tree.nodes.clear()
    n = N(m.node_tree)
    out = n('ShaderNodeOutputMaterial')
    return m, n, out

def emission(c, s=1.0):
    m, n, o = material('light')
    n.link(n('ShaderNodeEmission', {0: rgba(c), 1: s}).outputs[0], o.inputs[0])
    return m

def spectrum(k):  # k colours that add up to white
    import colorsys
    cs = [colorsys.hsv_to_rgb(.78*i/(k-1), 1, 1) for i in range(k)]
    t = [sum(c[j] for c in cs) for j in range(3)]
    return [tuple(c[j]/t[j] for j in range(3)) for c in cs]

def glass(tint='#ffffff', ior=1.9, spread=.12, bands=7, rough=0.0, film=None, film_mix=.25, absorb=None, density=.5):
    """Glass with dispersion: one refraction for each of `bands` colours. `film`: the colours of a thin coating, visible
    in reflections and so mostly at the rim."""
    m, n, o = material('glass')
    acc = None
    t = rgba(tint)
    for i, c in enumerate(spectrum(bands)):
        g = n('ShaderNodeBsdfRefraction',
            {0: tuple(c[j]*t[j] for j in range(3)) + (1,), 1: rough, 2: ior + spread*(i/(bands-1)-.5)}).outputs[0]
        acc = g if acc is None else n('ShaderNodeAddShader', {0: acc, 1: g}).outputs[0]
    fr = n('ShaderNodeFresnel', {0: ior}).outputs[0]
    col = (1, 1, 1, 1)
    if film:
        f = n('ShaderNodeLayerWeight', {0: .5}).outputs[1]
        ge = n('ShaderNodeNewGeometry')
        sep = n('ShaderNodeSeparateXYZ', {0: ge.outputs['Normal']})
        w = n.math('FRACT',
            n.math('ADD', n.math('MULTIPLY', f, 1.6),
            n.math('ADD', n.math('MULTIPLY', sep.outputs[0], .55), n.math('MULTIPLY', sep.outputs[2], .4))))
        col = n.ramp(w, [(i/len(film), c) for i, c in enumerate(film)] + [(1, film[0])], 'LINEAR')
        fr = n.math('ADD', fr, film_mix*.35, True)
    gl = n('ShaderNodeBsdfGlossy', {0: col, 1: max(rough, .0)}).outputs[0]
    mix = n('ShaderNodeMixShader', {0: fr, 1: acc, 2: gl}).outputs[0]
    n.link(mix, o.inputs[0])
    if absorb: n.link(n('ShaderNodeVolumeAbsorption', {0: rgba(absorb), 1: density}).outputs[0], o.inputs[1])
    return m

def pearl(stops, rough=.08, scale=1.5, noise=.35, base=.0, coat=1.0, shift=0.0):
    """Iridescent chrome. Its colour runs through `stops` with the viewing angle, and varies over the surface."""
    m, n, o = material('pearl')
    f = n('ShaderNodeLayerWeight', {0: .45}).outputs[1]
    tc = n('ShaderNodeTexCoord').outputs['Object']
    no = n('ShaderNodeTexNoise', {0: tc, 'Scale': scale, 'Detail': 1.0}).outputs[0]
    w = n.math('FRACT', n.math('ADD', n.math('ADD', f, shift), n.math('MULTIPLY', no, noise*3)))
    col = n.ramp(w, [(i/len(stops), c) for i, c in enumerate(stops)] + [(1, stops[0])])
    p = n('ShaderNodeBsdfPrincipled', {'Base Color': col, 'Metallic': 1.0-base, 'Roughness': rough, 'Clearcoat': coat,
        'Clearcoat Roughness': .02})
    n.link(p.outputs[0], o.inputs[0])
    return m

def plain(c, rough=.4, **kw):
    m, n, o = material('plain')
    p = n('ShaderNodeBsdfPrincipled', dict({'Base Color': rgba(c), 'Roughness': rough}, **kw))
    n.link(p.outputs[0], o.inputs[0])
    return m

def panel(loc, tgt, sx, sy, c, s, camera=False, disk=False):
    """A lamp that is visible in reflections and refractions, but to the camera only if `camera` is set."""
    bpy.ops.mesh.primitive_circle_add(vertices=48, radius=.5,
        fill_type='NGON') if disk else bpy.ops.mesh.primitive_plane_add(size=1)
    o = bpy.context.object
    o.scale = (sx, sy, 1)
    o.location = loc
    o.rotation_euler = (V(tgt)-V(loc)).to_track_quat('-Z', 'Y').to_euler()
    o.data.materials.append(emission(c, s))
    o.visible_camera = camera
    o.visible_shadow = False
    return o

def backdrop(centre, mid, edge, at=(.5, .5), size=.75, gain=1.0, env=None, env_gain=1.0, aspect=1.0):
    """Sets the world. The camera sees a round gradient from `centre` to `edge`; reflections and refractions show a
    studio instead, in the colours `env` from bottom to top."""
    w = bpy.data.worlds.new('w')
    bpy.context.scene.world = w
    w.use_nodes = True
    w.node_tree.nodes.clear()
    n = N(w.node_tree)
    out = n('ShaderNodeOutputWorld')
    win = n('ShaderNodeTexCoord').outputs['Window']
    mp = n('ShaderNodeMapping', {0: win, 1: (-at[0], -at[1]*aspect, 0), 3: (1, aspect, 0)}).outputs[0]
    d = n('ShaderNodeVectorMath', {0: mp}, operation='LENGTH').outputs['Value']
    col = n.ramp(n.math('DIVIDE', d, size), [(0, centre), (.45, mid), (1, edge)])
    a = n('ShaderNodeBackground', {0: col, 1: gain}).outputs[0]
    g = n('ShaderNodeTexCoord').outputs['Generated']
    z = n('ShaderNodeSeparateXYZ', {0: g}).outputs[2]
    env = env or [edge, mid, centre]
    e = n.ramp(n.math('MULTIPLY_ADD', z, .5), [(i/(len(env)-1), c) for i, c in enumerate(env)])
    e.node.inputs[0].links[0].from_node.inputs[2].default_value = .5
    b = n('ShaderNodeBackground', {0: e, 1: env_gain}).outputs[0]
    n.link(n('ShaderNodeMixShader', {0: n('ShaderNodeLightPath').outputs['Is Camera Ray'], 1: b, 2: a}).outputs[0],
        out.inputs[0])

def studio(stops, gain=1.0, scale=1.1, lo=.42, hi=.68, floor=.06, turn=(0, 0, 0)):
    """Replaces the studio that backdrop() shows in reflections and refractions with soft clouds of light, in the
    colours `stops`."""
    n = N(bpy.context.scene.world.node_tree)
    b = [x for x in n.t.nodes if x.type == 'BACKGROUND'][1]
    g = n('ShaderNodeMapping', {0: n('ShaderNodeTexCoord').outputs['Generated'], 2: turn}).outputs[0]
    h = n('ShaderNodeTexNoise', {0: g, 'Scale': scale*.7, 'Detail': 0.0}).outputs[0]
    m = n('ShaderNodeTexNoise', {0: n('ShaderNodeVectorMath', {0: g, 1: (7, 3, 5)}, operation='ADD').outputs[0],
        'Scale': scale, 'Detail': 1.0}).outputs[0]
    c = n.ramp(n('ShaderNodeMapRange', {0: h, 1: .3, 2: .7}).outputs[0],
        [(i/(len(stops)-1), x) for i, x in enumerate(stops)], 'LINEAR')
    k = n('ShaderNodeMapRange', {0: m, 1: lo, 2: hi, 3: floor, 4: 1.0}, interpolation_type='SMOOTHSTEP').outputs[0]
    n.link(c, b.inputs[0])
    n.link(n.math('MULTIPLY', k, gain), b.inputs[1])

def shoot(samples, bounces, alpha=False, clamp=12):
    film(samples, alpha=alpha, view=None, adaptive_threshold=.02, max_bounces=bounces, transmission_bounces=bounces,
        glossy_bounces=min(8, bounces), diffuse_bounces=3, transparent_max_bounces=16, sample_clamp_indirect=clamp,
        blur_glossy=.3)

def cut(planes, size=3):
    """A faceted body: a cube from which each plane (normal, distance from the centre) cuts a slice."""
    bm = bmesh.new()
    bmesh.ops.create_cube(bm, size=size*2)
    for nrm, d in planes:
        nrm = V(nrm).normalized()
        r = bmesh.ops.bisect_plane(bm, geom=bm.verts[:]+bm.edges[:]+bm.faces[:], plane_co=nrm*d, plane_no=nrm,
            clear_outer=True)
        e = [x for x in r['geom_cut'] if isinstance(x, bmesh.types.BMEdge)]
        if e: bmesh.ops.edgenet_fill(bm, edges=e)
    bmesh.ops.remove_doubles(bm, verts=bm.verts[:], dist=1e-4)
    bmesh.ops.recalc_face_normals(bm, faces=bm.faces[:])
    me = bpy.data.meshes.new('gem')
    bm.to_mesh(me)
    bm.free()
    return me

def facet(az, slope, dist, up=1):  # a plane for cut(); slope in degrees from the girdle, which is horizontal
    a, s = math.radians(az), math.radians(slope)
    return (math.cos(a)*math.sin(s), math.sin(a)*math.sin(s), up*math.cos(s)), dist

def through(az, slope, r, z, up=1):  # the facet that passes through radius r at height z
    n, _ = facet(az, slope, 0, up)
    return n, math.hypot(n[0], n[1])*r + n[2]*z

def brilliant(n=8, crown=35, pav=41.2, table=.56, girdle=.025):
    g, st, p = girdle, 360/n, []
    p += [((0, 0, 1), g + (1-table)*math.tan(math.radians(crown)))]
    h = p[0][1]
    for i in range(n):
        p += [through(i*st, crown, 1, g), through(i*st, pav, 1, -g, -1)]
        for k in (-.25, .25):
            p += [through((i+k*1)*st + (st/4 if k > 0 else -st/4)*0, crown+6.5, 1.0, g),
                through((i+k)*st, pav+1.6, 1.0, -g, -1)]
        p += [through((i+.5)*st, crown-12.5, table+.035, h)]
    for i in range(n*8): p += [((math.cos(i*math.tau/n/8), math.sin(i*math.tau/n/8), 0), 1.0)]
    return cut(p)

def caustic(o, light, z, half=3.0, ior=1.7, spread=.14, bands=12, rays=260000, res=900, seed=2, fall=.35, cut_=.02):
    """Returns an image of the caustic, the pattern of light that a convex stone casts on the floor at height z. Photons
    are traced through its facets, with a different refractive index for each colour."""
    import numpy as np, colorsys
    bpy.context.view_layer.update()
    M = o.matrix_world
    R3 = M.to_3x3().inverted().transposed()
    Nn, D = [], []
    for p in o.data.polygons:
        n = (R3 @ p.normal).normalized()
        Nn.append(n)
        D.append(n.dot(M @ p.center))
    Nn, D = np.array(Nn, 'f'), np.array(D, 'f')
    L = V(light).normalized()
    q = L.to_track_quat('Z', 'Y').to_matrix()
    c = M.translation
    r = max((M @ v.co - c).length for v in o.data.vertices)
    rng = np.random.default_rng(seed)
    img = np.zeros((res, res, 3), 'f')
    tot = np.zeros(3)
    def refract(d, n, e):  # n points against d; e = n1/n2. Returns the new direction and the transmitted share
        ci = -(d*n).sum(1)
        k = 1-e*e*(1-ci*ci)
        ok = k > 0
        ct = np.sqrt(np.maximum(k, 0))
        t = d*e + n*(e*ci-ct)[:, None]
        rs = (e*ci-ct)/(e*ci+ct+1e-9)
        rp = (e*ct-ci)/(e*ct+ci+1e-9)
        return t, np.where(ok, 1-(rs*rs+rp*rp)/2, 0)
    for b in range(bands):
        col = np.array(colorsys.hsv_to_rgb(.80*b/(bands-1), .9, 1), 'f')
        tot += col
        e = ior+spread*(b/(bands-1)-.5)
        a = np.sqrt(rng.random(rays, 'f'))*r
        f = rng.random(rays, 'f')*6.2832
        X = np.array(q.col[0], 'f'), np.array(q.col[1], 'f')
        p = np.array(c-L*r*3, 'f') + np.outer(a*np.cos(f), X[0]) + np.outer(a*np.sin(f), X[1])
        d = np.tile(np.array(L, 'f'), (rays, 1))
        dn, h = d @ Nn.T, D - p @ Nn.T
        t = np.where(dn < -1e-6, h/np.minimum(dn, -1e-6), -1e9)
        i = t.argmax(1)
        t0 = t.max(1)
        t1 = np.where(dn > 1e-6, h/np.maximum(dn, 1e-6), 1e9).min(1)
        k = t0 < t1
        p, d, i, t0 = p[k], d[k], i[k], t0[k]
        p = p+d*t0[:, None]
        d, w = refract(d, Nn[i], 1/e)
        for _ in range(7):
            if not len(p): break
            dn, h = d @ Nn.T, D - p @ Nn.T
            t = np.where(dn > 1e-5, np.maximum(h, 0)/np.maximum(dn, 1e-5), 1e9)
            t[np.arange(len(p)), i] = 1e9
            i = t.argmin(1)
            t0 = t.min(1)
            k = t0 < 1e8
            p, d, i, w, t0 = p[k], d[k], i[k], w[k], t0[k]
            p = p+d*t0[:, None]
            n = Nn[i]
            o2, T = refract(d, -n, e)
            s = rng.random(len(p)) < T
            g = s & (o2[:, 2] < -.05)
            P, Q = p[g], o2[g]
            u = P + Q*((z-P[:, 2])/Q[:, 2])[:, None]
            xy = ((u[:, :2]/half*.5+.5)*res).astype(int)
            m = ((xy >= 0) & (xy < res)).all(1)
            np.add.at(img, (xy[m, 1], xy[m, 0]), w[g][m][:, None]*col)
            k = ~s
            p, i, w = p[k], i[k], w[k]
            d = d[k]
            n = n[k]
            d = d-2*(d*n).sum(1)[:, None]*n
    img *= (tot.max()/tot)/(rays*bands)*res*res*.02
    for ax in (0, 1):  # a slight blur, which reduces the noise
        img = sum(np.roll(img, s, ax)*w for s, w in zip(range(-3, 4), (.03, .11, .22, .28, .22, .11, .03)))
    for _ in range(6): img = (img+np.roll(img, 1, 0)+np.roll(img, -1, 0)+np.roll(img, 1, 1)+np.roll(img, -1, 1))/5
    y, x = np.mgrid[-1:1:res*1j, -1:1:res*1j]*half
    f = 1/(1+((x-c.x)**2+(y-c.y)**2)*fall)
    img = np.maximum(img-cut_*img.max(), 0)*f[..., None]
    im = bpy.data.images.new('caustic', res, res, float_buffer=True)
    im.pixels.foreach_set(np.dstack([img, np.ones((res, res), 'f')]).astype('f').ravel())
    im.update()
    print('caustic', img.mean(), img.max())
    return im

def floor(z, im=None, half=3.0, gain=1.0, colour='#0b0714', rough=.25, fade=(1.5, 6), mirror=.5, tint=(1, 1, 1),
        dim=1.0):
    """A dark polished floor that fades into the backdrop. `im`: an image of light on it, as from caustic()."""
    bpy.ops.mesh.primitive_circle_add(vertices=64, radius=30, fill_type='NGON', location=(0, 0, z))
    o = bpy.context.object
    m, n, out = material('floor')
    tc = n('ShaderNodeTexCoord').outputs['Object']
    f = n('ShaderNodeMapRange', {0: n('ShaderNodeVectorMath', {0: tc}, operation='LENGTH').outputs['Value'], 1: fade[0],
        2: fade[1]}, interpolation_type='SMOOTHERSTEP').outputs[0]
    sh = n('ShaderNodeMixShader', {0: n.math('MULTIPLY', n('ShaderNodeFresnel', {0: 1.6}).outputs[0], mirror*4, True),
        1: n('ShaderNodeEmission', {0: rgba(colour), 1: dim}).outputs[0],
        2: n('ShaderNodeBsdfGlossy', {0: (mirror, mirror, mirror, 1), 1: rough}).outputs[0]}).outputs[0]
    if im:
        uv = n('ShaderNodeMapping', {0: tc, 1: (.5, .5, 0), 3: (.5/half, .5/half, 1)}).outputs[0]
        t = n('ShaderNodeTexImage', {0: uv}, image=im, extension='CLIP')
        e = n('ShaderNodeEmission',
            {0: n('ShaderNodeMixRGB', {0: 1, 1: t.outputs[0], 2: tuple(tint)+(1,)}, blend_type='MULTIPLY').outputs[0],
            1: gain}).outputs[0]
        sh = n('ShaderNodeAddShader', {0: sh, 1: e}).outputs[0]
    n.link(n('ShaderNodeMixShader', {0: f, 1: sh, 2: n('ShaderNodeBsdfTransparent').outputs[0]}).outputs[0],
        out.inputs[0])
    o.data.materials.append(m)
    return o
