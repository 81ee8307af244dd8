# Renders a looping video of a person who flows through standing poses, without a cut. For another flow, change WAY.
# The feet stay in place, or step one after the other, and the hips sink until both feet are within reach.
# The arms are animated by the angles of their joints. Only on the way to and from the heart, the hands are moved
# instead, and the arms follow.
# The empty studio is rendered once; for each frame, only the floor and the figure are.
import athlete
import human
from human import ik, slerp
from mathutils import Quaternion as Q
from poses import A, D, F, U
from reel import lay, reel
from room import *
from shots import FLOW, LOOKS

FPS, W, H = 25, 540, 600
# While a pose is held, and in drafts, only every REST-th frame is rendered. reel.py makes the others.
REST = 8 if job.share == 1 else 24

# ---- the poses: the feet stay in place from warrior I to the side angle ----------------------------------------------
def moved(p, dx, dz, turn):
    """Returns the pose, turned towards the viewer about the vertical axis (`turn`, in degrees) and moved by `dx` and
    `dz`."""
    c, s = np.cos(np.radians(turn)), np.sin(np.radians(turn))
    t = lambda v: (v[0] * c - v[2] * s, v[1], v[0] * s + v[2] * c)
    place = lambda v: (t(v)[0] + dx, v[1], t(v)[2] + dz)
    def walk(k, v):
        if isinstance(v, dict): return {a: walk(a, b) for a, b in v.items()}
        if not isinstance(v, tuple): return v
        if isinstance(v[0], tuple): return tuple(t(x) for x in v)
        return place(v) if k in ('at', 'to') else t(v)
    return {k: walk(k, v) for k, v in p.items()}

front = lambda pole: dict(to=(4.6, A, -.1), pole=pole, toes=(1, 0, .05), instep=U)
back = lambda pole: dict(to=(-5.6, A, 0), pole=pole, toes=(.42, 0, 1), instep=U)
K = {
    'stand': P['mountain'],
    'warrior 1': {**P['warrior1'], 'at': (0, 6.5, 0), 'pelvis': ((0, 1, 0), (1, 0, .8)), 'legL': front((1, 0, .1)),
        'legR': back((.6, 0, .8))},
    'warrior 2': {**P['warrior2'], 'at': (.2, 6.5, 0), 'legL': front((1, 0, .1)), 'legR': back((.2, .2, 1))},
    'triangle': {**P['triangle'], 'at': (-.9, 6.9, 0), 'legL': front((.8, .2, .6)), 'legR': back((.2, .2, 1))},
    'side angle': {**P['side-angle'], 'at': (.35, 5.9, 0), 'armL': {**P['side-angle']['armL'], 'to': (3.9, 5.2, 1.5)},
        'legL': front((1, 0, .15)), 'legR': back((.2, .2, 1))},
    'tree': P['tree'],
    'chair': moved(P['chair'], -.52, -.62, 28),
    'fold': moved(P['standing-fold'], -.52, -.62, 28),
}
# Pose, seconds it is held, seconds to the next pose, and when each part of the body moves in that time (0 to 1).
# `hands`, where given: the hands are moved, and the arms follow. The number is how far their path bends forwards.
WAY = [
    ('stand', .92, 2.0, dict(legL=(0, .52), legR=(.46, .97), arms=(.08, .95), head=(0, .7), sink=(.35, 1), hands=4.2)),
    ('warrior 1', 1.1, 1.4, dict(body=(0, .9), arms=(.05, 1))),
    ('warrior 2', 1.1, 1.5, dict()),
    ('triangle', 1.1, 1.5, dict(arms=(.1, 1), body=(0, .95))),
    ('side angle', 1.1, 2.3, dict(legR=(0, .50), legL=(.42, 1), arms=(.1, .95), body=(0, .8))),
    ('tree', 1.1, 1.9, dict(legL=(0, .6), legR=(.05, .7), arms=(.1, 1), sink=(.12, 1))),
    ('chair', 1.1, 1.6, dict()),
    ('fold', .7, 2.3, dict(body=(0, .85), legR=(.1, .8), legL=(.3, .75), arms=(.05, .85), head=(.1, .95), hands=4.5)),
]
TOTAL = sum(h + m for _, h, m, _ in WAY)
ARM = ('clavicle', 'shoulder01', 'upperarm', 'lowerarm', 'wrist', 'metacarpal', 'finger')

