"""Dressed people in any pose, made from the mesh, clothes and hair of MakeHuman. Positions in a pose are in decimetres:
x = right in the picture, y = up, z = towards the viewer."""
from human import *
from poses import A, B, D, F, L, R, U, pair

fist = dict(curl=1.0, thumb=1.0, thumbflat=.3, spread=0)
hang = dict(upper=(.20, -1, -.02), lower=(.10, -1, .16), fingers=(.03, -1, .1), palm=(-1, 0, .1), curl=.35, lift=0)
leg = dict(to=(1.1, A, 0), pole=F, toes=(.2, 0, 1), instep=U)
P = {}
P['stand'] = dict(at=(0, 8.45, -.1), pelvis=(U, F), head=(U, F), **pair('arm', hang), **pair('leg', leg))
P['down'] = dict(P['stand'], chest=((0, 1, .12), (0, -.12, 1)), head=((0, 1, .55), (0, -.55, 1)))
P['hips'] = dict(P['stand'],
    **pair('arm', dict(to=(1.75, 9.6, .5), pole=(1, -.1, -.55), fingers=(-.7, -.5, .4), palm=(-.8, .2, -.4), curl=.2,
    lift=.2)))
P['walk'] = dict(at=(0, 8.3, 0), pelvis=((0, 1, .03), F), chest=((0, 1, .05), (.12, 0, 1)), head=(U, F),
    armL=dict(upper=(.16, -1, -.38), lower=(.06, -1, -.05), fingers=D, palm=R, curl=.5, lift=0),
    armR=dict(upper=(-.16, -1, .25), lower=(-.06, -1, .62), fingers=(0, -1, .5), palm=L, curl=.5, lift=0),
    legL=dict(to=(.75, A + .05, 3.0), pole=F, toes=(.1, .25, 1), instep=(0, 1, -.25)),
    legR=dict(to=(-.75, 1.5, -3.1), pole=(0, -.2, 1), toes=(-.1, -.75, 1), instep=(0, 1, .75), tip=(F, U)))
P['kick'] = dict(at=(0, 8.5, 0), pelvis=((-.25, 1, 0), (1, .25, .2)), chest=((.05, 1, 0), (1, 0, .6)),
    head=((.3, 1, 0), (1, -.35, .2)),
    armL=dict(upper=(-.2, .1, -1), lower=(.2, .35, -1), fingers=(.2, .2, -1), palm=D, curl=.2),
    armR=dict(upper=(-.55, -.55, 1), lower=(-.1, -.2, 1), fingers=(0, 0, 1), palm=D, curl=.2),
    legL=dict(to=(.3, A, -.9), pole=L, toes=L, instep=U),
    legR=dict(upper=(-.35, -1, .15), lower=(-1, .05, .05), toes=(-.8, -.7, 0), instep=(-.6, .8, 0)))
P['card'] = dict(P['stand'], head=((0, 1, -.05), (.25, .05, 1)),
    armR=dict(upper=(-.22, 1, .12), lower=(-.05, 1, .1), fingers=(0, 1, .1), palm=F, curl=.7, thumb=.8),
    armL=dict(upper=(.2, -1, 0), lower=(.1, -1, .2), fingers=D, palm=R, curl=.4, lift=0))
P['bat'] = dict(at=(0, 7.9, 0), pelvis=((.12, 1, 0), (.25, 0, 1)), chest=((.35, 1, 0), (.2, 0, 1)),
    head=((.2, 1, 0), (1, -.15, .25)),
    armL=dict(to=(2.6, 9.6, 3.0), pole=(1, .4, .2), fingers=(-.5, -.5, .2), palm=(-.2, 0, -1), **fist),
    armR=dict(to=(1.9, 8.9, 3.0), pole=(-1, .2, .2), fingers=(.4, -.6, .4), palm=(0, 0, -1), **fist),
    legL=dict(to=(3.6, A, .6), pole=(1, 0, .3), toes=(1, 0, .5), instep=U),
    legR=dict(to=(-2.6, A, -.3), pole=(.2, 0, 1), toes=(.2, 0, 1), instep=U))
P['photo'] = dict(P['stand'], chest=((0, 1, .1), (0, -.1, 1)), head=((0, 1, .1), F),
    **pair('arm', dict(to=(.75, 14.6, 2.5), pole=(1, -1, 0), fingers=(-.4, .8, .4), palm=(-.9, 0, .2), curl=.6,
    thumb=.4)))
P['mic'] = dict(P['stand'], armR=dict(to=(-.55, 11.9, 2.9), pole=(-1, -1, 0), fingers=(.4, .8, .2), palm=(.5, 0, -1),
    **fist))
P['wave'] = dict(P['stand'], armR=dict(upper=(-.8, .25, .15), lower=(-.25, 1, .2), fingers=(-.1, 1, .1), palm=F,
    curl=.08), head=(U, (-.2, 0, 1)))
P['pull'] = dict(P['walk'],
    armL=dict(upper=(.25, -1, -.42), lower=(.15, -1, -.55), fingers=(0, -1, -.3), palm=(-.2, 0, -1), lift=0, **fist))
P['rifle'] = dict(P['stand'], armR=dict(to=(-.6, 10.6, 1.9), pole=(-1, -.8, -.3), fingers=(1, .2, .3), palm=(0, 0, -1),
    **fist), armL=dict(to=(1.3, 11.8, 2.6), pole=(1, -1, 0), fingers=(-.4, .6, .4), palm=(0, .2, -1), **fist))

