# Square head-and-shoulders portraits of glossy characters, each built from eggs, rings and lines in about ten lines.
from art import *

kind = job.scene
holo = ['#ff7ad0', '#a06bff', '#4b7bff', '#45e0ff', '#b8ffe6', '#ffe6a0', '#ffa27a']

def egg(p, r, m, e=2.0, rot=(0, 0, 0), cutter=None):  # a ball with radii r; an exponent e above 2 makes it squarer
    bpy.ops.mesh.primitive_uv_sphere_add(segments=128, ring_count=64, radius=1, location=p, rotation=rot)
    o = smooth(bpy.context.object)
    o.data.materials.append(m)
    for v in o.data.vertices:
        k = sum(abs(x)**e for x in v.co)**(-1/e)
        v.co = [x*k*s for x, s in zip(v.co, r)]
    return o

def torus(p, R_, r, m, rot=(0, 0, 0), s=(1, 1, 1)):
    bpy.ops.mesh.primitive_torus_add(major_segments=128, minor_segments=32, major_radius=R_, minor_radius=r, location=p,
        rotation=rot)
    o = smooth(bpy.context.object)
    o.scale = s
    o.data.materials.append(m)
    return o

def disc(p, r, d, m, rot=(0, math.pi/2, 0)):
    bpy.ops.mesh.primitive_cylinder_add(vertices=96, radius=r, depth=d, location=p, rotation=rot)
    o = smooth(bpy.context.object)
    o.data.use_auto_smooth = True
    q = o.modifiers.new('b', 'BEVEL')
    q.width = min(r, d)*.3
    q.segments = 6
    o.data.materials.append(m)
    return o

def line(pts, r, m):
    c = bpy.data.curves.new('c', 'CURVE')
    c.dimensions = '3D'
    c.bevel_depth = r
    c.bevel_resolution = 8
    c.use_fill_caps = True
    s = c.splines.new('POLY')
    s.points.add(len(pts)-1)
    for p, q in zip(s.points, pts): p.co = (*q, 1)
    c.materials.append(m)
    o = link(bpy.data.objects.new('c', c))
    for q in (pts[0], pts[-1]): egg(q, (r, r, r), m)
    return o

H = (0, 0, .28)
q = math.pi/2
if kind == 'pilot':
    bg = ('#ff9a6a', '#e8467e', '#5a1c8c')
    L = ('#ffe0c8', '#a06bff')
    white = plain('#fbf4ff', .22, Clearcoat=1.0)
    dark = plain('#2a1650', .3, Clearcoat=1.0)
    accent = plain('#ff6a3c', .25, Clearcoat=1.0)
    visor = pearl(holo[:5], .04, .7, .14)
    egg(H, (1.0, .98, .98), white)
    egg((0, -.30, .30), (.86, .76, .68), accent, 2.5)
    egg((0, -.36, .30), (.80, .76, .62), visor, 2.5)
    for s in (-1, 1):
        disc((s*.99, 0, .26), .30, .18, white)
        disc((s*1.07, 0, .26), .19, .14, accent)
        torus((s*1.1, 0, .26), .24, .02, emission('#ffd0a0', 3), (0, q, 0))
    line([(1.02, .05, .4), (1.10, .05, 1.25)], .022, dark)
    egg((1.10, .05, 1.28), (.06, .06, .06), emission('#ff9a5c', 5))
    torus((0, 0, -.70), .72, .15, accent)
    egg((0, .1, -1.75), (1.55, .85, 1.02), white, 2.6)
    torus((0, 0, -.86), .80, .10, white)
    disc((-.62, -.74, -1.32), .13, .1, accent, (q, 0, 0))
    line([(.45, -.76, -1.28), (.85, -.70, -1.28)], .04, dark)
