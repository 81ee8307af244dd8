"""Wide slides for promotions: salon products on a soft gradient, the left half free for text. Each slide is a function
that begins with its colours."""
from household import *

def stage(left, right, x0=-.30, x1=.30):
    """A seamless backdrop whose colour changes from left to right."""
    m = mat('stage', left, .9, Specular=.15)
    nt = m.node_tree
    c, s, r = (nt.nodes.new(t) for t in ('ShaderNodeTexCoord', 'ShaderNodeSeparateXYZ', 'ShaderNodeMapRange'))
    k = nt.nodes.new('ShaderNodeMixRGB')
    r.inputs['From Min'].default_value, r.inputs['From Max'].default_value = x0, x1
    k.inputs[1].default_value, k.inputs[2].default_value = lin(left), lin(right)
    nt.links.new(c.outputs['Object'], s.inputs[0])
    nt.links.new(s.outputs[0], r.inputs[0])
    nt.links.new(r.outputs[0], k.inputs[0])
    nt.links.new(k.outputs[0], nt.nodes['Principled BSDF'].inputs['Base Color'])
    p = fillet([(-3, 0), (.42, 0, .3), (.42, 3)], 24)
    vs = [(x, q.x, q.y) for q in p for x in (-4, 4)]
    return mesh_object('stage', vs, [(2 * i, 2 * i + 1, 2 * i + 3, 2 * i + 2) for i in range(len(p) - 1)], m, angle=180)

def podium(x, y, r, h, m):
    return rounded_lathe([(0, 0), (r, 0), (r, h, .004), (0, h)], m, 128, (x, y, 0))

def arch(x, y, w, h, t, m):
    pts = [(-w / 2, 0), (w / 2, 0)] + [(w / 2 * cos(a), h - w / 2 + w / 2 * sin(a))
        for a in (pi * i / 48 for i in range(49))]
    o = plate(pts, t, m, .003)
    o.matrix_world = M4.Translation((x, y, 0)) @ M4.Rotation(pi / 2, 4, 'X')
    return o

def shade(seed=3, n=26, at=(-.62, -.42, .78)):
    """Leaves between the lamp and the scene, which cast soft shadows."""
    R, m = random.Random(seed), mat('shade', (.2, .3, .2), 1)
    for i in range(n):
        L, w = R.uniform(.10, .17), R.uniform(.012, .022)
        o = plate([(w * sin(pi * t), L * t) for t in (k / 10 for k in range(11))]
            + [(-w * sin(pi * t), L * t) for t in (k / 10 for k in range(9, 0, -1))], .0004, m)
        o.visible_camera = False
        put([o], at[0] + R.uniform(-.20, .20), at[1] + R.uniform(-.16, .16), at[2] + R.uniform(-.15, .15),
            rot=R.uniform(20, 75), tilt=R.uniform(-40, 40), lean=R.uniform(-40, 40))

def towel(c):
    return rough_bump(mat('terry', c, 1, Sheen=.6, Specular=.1), 900, 1, .0016, 3)

def care():
    stage((.985, .895, .835), (.955, .775, .690))
    a, b, peach, white = mat('p', (.975, .86, .79), .8), mat('p2', (.93, .70, .60), .8), (.90, .56, .44), (.97, .95,
        .92)
    arch(.20, .13, .27, .335, .03, b)
    podium(.155, .0, .085, .045, a)
    podium(.30, .03, .062, .085, mat('p3', (.985, .93, .88), .8))
    g = gold()
    put(bottle('pump', white, g, text='silk|shampoo'), .132, .005, .045, 12)
    put(bottle('flat', peach, g, .118, 'glow|conditioner', (1, .96, .92)), .198, -.012, .045, -6)
    put(bottle('dropper', (.72, .36, .16), mat('k', (.97, .95, .92), .4), text='oil', ink=(1, .95, .9), see=True), .287,
        .018, .085, -12)
    put(bottle('jar', white, g, text='mask'), .052, -.075, 0, 14)
    put(flower((.985, .80, .74), .030, 3), .275, -.085, .004, tilt=38, rot=20)
    put(flower((.99, .90, .84), .023, 5), .222, -.105, .002, tilt=30, rot=-35)
    e, s = mat('leaf', (.50, .60, .52), .6, Sheen=.3), mat('stem', (.48, .42, .33), .7)
    put(twig(e, s, .20, 11, .013), .352, -.02, 0, lean=24, rot=10)
    put(twig(e, s, .15, 9, .012, 5), .35, -.06, .006, lean=62, rot=-18)

def cut():
    stage((.885, .930, .885), (.690, .790, .735))
    a, b, g = mat('p', (.86, .92, .87), .8), mat('p2', (.56, .69, .62), .8), gold()
    arch(.16, .13, .25, .30, .03, b)
    podium(.19, .0, .10, .05, a)
    s = scissors(g, 26)
    put(s, 0, 0, 0, tilt=90, scale=1.28)
    put(s, .150, .01, .05 + .125, rot=10)
    put(bottle('flat', (.20, .31, .27), g, .115, 'sea salt|spray', (.95, .95, .88)), .235, -.01, .05, -10)
    put(comb(mat('comb', (.96, .93, .86), .35), .17), .145, -.113, .019, rot=-4, tilt=68)
    put(bottle('jar', (.96, .94, .89), g, text='clay'), .315, -.07, 0, -14)
    e, st = mat('leaf', (.36, .50, .41), .6, Sheen=.3), mat('stem', (.48, .42, .33), .7)
    put(twig(e, st, .22, 12, .014), .345, .03, 0, lean=14, rot=0)
    put(twig(e, st, .18, 10, .013, 8), .365, .0, 0, lean=36, rot=-15)

