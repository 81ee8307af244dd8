# A brilliant that casts coloured light on the floor. To add another, add an entry to K: its colours, the rotation of
# the stone, and the direction of the light.
from art import *

K = {'aurora': dict(glow='#f0b8ff', bg=('#9a6cf0', '#2c1a5c', '#0b0618'),
    env=('#ff6ac8', '#b48cff', '#ffffff', '#5fd8ff', '#6a5bff'), lamps=('#ff7ac8', '#8ff0ff', '#b79bff', '#ffffff'),
    tint='#f4eeff', rot=(14, 20, 4), turn=(.1, .6, 2), light=(-.2, .25, -1)),
     'rose': dict(glow='#ffc0a8', bg=('#f07a90', '#4c1838', '#10060e'),
         env=('#ff8a5c', '#ff6fb0', '#ffffff', '#ffc890', '#d05bff'),
         lamps=('#ffb07c', '#ff8fc0', '#ffe2aa', '#ffffff'), tint='#fff0f2', rot=(14, -20, 8), turn=(.4, .2, 1),
         light=(.2, .25, -1)),
     'lagoon': dict(glow='#a8fff0', bg=('#4fb8d0', '#0d3a54', '#040d18'),
         env=('#4dffd8', '#5a9bff', '#ffffff', '#b9ffb0', '#2f6bff'),
         lamps=('#7dffe0', '#7aa8ff', '#d9ffaa', '#ffffff'), tint='#ecfcff', rot=(18, 14, 20), turn=(.1, .6, 2),
         light=(-.2, .25, -1))}[job.scene]
film = ['#ff9fe2', '#aa9bff', '#85f0ff', '#d6ffe8', '#ffeeba']
O = (0, 0, 0)
Z = -1.25
gl = glass(K['tint'], ior=1.9, spread=.11, film=film, film_mix=.2)
me = brilliant(n=8, crown=38, pav=52, table=.6)
me.materials.append(gl)
g = link(bpy.data.objects.new('gem', me))
g.rotation_euler = [math.radians(x) for x in K['rot']]
g.scale = [1.12]*3
g.location = (0, 0, .42)
backdrop(*K['bg'], at=(.5, .56), size=.85)
studio(K['env'], 2.6, 2.2, .44, .58, .03, K['turn'])
random.seed(4)
for i in range(22):  # small lamps, for the coloured sparkle in the stone
    d = V((random.gauss(0, 1), random.gauss(-.5, .8), random.gauss(.7, 1))).normalized()*7
    d.z = abs(d.z)
    panel(d, O, .035, .035, random.choice(K['lamps']), 1500, disk=True)
# light from behind, for the table, the flat facet on top of the stone
for p, w, h, c, e in (((-1.5, 6, 3.2), 1.6, 3.4, 3, 3.5), ((2.2, 6, 1.8), 1.2, 3, 1, 3.5), ((-4.5, 3, 2), 1, 4, 0, 6)):
    panel(p, O, w, h, K['lamps'][c], e).visible_glossy = False
floor(Z, caustic(g, K['light'], Z, rays=int(5e5 * job.share ** 2)), gain=24, colour=K['bg'][1], dim=.4, mirror=.13,
    rough=.15, tint=hexc(K['glow']))
for i in range(26):  # a little dust in the light
    x, z = random.uniform(-1.7, 1.7), random.uniform(-1, 1.8)
    y = random.uniform(-2, 4)
    if x*x+z*z < 1.6: continue
    bpy.ops.mesh.primitive_uv_sphere_add(segments=8, ring_count=6, radius=random.uniform(.002, .005),
        location=(x*(1+y/9), y, z*(1+y/9)))
    bpy.context.object.data.materials.append(emission(random.choice(K['lamps']), random.uniform(3, 9)))
camera((0, -8.8, 2.3), (0, 0, -.08), 104, 960, 960, focus=(0, -.5, 0), fstop=1.0)
shoot(96, 16)