def shape(sex='male', race='caucasian', age='young'):
    t = {f'macrodetails/{race}-{sex}-{age}': 1, f'macrodetails/universal-{sex}-{age}-averagemuscle-averageweight': 1,
        f'macrodetails/proportions/{sex}-{age}-averagemuscle-averageweight-idealproportions': .8}
    if sex == 'female': t['breast/female-young-averagemuscle-averageweight-mincup-averagefirmness'] = .35
    return t

BODIES = {}

def textured(name, tex, tint=None, rough=.8, only=None):
    m = mat(name, tint or (.5, .5, .5), rough, Specular=.25)
    t = m.node_tree
    p = t.nodes['Principled BSDF']
    if tex and os.path.isfile(tex):
        i = t.nodes.new('ShaderNodeTexImage')
        i.image = bpy.data.images.load(tex, check_existing=True)
        t.links.new(i.outputs['Alpha'], p.inputs['Alpha'])
        if tint:
            b = t.nodes.new('ShaderNodeRGBToBW')
            t.links.new(i.outputs[0], b.inputs[0])
            x = t.nodes.new('ShaderNodeMixRGB')
            x.inputs[1].default_value = tuple(c*.35 for c in lin(tint)[:3]) + (1,)
            x.inputs[2].default_value = tuple(min(1, c*1.5) for c in lin(tint)[:3]) + (1,)
            t.links.new(b.outputs[0], x.inputs[0])
            t.links.new(x.outputs[0], p.inputs['Base Color'])
        else: t.links.new(i.outputs[0], p.inputs['Base Color'])
    return m

def person(pose, x=0, y=0, rot=0, sex='male', race='caucasian', skin=(.78, .55, .42), hair='short02',
        haircol=(.10, .07, .05), wear=('male_elegantsuit01', 'shoes02'), tint=None, bare=None, kit=None, scale=1, z=0,
        skirt=False, long=False, sleeve=1.7):
    """Returns a person and the positions of the hands and the head. `wear`: names of clothes. `tint`: a colour for each
    of them, or None for its own texture. `kit`: colours of a player's (shirt, shorts, socks)."""
    k = (sex, race)
    if k not in BODIES: BODIES[k] = Human(shape(*k))
    h = BODIES[k]
    v, body, low = h.standing(P[pose] if isinstance(pose, str) else pose)
    down = np.array([0, low, 0])
    obs = []
    sk = mat('skin', skin, .5, Specular=.35)
    if kit:  # sportswear: a layer around the body, split by position into shirt, shorts and socks
        place = np.array(h.d['vertices']).reshape(-1, 3)
        arm = h.part('upperarm', 'lowerarm', 'wrist', 'finger', 'metacarpal')
        obs.append(body_part('body', v, body, m=sk, levels=1))
        w, t = h.tights(v, .16)
        pl, _ = refine(place, t, 2)
        am, _ = refine(np.repeat(arm[:, None], 3, 1), t, 2)
        w, t = refine(w, t, 2)
        c = pl[t].mean(1)
        ar = am[t].mean(1)[:, 0]
        al = (abs(c[:, 0]) - 1.68) * .636 - (c[:, 1] - 5.25) * .772
        for n, sel, col in (
                ('shirt',
                (c[:, 1] > .25) & ((ar < .5) | (al < sleeve)) & ((c[:, 0] / .85) ** 2
                + ((c[:, 1] - 6.15) / .8) ** 2 > 1), kit[0]),
                ('shorts', (c[:, 1] <= .8) & (c[:, 1] > (-7.9 if long else -2.7)) & (ar < .5), kit[1])):
            o = body_part(n, w, t[sel], m=mat(n, col, .85, Sheen=.4), levels=0)
            obs.append(o)
            d = o.modifiers.new('d', 'SOLIDIFY')
            d.thickness = .012 if n == 'shirt' else .006
            d.offset = 1
        w, t = h.tights(v, .05)
        w, t = refine(w, t, 2)
        sel = (c[:, 1] < -4.3) & (c[:, 1] > -8.2)
        obs.append(body_part('socks', w, t[sel], m=mat('socks', kit[2], .9), levels=0))
    else:
        on = h.part(*bare) if bare else 1 - h.part('spine', 'pelvis', 'root', 'breast', 'clavicle', 'shoulder',
            'upperarm', 'lowerarm', *(() if skirt else ('upperleg', 'lowerleg', 'foot', 'toe')))
        obs.append(body_part('body', v, body[(on[body] > .2).all(1)], m=sk, levels=1))
    def add(kind, n, tint, levels=1):
        _, w, q, uv, tex = h.proxy(kind, n, v)
        w = w - down if kind != 'clothes' else w
        obs.append(body_part(n, w, q, uv, levels, m=textured(n, tex, tint, .8 if kind == 'clothes' else .45)))
    for i, n in enumerate(wear): add('clothes', n, tint[i] if tint else None)
    if hair: add('hair', hair, haircol)
    add('eyebrows', 'eyebrow010', haircol, 0)
    e = bpy.data.objects.new('person', None)
    bpy.context.scene.collection.objects.link(e)
    for o in obs: o.parent = e
    e.location = (x, y, z)
    e.rotation_euler = (0, 0, np.radians(rot))
    e.scale = (scale,) * 3
    e['hands'] = [0.0]
    f = lambda q: V((q.x, -q.z, q.y - low)) * .1
    e_hand = {a: f(h.P['finger3-1.' + a]) for a in 'LR'}
    e_hand['head'] = f(h.P['head'])
    from math import cos, sin, radians
    r = radians(rot)
    return e, {
        a: V((x + scale * (c.x * cos(r) - c.y * sin(r)), y + scale * (c.x * sin(r) + c.y * cos(r)), z + scale * c.z))
        for a, c in e_hand.items()}
