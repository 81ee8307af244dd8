# The bodies that the clothes are draped on. They aren't visible in any picture.
from human import *

def shape(sex):
    t = {'macrodetails/caucasian-%s-young' % sex: 1,
        'macrodetails/universal-%s-young-averagemuscle-averageweight' % sex: 1,
        'macrodetails/proportions/%s-young-averagemuscle-averageweight-idealproportions' % sex: .8}
    if sex == 'female': t['breast/female-young-averagemuscle-averageweight-mincup-averagefirmness'] = .3
    return t

F, U = (0, 0, 1), (0, 1, 0)

def body(name):
    """Returns the points, normals and joints of a body, 'man' or 'woman'."""
    file = f"{shelf('fashion')}/body-{name}.npz"
    if os.path.exists(file): return np.load(file)
    sex = dict(man='male', woman='female')[name]
    h = Human(shape(sex))
    k = (h.head['upperleg01.L'].y - h.rest[h.quads[h.group == 'body']].reshape(-1, 3)[:, 1].min()) / 8.3
    leg = lambda s: dict(to=(s * 1.45 * k, .66 * k, 0), pole=F, toes=(s * .12, 0, 1), instep=U)
    arm = lambda s: dict(upper=(s * .42, -.9, 0), lower=(s * .42, -.9, .05))
    v = h.pose(dict(at=(0, 8.45 * k, 0), pelvis=(U, F), chest=(U, F), head=(U, F), armL=arm(1), armR=arm(-1),
        legL=leg(1), legR=leg(-1)))
    body = h.quads[h.group == 'body']
    low = v[np.unique(body)][:, 1].min()
    v = v - [0, low, 0]
    armw = h.part('upperarm', 'lowerarm', 'wrist', 'finger', 'metacarpal')
    headw = h.part('head', 'neck03', 'eye', 'jaw', 'tongue', 'levator', 'oris', 'orbicularis', 'special', 'risorius',
        'temporalis', 'oculi')
    me = bpy.data.meshes.new('t')
    keep = (armw[body].max(1) < .5) & (headw[body].max(1) < .5)
    q = body[keep]
    used = np.unique(q)
    m = np.full(len(v), -1)
    m[used] = np.arange(len(used))
    me.from_pydata((v[used] * .1).tolist(), [], m[q].tolist())
    o = bpy.data.objects.new('t', me)
    bpy.context.scene.collection.objects.link(o)
    s = o.modifiers.new('s', 'SUBSURF')
    s.levels = 2
    e = o.evaluated_get(bpy.context.evaluated_depsgraph_get()).to_mesh()
    p = np.empty(len(e.vertices) * 3, 'f')
    e.vertices.foreach_get('co', p)
    n = np.empty(len(e.vertices) * 3, 'f')
    e.vertices.foreach_get('normal', n)
    bpy.data.objects.remove(o)
    J = {b: np.array(h.P[b] - V((0, low, 0))) * .1 for b in h.P}
    p = p.reshape(-1, 3)
    np.savez(file, p=p, n=n.reshape(-1, 3),
        **{'J_' + b.replace('.', '_'): J[b] for b in ('upperarm01.L', 'lowerarm01.L', 'wrist.L', 'upperleg01.L',
        'lowerleg01.L', 'foot.L', 'neck01', 'neck02', 'head', 'spine01', 'spine05', 'clavicle.L', 'shoulder01.L')})
    return np.load(file)
