"""A hurricane off the coast of Texas, as a satellite picture."""
import json

from stage import *

COAST = ('United States of America', 'Mexico', 'Cuba', 'Guatemala', 'Belize', 'Honduras', 'El Salvador', 'Bahamas',
    'Jamaica', 'Haiti', 'Dominican Rep.', 'Nicaragua')

def noise(x, y, seed):  # smooth value noise
    g = np.random.RandomState(seed).rand(256, 256)
    i, j = np.floor(x).astype(int), np.floor(y).astype(int)
    u, v = x-i, y-j
    u, v = u*u*u*(u*(u*6-15)+10), v*v*v*(v*(v*6-15)+10)
    q = lambda a, b: g[(j+b) % 256, (i+a) % 256]
    return (q(0, 0)*(1-u)+q(1, 0)*u)*(1-v)+(q(0, 1)*(1-u)+q(1, 1)*u)*v

def fbm(x, y, s, n=6): return sum(noise(x*2**k, y*2**k, s+k)*.5**(k+1) for k in range(n))

def weather(W, H, corner, eye, ground, water):
    """Returns the picture. `corner`: longitude and latitude of its upper left corner; `eye`: the storm's centre in
    pixels."""
    (LON, LAT), (cx, cy), K, _rng = corner, eye, 66., np.random.RandomState(11)  # K: pixels per degree
    t = json.load(open(source('coasts/countries-10m.json')))
    (sx, sy), (ox, oy) = t['transform']['scale'], t['transform']['translate']
    arcs = [np.cumsum(np.array(a), 0)*[sx, sy]+[ox, oy] for a in t['arcs']]
    def fill(rings):  # fills polygons by scan lines, with the even-odd rule
        m = np.zeros((H, W), bool)
        E = []
        for r in rings:
            p = (r-[LON, LAT])*[K*.9, -K]
            E.append(np.concatenate([p[:-1], p[1:]], 1))
        E = np.concatenate(E)
        for y in range(H):
            q = E[((E[:, 1] <= y+.5) != (E[:, 3] <= y+.5))]
            x = np.sort(q[:, 0]+(y+.5-q[:, 1])*(q[:, 2]-q[:, 0])/(q[:, 3]-q[:, 1]+1e-12))
            for a, b in zip(x[::2], x[1::2]): m[y, max(0, int(a)):max(0, min(W, int(b)))] ^= True
        return m
    land = np.zeros((H, W), bool)
    for g in t['objects']['countries']['geometries']:
        if g['properties']['name'] in COAST:
            for poly in ([g['arcs']] if g['type'] == 'Polygon' else g['arcs']):
                land |= fill([np.concatenate([arcs[i] if i >= 0 else arcs[~i][::-1] for i in r]) for r in poly])
    Y, X = np.mgrid[0:H, 0:W].astype(float)
    dx, dy = (X-cx)/1.0, (Y-cy)/.96
    r = np.hypot(dx, dy)+1e-6
    a = np.arctan2(dy, dx)
    # Sample the noise along a spiral, so that the clouds follow the storm's rotation.
    tw = a+2.6*np.log(r/60+.35)
    _wx, _wy = np.cos(tw)*(r/46), np.sin(tw)*(r/46)
    streak = fbm(np.cos(tw)*2.2+9, np.sin(tw)*2.2+r/34+3, 5)
    fine = .45*fbm(np.cos(tw)*3.2+30, np.sin(tw)*3.2+r/26+30, 20, 5)+.55*fbm(X/34+7, Y/34+7, 25, 6)
    wide = fbm(X/150+4, Y/150+2, 40)
    band = .5+.5*np.cos(2*tw+1.1*(wide-.5)*6)
    R = 330*(1+.35*(wide-.5)+.10*np.cos(a*2+1))
    core = 1/(1+np.exp((r-128)/26))
    out = np.clip(1.25-r/R, 0, 1)
    d = core*.95+out*(.22+1.0*band*streak*1.7)-.30+(fine-.5)*1.25
    d = np.where(d > 0, 1-np.exp(-d*1.25), 0)
    d *= 1/(1+np.exp(-(r-17)/2.6))*.97+.03*(r > 17)
    loose = np.clip(fbm(X/70, Y/52, 60, 7)-.56, 0, 1)*3.2*np.clip(r/330-.35, 0, 1)
    d = np.clip(np.maximum(d, loose), 0, 1)
    h = d*(.75+.45*core)+.35*(fine-.5)*d
    gy, gx = np.gradient(h*30)
    sh = np.clip(.80+(-gx*.75-gy*.75)*.55, .30, 1.18)
    g = fbm(X/60, Y/60, 80)
    col = np.where(land[..., None], np.array(ground)+(g-.5)[..., None]*np.array([.34, .22, .16]),
        np.array(water)+(wide-.5)[..., None]*np.array([.02, .07, .09]))
    near = land.astype(float)
    for _ in range(14):
        near = (near+np.roll(near, 1, 0)+np.roll(near, -1, 0)+np.roll(near, 1, 1)+np.roll(near, -1, 1))/5
    col = np.where(land[..., None], col*(.85+.3*fine[..., None]), col+near[..., None]*np.array([.03, .20, .20]))
    shadow = np.roll(np.roll(d, 5, 0), 6, 1)
    col = col*(1-.45*shadow[..., None])
    al = np.clip(d*1.9, 0, 1)[..., None]**.8
    c = np.array([.93, .96, 1.0])*sh[..., None]
    im = col*(1-al)+c*al
    im = np.clip(im, 0, 1)**.92
    return im