class State: pass

def taken(h, p):
    """Solves a pose. Returns all its joint rotations and positions, so that it can be mixed with another pose."""
    k = (h.head['upperleg01.L'].y - h.rest[h.quads[h.group == 'body']].reshape(-1, 3)[:, 1].min()) / 8.3
    p = {a: dict(b) if isinstance(b, dict) else b for a, b in p.items()}
    p['at'] = tuple(c * k for c in p['at'])
    for a in ('armL', 'armR', 'legL', 'legR'):
        if 'to' in p[a]: p[a]['to'] = tuple(c * k for c in p[a]['to'])
    POSE(h, p)
    G, s = h.G, State()
    q = lambda m: m.to_quaternion()
    s.at = h.P['root'].copy()
    s.pelvis = q(G['root'])
    s.chest = q(G['root'].transposed() @ G['spine01'])
    s.head = q(G['spine01'].transposed() @ G['head'])
    s.arms = {b: q(G[h.parent[b]].transposed() @ G[b]) for b in h.order if b.startswith(ARM)}
    s.leg, s.hand = {}, {}
    for e in 'LR':
        S, N, T = (h.head[b + e] for b in ('upperleg01.', 'lowerleg01.', 'foot.'))
        u0 = (N - S).normalized()
        hinge0 = u0.cross(-human.FRONT).normalized()
        g = p['leg' + e]
        upper = G['upperleg02.' + e] @ u0
        knee = upper.cross(G['upperleg02.' + e] @ hinge0)
        S, N, T = (h.head[b + e] for b in ('upperarm01.', 'lowerarm01.', 'wrist.'))
        u0 = (N - S).normalized()
        upper = G['upperarm02.' + e] @ u0
        c = G['spine01'].transposed()
        a = p['arm' + e]
        bend = (G['upperarm02.' + e] @ u0.cross(human.FRONT).normalized()).cross(upper)
        m = (h.head['finger3-1.' + e] - T).normalized()
        s.hand[e] = c @ (h.P['wrist.' + e] - h.P['spine01']), c @ bend, q(c @ G['wrist.' + e]), m, h.palm[e].copy(), {
            k: a.get(k, v) for k, v in dict(lift=1, curl=.2, spread=.04, thumb=0, thumbin=-.3, thumbflat=.7).items()}
        if (h.P['foot.' + e] - V(g['to'])).length > .03:
            print(e, 'foot', h.P['foot.' + e] - V(g['to']), 'brought to its place')
        s.leg[e] = [V(g['to']), q(G['foot.' + e]), G['root'].transposed() @ knee]
    return s

def led(a, b, t, out):
    """Returns the joint rotations of the arms while the hands move from `a` to `b`, in an arc that bends forwards by
    `out`."""
    h = HUMANS[FLOW[0]]
    p = dict(at=tuple(h.head['root']), pelvis=(U, F), legL=dict(upper=D), legR=dict(upper=D))
    for e in 'LR':
        (w0, b0, q0, m, palm, f0), (w1, b1, q1, _, _, f1) = a[e], b[e]
        hand = q0.slerp(q1, t).to_matrix()
        # Keep the elbows low on the way.
        bend = (b0.lerp(b1, t) + V((0, 1, .25)) * 1.3 * np.sin(np.pi * t)).normalized()
        p['arm' + e] = dict(to=h.head['spine01'] + w0.lerp(w1, t) + V((0, 0, out)) * np.sin(np.pi * t), pole=-bend,
            bend=bend, fingers=hand @ m, palm=hand @ palm, **{k: f0[k] + (f1[k] - f0[k]) * t for k in f0})
    POSE(h, p)
    return {k: (h.G[h.parent[k]].transposed() @ h.G[k]).to_quaternion() for k in h.order if k.startswith(ARM)}

def ease(t, w):
    t = min(max((t - w[0]) / (w[1] - w[0]), 0), 1)
    return t * t * (3 - 2 * t)

