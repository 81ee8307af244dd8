"""Scenes of the story about the electric carmaker: its cars, its shares. The cars are our own models (cars.py)."""
from press import *
import cars

def car(k, x, y, r=0, z=0, h=.011, **o):
    e, v = cars.build(k, h, **o)
    e.location = (x, y, z)
    e.rotation_euler = (0, 0, rad(r))
    return e

def stock(e):  # moves a car into a collection, which again() can place many times
    c = bpy.data.collections.new('stock')
    e.location = (0, 0, 0)
    e.rotation_euler = (0, 0, 0)
    for o in [e, *e.children_recursive]:
        c.objects.link(o)
        bpy.context.scene.collection.objects.unlink(o)
    return c

def again(c, x, y, r=0):
    n = bpy.data.objects.new('copy', None)
    bpy.context.scene.collection.objects.link(n)
    n.instance_type = 'COLLECTION'
    n.instance_collection = c
    n.location = (x, y, 0)
    n.rotation_euler = (0, 0, rad(r))

EV = dict(trim='black', metal=.35)

def charger(x, y, rot, glowc=(.15, .85, .55)):
    with group(x, y, 0, rot=(0, 0, rot)):
        block((0, 0, .06), (.6, .45, .12), mat('f', (.5, .5, .52), .8), .02)
        block((0, 0, .95), (.42, .24, 1.7), mat('ch', (.93, .94, .95), .25, Clearcoat=.5), .07)
        block((0, -.122, 1.38), (.30, .01, .42), mat('sc', (.02, .03, .04), .15), .01)
        lathe_object([(.085, 0), (.105, 0)], glow(glowc, 5), (0, -.130, 1.42), 48, (90, 0, 0))
        text('78%', (0, -.130, 1.42), .062, glow((1, 1, 1), 2))
        block((0, -.123, .62), (.30, .01, .035), glow(glowc, 4), .004)

@scene(.25)
def ev_lot():  # rows of unsold cars from above
    world((.62, .74, .92), .55)
    plane(-120, 120, -120, 120, uneven(mat('road', (.20, .205, .215), .8), .5, .7, .95))
    base = [stock(car('sedan', 0, 0, h=.02, color=c, **EV))
        for c in ((.88, .89, .90), (.62, .64, .67), (.10, .11, .13), (.10, .26, .50))]
    red = stock(car('sedan', 0, 0, h=.014, color=(.84, .04, .04), **EV))
    l = mat('l', (.92, .93, .94), .7)
    for r in range(-4, 6):
        for i in range(-9, 10):
            x, y = i*2.75+.2, r*7.4+(0 if r % 2 else .9)
            block((x-1.375, y, .004), (.09, 5.2, .004), l, 0)
            again(red if (r, i) == (1, 1) else base[G.choice((0, 0, 0, 1, 1, 2, 3))], x, y, 90 if r % 2 else -90)
    sun(34, -48, 4.2, (1, .90, .76), 1)
    cam((-2, -13, 27), (1.2, 6.5, 0), 42)

def desk(scr, people=True):
    world((.015, .02, .04), 1)
    k = mat('k', (.02, .02, .025), .4)
    block((0, .25, .70), (4.6, 1.1, .05), mat('d', (.06, .065, .08), .3), .015)
    for x, r, n in scr:
        with group(x, .62, 0, rot=(0, 0, r)):
            block((0, .02, 1.12), (1.06, .035, .62), k, .012)
            backdrop(screen(n), -.001, 1.02, .574, .833, 0, 1.15)
            cyl((0, .06, .72), (0, .06, 1.0), .025, k)
            block((0, .06, .73), (.30, .2, .012), k, .005)

@scene(.2)
def shares_phone():  # the falling share price on a phone, in morning light
    plane(-2, 2, -1, 2, mat('t', (.78, .66, .54), .5))
    with group(-.012, .0, 0, rot=(0, 0, 62)):
        block((0, 0, .004), (.078, .158, .008), mat('ph', (.03, .03, .04), .2), .0036)
        b = backdrop(screen('shares'), 0, .150, .0715, 0, 0, 1.0)
        b.data.transform(M4.Translation((0, 0, -.03575)))
        b.data.transform(M4.Rotation(-pi/2, 4, 'X'))
        b.data.transform(M4.Rotation(-pi/2, 4, 'Z'))
        b.location.z = .0083
    cu = mat('cup', (.93, .93, .92), .3, Clearcoat=.5)
    lathe_object([(0, .001), (.026, .001), (.030, .006), (.040, .060), (.0375, .060), (.028, .010), (0, .008)], cu,
        (.115, .085, .006), 64)
    lathe_object([(0, .05), (.0362, .05)], mat('cof', (.16, .07, .03), .1), (.115, .085, .006), 64)
    lathe_object([(0, 0), (.055, .0), (.072, .008), (.071, .009), (.05, .003), (0, .003)], cu, (.115, .085, .001), 64)
    world((.85, .88, .95), .4)
    area((-.5, .5, .5), (0, 0, 0), 7.5, .2, col=(1, .88, .72))
    area((.6, -.2, .7), (0, 0, 0), 1.6, .5, col=(.85, .92, 1))
    cam((.02, -.24, .235), (.022, .014, .004), 50, (0, 0, .008), 7)