elif kind == 'robot':
    bg = ('#8affea', '#2f9bf0', '#2a2f9c')
    L = ('#ffffff', '#6a7bff')
    body = pearl(['#c8b8ff', '#a8d8ff', '#d8fff4', '#ffd8f4'], .16, .7, .1)
    dark = plain('#0c0f2c', .06, Clearcoat=1.0)
    accent = plain('#ffd23f', .25, Clearcoat=1.0)
    glow = emission('#7dfff0', 5)
    egg(H, (1.06, .86, .86), body, 3.6)
    egg((0, -.26, .27), (.86, .70, .62), dark, 4)
    for s in (-1, 1):
        line([(s*.36+.15*math.cos(t), -.985, .30+.17*math.sin(t)) for t in [i*math.pi/16 for i in range(17)]], .042,
            glow)
        disc((s*1.10, 0, .26), .34, .24, accent)
        disc((s*1.22, 0, .26), .22, .12, plain('#ffffff', .25, Clearcoat=1.0))
    line([(.13*math.cos(t), -.985, .06+.09*math.sin(t)) for t in [math.pi+i*math.pi/16 for i in range(17)]], .032, glow)
    line([(1.16*math.cos(t), 0, .34+1.0*math.sin(t)) for t in [.12+i*(math.pi-.24)/60 for i in range(61)]], .075,
        accent)
    disc((0, 0, -.66), .40, .3, plain('#22285c', .3), (0, 0, 0))
    torus((0, 0, -.72), .44, .07, body)
    egg((0, .1, -1.72), (1.42, .8, .95), body, 3)
    disc((0, -.76, -1.28), .17, .1, dark, (q, 0, 0))
    egg((0, -.80, -1.28), (.09, .05, .09), glow)
else:
    bg = ('#ffe27a', '#ff9a4a', '#e0407a')
    L = ('#fff0d8', '#ff6ac0')
    fur = plain('#4a2fd0', .28, Clearcoat=.9)
    inner = plain('#ff8ac8', .35, Clearcoat=.5)
    lens = pearl(holo, .04, .8, .12)
    gold = plain('#ffd060', .16, Metallic=1.0)
    cloth = plain('#fff4ea', .5, Sheen=.6)
    egg(H, (1.04, .90, .86), fur, 2.35)
    for s in (-1, 1):
        for m, k, y in ((fur, 1, 0), (inner, .62, -.13)):
            e = egg((s*.70, y, .98), (.36*k, .20, .62*k), m, 2.0, (0, s*.42, 0))
            for v in e.data.vertices:
                t = v.co.z/(.62*k)
                v.co.x *= 1-.42*max(t, 0)
                v.co.y *= 1-.3*max(t, 0)
        egg((s*.42, -.74, .36), (.40, .20, .30), gold, 2.8, (0, 0, s*.30))
        egg((s*.42, -.79, .36), (.35, .19, .25), lens, 2.8, (0, 0, s*.30))
        for j in (-1, 0, 1): line([(s*.42, -.86, -.10+j*.05), (s*1.14, -.72, -.08+j*.13)], .011, cloth)
    line([(-.12, -.93, .40), (0, -.96, .43), (.12, -.93, .40)], .035, gold)
    egg((0, -.93, .02), (.10, .07, .065), inner, 2.2)
    for s in (-1, 1):
        line([(s*.085+.085*math.cos(t), -.915, -.10+.07*math.sin(t))
            for t in [math.pi+i*math.pi/12 for i in range(13)]], .018, plain('#1c1060', .4))
    egg((0, .1, -1.66), (1.38, .82, .98), cloth, 2.6)
    torus((0, 0, -.62), .60, .17, cloth, s=(1, .92, 1))
    for i in range(25):
        t = math.pi*(1.04+i*.92/24)
        egg((.74*math.cos(t), .80*math.sin(t)-.06, -.84+.34*math.sin(t)), (.052,)*3, gold)
    egg((0, -.93, -1.30), (.13, .05, .15), gold, 1.3)
    egg((0, -.97, -1.30), (.08, .04, .095), lens, 1.3)
backdrop(*bg, at=(.5, .56), size=.8)
studio(('#ffffff', L[0], L[1], '#ffffff'), 1.0, 1.2, .42, .62, .18)
O = (0, 0, 0)
panel((-4, -4.5, 4), O, 2.6, 2.6, L[0], 9)
panel((4.5, -1, 2), O, 1, 5, L[1], 14)
panel((-4.5, 1.5, 1), O, 1, 5, bg[1], 12)
panel((0, 3, 5), O, 5, 1.4, '#ffffff', 8)
camera((-1.5, -9.2, .5), (0, 0, -.02), 96, 800, 800)
shoot(48, 7, clamp=6)