def mixed(a, b, t, when):
    w = lambda part: ease(t, when.get(part, (0, 1)))
    s = State()
    body, arms, head = w('body'), w('arms'), w('head')
    s.at = a.at.lerp(b.at, body)
    s.at.y = a.at.y + (b.at.y - a.at.y) * ease(t, when.get('sink', when.get('body', (0, 1))))
    s.pelvis = a.pelvis.slerp(b.pelvis, body)
    s.chest = a.chest.slerp(b.chest, body)
    s.head = a.head.slerp(b.head, head)
    s.arms = {k: a.arms[k].slerp(b.arms[k], arms) for k in a.arms}
    s.leg = {}
    if 'hands' in when:  # the hands lead the arms, and pass in front of the face
        if 'fix' not in when:
            when['fix'] = [{k: led(x.hand, x.hand, 0, 0)[k].inverted() @ x.arms[k] for k in x.arms} for x in (a, b)]
        q = led(a.hand, b.hand, arms, when['hands'])
        s.arms = {k: q[k] @ when['fix'][0][k].slerp(when['fix'][1][k], arms) for k in q}
    for e in 'LR':
        l = w('leg' + e)
        p, q = a.leg[e], b.leg[e]
        far = (q[0] - p[0]).length
        up = min(1.1, far * .2) if far > .3 else 0
        if abs(q[0].y - p[0].y) > 1: up = 0
        s.leg[e] = [p[0].lerp(q[0], l) + V((0, up, 0)) * np.sin(np.pi * l) ** 2, p[1].slerp(q[1], l),
            p[2].slerp(q[2], l) if p[2].angle(q[2]) < 3 else p[2].lerp(q[2], l)]
        # A foot that moves up or down, as for the tree pose, passes around the other leg.
        if abs(q[0].y - p[0].y) > 1: s.leg[e][0] += V((1.1, 0, .9)) * np.sin(np.pi * l)
    return s

POSE = Human.pose

def pose(h, p):
    if 'state' not in p: return POSE(h, p)
    s, H, G, P = p['state'], h.head, {}, {}
    M = lambda q: q.to_matrix()
    pelvis = M(s.pelvis)
    breath = p.get('breath', 0)
    chest = pelvis @ M(s.chest) @ M(Q((1, 0, 0), -.012 * breath))
    head = chest @ M(s.head) @ M(Q((1, 0, 0), .008 * breath))
    for b in ('root', 'pelvis.L', 'pelvis.R'): G[b] = pelvis
    for b, t in (('spine05', .12), ('spine04', .38), ('spine03', .64), ('spine02', .88), ('spine01', 1)):
        G[b] = slerp(pelvis, chest, t)
    for b, t in (('neck01', .3), ('neck02', .55), ('neck03', .8), ('head', 1)): G[b] = slerp(chest, head, t)
    at = s.at.copy()
    for _ in range(4):  # lowers the hips until both feet are within reach
        for e in 'LR':
            hip = at + pelvis @ (H['upperleg01.' + e] - H['root'])
            d = s.leg[e][0] - hip
            most = .9985 * ((H['lowerleg01.' + e] - H['upperleg01.' + e]).length
                + (H['foot.' + e] - H['lowerleg01.' + e]).length)
            if d.length > most:
                flat = min(d.x ** 2 + d.z ** 2, most ** 2)
                at.y += d.y + (most ** 2 - flat) ** .5
    P['root'] = at
    def place(b):
        if b not in P:
            q = h.parent[b]
            P[b] = place(q) + G[q] @ (H[b] - H[q])
        return P[b]
    for b in h.order:
        if b in s.arms: G[b] = G[h.parent[b]] @ M(s.arms[b])
    for e in 'LR':
        to, foot, knee = s.leg[e]
        S, N, T = (H[b + e] for b in ('upperleg01.', 'lowerleg01.', 'foot.'))
        knee = pelvis @ knee
        upper, lower = ik(place('upperleg01.' + e), to, (N - S).length, (T - N).length, knee)
        h.leg(G, e, pelvis, upper, lower, upper.cross(-knee), M(foot))
    for b in h.order:
        if b not in G: G[b] = G[h.parent[b]]
        place(b)
    h.G, h.P = G, P
    return h.mush(h.skinned(h.rest, *h.skin))

Human.pose = pose

# ---- faster frames: the objects of the first frame are kept, and only their points are moved -------------------------
MADE, COUNT = {}, {}
new_part = athlete.body_part

def moved_part(name, v, q, uv=None, levels=1, key=None, **attributes):
    COUNT[name] = COUNT.get(name, 0) + 1
    me = (name, COUNT[name])
    if key: levels = 1
    if me not in MADE:
        MADE[me] = new_part(name, v, q, uv, levels, key, **attributes)
        return MADE[me]
    o = MADE[me]
    used = np.unique(q)
    w = v[used]
    if key:
        m = np.full(len(v), -1)
        m[used] = np.arange(len(used))
        w = refine(w, m[q], levels)[0]
    w = w * .1
    o.data.vertices.foreach_set('co', np.stack([w[:, 0], -w[:, 2], w[:, 1]], 1).astype('f').reshape(-1))
    o.data.update()
    return o