def spa():
    stage((.945, .915, .960), (.815, .755, .875))
    a, b, g = mat('p', (.93, .90, .95), .8), mat('p2', (.72, .64, .80), .8), gold()
    arch(.27, .13, .22, .32, .03, b)
    podium(.20, .01, .125, .03, a)
    put(folded(towel((.97, .95, .95)), .17, .12), .17, .02, .03, rot=-8)
    put(folded(towel((.80, .72, .86)), .165, .115, layers=2), .17, .02, .088, rot=-6)
    put(rolled(towel((.985, .97, .96)), .105, .027), .135, .02, .122, rot=-58)
    put(rolled(towel((.90, .85, .93)), .105, .027), .200, .02, .122, rot=-58)
    put(bottle('pump', (.96, .94, .95), g, .13, 'calm|body milk'), .292, .0, .03, -10)
    wax, fl = mat('wax', (.98, .95, .90), .5, Subsurface=.2), emit((1, .72, .35), 14)
    for x, y, h, r in ((.062, -.085, .05, .024), (.352, -.06, .07, .022)):
        rounded_lathe([(0, 0), (r, 0, .002), (r, h, .003), (r * .7, h - .003, .004), (0, h - .005)], wax, 64, (x, y, 0))
        wire([(x, y, h - .006), (x, y, h + .004)], .0007, mat('wick', (.1, .08, .07), 1))
        rounded_lathe([(0, 0), (.0042, .006, .004), (.002, .016, .003), (0, .022)], fl, 24, (x, y, h + .002))
    put(flower((.93, .84, .95), .030, 3), .125, -.105, .004, tilt=30, rot=-25)
    put(flower((.985, .93, .95), .024, 9), .262, -.115, .003, tilt=34, rot=24)

def colour():
    stage((.990, .900, .905), (.945, .720, .750))
    a, b, g = mat('p', (.985, .88, .88), .8), mat('p2', (.88, .56, .62), .8), gold()
    arch(.19, .13, .27, .32, .03, b)
    podium(.155, .02, .088, .04, a)
    podium(.30, .02, .064, .075, mat('p3', (.99, .93, .92), .8))
    for i, (c, x,
            y) in enumerate((((.80, .33, .40), .110, .03), ((.93, .62, .48), .162, .018),
            ((.55, .24, .34), .212, .03))):
        put(bottle('tube', c, g, .105), x, y, .04, (-8, 0, 10)[i])
    put(bottle('dropper', (.86, .42, .46), mat('k', (.98, .96, .94), .4), .07, 'gloss', (1, .95, .93), see=True), .30,
        .015, .075, -8)
    bowl = mat('bowl', (.97, .94, .92), .3)
    rounded_lathe([(0, 0), (.026, 0, .003), (.046, .036, .012), (.047, .040, .001), (.0445, .040, .001),
        (.038, .02, .01), (0, .012)], bowl, 96, (.085, -.09, 0))
    rounded_lathe([(0, .046), (.020, .044, .01), (.043, .036)], mat('cream', (.83, .36, .45), .25, Clearcoat=.6), 96,
        (.085, -.09, 0))
    h = [rbox(.011, .006, .14, g, .003, (0, 0, .045)),
        rbox(.036, .010, .022, mat('f', (.97, .94, .92), .4), .003, (0, 0, .028)),
        rbox(.034, .007, .030, mat('br', (.35, .18, .2), .9), .003)]
    put(h, .082, -.088, .014, lean=48, rot=-8)
    put(flower((.99, .86, .84), .032, 4), .262, -.09, .004, tilt=32, rot=10)
    put(flower((.93, .60, .62), .024, 6), .318, -.075, .003, tilt=34, rot=38)

def style():
    stage((.990, .945, .850), (.960, .820, .600))
    a, b, g = mat('p', (.99, .93, .82), .8), mat('p2', (.90, .70, .42), .8), gold()
    arch(.22, .13, .26, .33, .03, b)
    podium(.17, .01, .10, .035, a)
    put(dryer((.97, .94, .89), g), .185, .02, .035, rot=-24)
    put(round_brush(mat('wood', (.66, .44, .26), .45), mat('bristle', (.22, .15, .11), .7), g, .015), .12, -.105, .0265,
        rot=10)
    put(bottle('flat', (.97, .95, .90), g, .135, 'volume|foam'), .312, .01, 0, -10)
    put(bottle('jar', (.86, .58, .28), g, text='wax', ink=(1, .97, .9)), .30, -.085, 0, -8)
    e, st = mat('leaf', (.62, .62, .44), .6, Sheen=.3), mat('stem', (.5, .42, .3), .7)
    put(twig(e, st, .24, 12, .014), .365, .03, 0, lean=14)
    put(twig(e, st, .19, 10, .013, 8), .375, .02, 0, lean=36, rot=-12)

globals()[job.scene]()
shade({'care': 3, 'cut': 5, 'spa': 8, 'colour': 11, 'style': 14}[job.scene])
area((-1.15, -.75, 1.35), (.16, 0, .08), 44, .07, col=(1, .93, .84))
area((.3, -1.6, 1.0), (.1, 0, .1), 7, 1.4, col=(1, .98, .96))
area((1.2, .1, .9), (.2, 0, .1), 4, .7, col=(1, .95, .92))
world((1, .97, .95), .40)
camera((.055, -1.35, .27), (.055, 0, .128), 66, 1120, 560, 1.37, 5.6)
film(90, .22, view='Filmic', look='Medium High Contrast')
