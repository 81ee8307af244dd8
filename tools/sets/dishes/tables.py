# A laid table for each restaurant, each with its own table top.
from groceries import bread
from healthy import *

def burger_bar():
    return [top(paint('2f7f7c', '3f9490')), *napkin('f6efe0', 'e2573c', -3.95, -.5, 6),
        *serve([burger(1)], -1.55, -.35, 1.28, 10, .12), *serve([build(wood(1.5), name='board')], -1.55, -.35, 1),
        *serve([burger(4, True)], 1.45, .35, 1.22, -30, .12), *serve([build(wood(1.5), name='board')], 1.45, .35, 1),
        *serve([carton(30, 1)], .05, 1.55, 1.30), *serve([carton(28, 3)], 3.75, .75, 1.30),
        *serve([dip('a81a08', 'd23a16', .50, herbs=False)], .10, -1.55, 1),
        *serve([dip('e8a51c', 'f7c544', .46, herbs=False)], 3.05, -1.35, 1),
        *serve([tumbler('7a3a1c', 'b5703c', froth='f6e2c4', ice=0, seed=3, mint=False, fill=.93)], -3.55, 1.65, 1.0)]

def taqueria():
    return [top(tiles('f4ecdc', '2f6f9f', 'e9a52c')), *serve(tacos_of('pork'), -1.75, -.1, 1.0, 6),
        *serve(burrito('chicken', 1), 2.0, .35, 1.0, -8), *serve([put(lime(), 0, 0, (0, 70, 40), .95)], .18, -1.62, 1),
        *serve([put(lime_half(), 0, 0, (58, 0, 10), .9)], .72, -2.0, 1),
        *serve([dip('a81a08', 'd23a16', .55)], .12, 1.72, 1),
        *serve([put(chili(), 0, 0, (0, 0, 20), 1)], -3.9, -1.75, 1),
        *serve([put(avocado_half(), 0, 0, (-50, 0, 20), 1.0)], 4.1, -1.1, 1),
        *serve([put(avocado(), 0, 0, (0, 78, 130), 1.0)], -3.9, 1.6, 1)]

def trattoria():
    return [top(planks('8a5a34', 'c08a56')), put(bread(), .05, 2.35, (0, 0, 10), 1.15),
        *serve(carbonara(), -1.85, -.12, 1.0), *serve(tagliatelle_mushrooms(), 2.0, .30, 1.0),
        *fork(-3.92, -.1, 4, 1.0), *basil_sprig(.15, -1.62), *toms((.72, -1.85), (1.20, -2.05))]

def pizzeria():
    return [top(check('f6efe2', 'c8342c', .40)), *serve(pizza('salami', 2), -1.85, -.15, 1.02),
        *serve(pizza('mozzarella', 1), 2.05, .40, 1.02), *basil_sprig(.15, -1.85), *toms((.05, 1.85), (.60, 1.62)),
        *serve([tumbler('fa9c18', 'ffb52c', slice_='orange', froth='ffd27a', seed=1)], -3.85, 1.9, .9),
        *serve([dip('8fae3c', 'c9d872', .44)], 3.9, -1.7, 1)]

def diner():
    return [top(check('fbf4ec', '7cc4c0', .80)), *serve(pancakes(), -1.65, -.10, 1.08),
        *serve(coffee('f28a7c'), 1.75, .95, 1.0), *serve(doughnuts(), 2.3, -1.55, .74), *fork(-3.85, -.2, 6, 1.05),
        *serve([tumbler('fa9c18', 'ffb52c', slice_='orange', froth='ffd27a', seed=1)], -.05, 1.95, .95),
        *serve([put(strawberry(2), 0, 0, (10, -24, 20), .7)], -.05, -1.75, 1)]

def juice_bar():
    return [top(terrazzo('fbe6c0', 'f08a5c', 'fffaf0', '5fa89c', 'f2b838', 'd9604c'), 14, far=4),
        *serve([tumbler('fa9c18', 'ffb52c', slice_='orange', froth='ffd27a', seed=1)], -2.45, .0, 1.25),
        *serve([tumbler('d9254a', 'f0688a', ice=0, froth='fbb6c6', seed=2, straw='ffffff')], -.70, .45, 1.25),
        *serve([tumbler('6f9a2c', 'a9cc58', slice_='lime', ice=3, seed=5, straw='3f9a7a')], 1.05, .0, 1.25),
        *serve([tumbler('f0b81c', 'fbdc5c', slice_='lemon', ice=3, seed=7, straw='e8a51c')], 2.80, .45, 1.25),
        *[put(f(), x, y, r, k) for f, x, y, r,
        k in ((orange_half, -3.5, -1.0, (60, 0, 14), .95), (orange, -3.95, .2, (8, -10, 20), 1.0),
        (strawberry, -1.3, -1.25, (10, -24, 20), .85), (lambda: strawberry(5, True), -.55, -1.5, (-28, 20, 10), .8),
        (lime_half, 1.75, -1.3, (58, 0, 12), .95), (lemon, 3.9, -.7, (0, 70, 28), .95),
        (kiwi_half, .5, -1.35, (60, 0, 6), .85), (lemon_half, 3.2, -1.35, (60, 0, -8), .9))]]

def osteria():
    return [top(planks('1f3048', '3d5878')), *serve(pizza('ham', 3), 2.0, .15, 1.05),
        *serve(formaggi(), -1.75, -.05, 1.0), *fork(-3.82, -.1, 4, 1.0), *basil_sprig(.15, -1.75), *toms((.15, 1.75)),
        *serve([dip('8a6a1c', 'c9a53c', .42)], .75, -2.0, 1)]

TABLES = {'burger-bar': burger_bar, 'taqueria': taqueria, 'trattoria': trattoria, 'pizzeria': pizzeria, 'diner': diner,
    'juice-bar': juice_bar, 'osteria': osteria, 'healthy': light_table}
# elevation of the camera in degrees, visible width, height of the point that it looks at
VIEW = {'healthy': (46, 8.9, .34), 'juice-bar': (24, 8.4, .95), 'burger-bar': (28, 8.6, .75), 'diner': (36, 8.0, .30)}

TABLES[job.scene]()
studio(2.6)
elev, wide, z = VIEW.get(job.scene, (44, 7.8, .20))
e = math.radians(elev)
camera((0, -math.cos(e) * wide * 85 / 36, z + math.sin(e) * wide * 85 / 36), (0, 0, z), 85, 960, 540)
film(26, guided=True, max_bounces=5, transparent_max_bounces=8)