def posed(who, p, wearing):
    COUNT.clear()
    _, pts = person(who, p, wearing)
    for o in MADE.values():
        while len(o.data.materials) > 1: o.data.materials.pop(index=1)
    for m in list(bpy.data.materials):
        if not m.users: bpy.data.materials.remove(m)
    return pts

athlete.body_part = moved_part

def moment(t):
    """Returns the number of the current pose, and the progress towards the next one (0 to 1; 0 while the pose is
    held)."""
    t %= TOTAL
    for i, (_, hold, move, _) in enumerate(WAY):
        if t < hold: return i, 0
        if t < hold + move: return i, (t - hold) / move
        t -= hold + move
    return 0, 0

def shot(name, samples):
    """Renders the part of the picture within the render border, unless its file exists."""
    job.out = f'{WORK}/{name}.noisy'
    if not os.path.exists(f'{WORK}/{name}.clean') and not os.path.exists(job.out):
        film(samples, guided=True, max_bounces=3, transparent_max_bounces=24, adaptive_threshold=.06,
            adaptive_min_samples=8)

def clean():
    noisy = sorted(n[:-6] for n in os.listdir(WORK) if n.endswith('.noisy'))
    if noisy:
        subprocess.run(
            ['node', f'{TOOLS}/studio/clean.mjs', *[f'{WORK}/{n}.{end}' for n in noisy for end in ('noisy', 'clean')]],
            check=True)
    for n in noisy: os.remove(f'{WORK}/{n}.noisy')

WORK, OUT, n = shelf(f'flow-{job.share}'), job.out, round(TOTAL * FPS)
who, look, wearing = FLOW
wall, disc, rug = LOOKS[look]
h = HUMANS[who] = Human(PEOPLE[who]['shape'])
keys = [taken(h, K[w[0]]) for w in WAY]
limbs = dict(armL={}, armR={}, legL={}, legR={})
cam = studio(wall, np.array((-.95, -.35, -.27)), np.array((.95, .35, 1.95)), disc, rug, W / H, leaves=(3, 'palm', .55),
    wide=False, rug=.77, fill=.97)
r = bpy.context.scene.render
r.resolution_x, r.resolution_y = W, H
bpy.context.view_layer.update()
shot('empty', 64)
# Render every fourth frame first, then those in between.
todo = [i for i in range(n) if (moment(i / FPS)[1] and job.share == 1) or i % REST == 0]
todo.sort(key=lambda i: ((0, 2, 1, 2)[i % 4], i))
r.use_border = r.use_crop_to_border = True
boxes = f'{WORK}/boxes.json'
places = json.load(open(boxes)) if os.path.exists(boxes) else {}
for count, i in enumerate(todo):
    if f'{i:04d}' in places: continue  # rendered before the script was interrupted
    t = i / FPS
    k, u = moment(t)
    s = mixed(keys[k], keys[(k + 1) % len(keys)], u, WAY[k][3])
    points = posed(who, dict(at=(0, 0, 0), state=s, breath=np.sin(2 * np.pi * 6 * t / TOTAL), **limbs), wearing)
    c = np.array([world_to_camera_view(bpy.context.scene, cam, V(x))[:2] for x in points[::7]])
    (x0, y0), (x1, y1) = c.min(0), c.max(0)
    here = {}
    for part, box in (('floor', (0, 1, 0, .235)),
            ('body', (max(0, x0 - .08), min(1, x1 + .12), .205, min(1, y1 + .05)))):
        r.border_min_x, r.border_max_x, r.border_min_y, r.border_max_y = here[part] = [float(b) for b in box]
        shot(f'{i:04d}-{part}', 9)
    places[f'{i:04d}'] = here
    if count % 12 == 11:
        clean()
        json.dump(places, open(boxes, 'w'))
clean()
json.dump(places, open(boxes, 'w'))
reel({int(i): lay(WORK, i, here) for i, here in places.items()}, lay(WORK, 'empty', {}), n, 73, f'{OUT}.mp4')
print('DONE', flush=True)
