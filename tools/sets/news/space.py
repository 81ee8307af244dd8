"""The hurricane from orbit: the satellite picture, projected on a globe with a glowing atmosphere."""
from scipy import ndimage as ni
from storm import *

tex = weather(2000, 1500, (-102.2-640/(66*.9), 31.6+620/66), (430+640, 330+620), (.36, .42, .20),
    (.02, .20, .40)).astype('f')
w, h = 1800, 1200
Rp = 2600.  # the globe's radius in pixels of the map; smaller than to scale, so that the horizon is visible
yy, xx = np.mgrid[0:h, 0:w]
f = 1.75
d = np.stack([(xx-w/2)/w*2/f, -(yy-h/2)/w*2/f, np.ones((h, w))], -1)
d /= np.linalg.norm(d, axis=-1, keepdims=True)
alt, back, pitch, yaw, roll = 560., 640., np.radians(46.), 0., np.radians(-9)
c, s_ = np.cos(roll), np.sin(roll)
d = np.stack([d[..., 0]*c-d[..., 1]*s_, d[..., 0]*s_+d[..., 1]*c, d[..., 2]], -1)
# Axes: x = east, y = up, z = north. The hurricane's eye is at the top of the globe.
th = back/Rp
P = np.array([0, (Rp+alt)*np.cos(th), -(Rp+alt)*np.sin(th)])
up = P/np.linalg.norm(P)
north = np.array([0, np.sin(th), np.cos(th)])
fw = north*np.cos(pitch)-up*np.sin(pitch)
u2 = north*np.sin(pitch)+up*np.cos(pitch)
D = d[..., :1]*np.array([1., 0, 0])+d[..., 1:2]*u2+d[..., 2:]*fw
b = (D*P).sum(-1)
q = P@P-Rp**2
disc = b*b-q
hit = (disc > 0) & (b < 0)
t = -b-np.sqrt(np.maximum(disc, 0))
X = P+D*t[..., None]
n = X/Rp
lon = np.arctan2(n[..., 0], n[..., 1])*Rp
lat = np.arcsin(np.clip(n[..., 2], -1, 1))*Rp
u, v = 430+640+lon, 330+620-lat
samp = np.stack([ni.map_coordinates(tex[..., k], [v, u], order=1, mode='mirror') for k in range(3)], -1)
sun = np.array([-.55, .62, .10])
sun /= np.linalg.norm(sun)
lam = np.clip((n*sun).sum(-1), 0, 1)
mu = np.clip(-(n*D).sum(-1), 0, 1)
air = (1-mu)**2.6
col = np.clip(samp, 0, 1)**1.0*(.42+.80*lam)[..., None]*1.12
col = col*(1-.80*air[..., None])+np.array([.50, .78, 1.0])*air[..., None]*.95
miss = np.sqrt(np.maximum((P@P)-b*b, 0))-Rp
halo = np.exp(-np.maximum(miss, 0)/26.)[..., None]*np.array([.42, .72, 1.0])+np.exp(-np.maximum(miss, 0)/95.)[...,
    None]*np.array([.05, .20, .52])
sky = np.array([.012, .035, .11])+halo*.95
r = np.random.RandomState(4)
st = np.zeros((h, w))
for _ in range(420):
    x, y, k = r.randint(2, w-2), r.randint(2, h-2), r.rand()**4
    st[y-1:y+1+(k > .6), x-1:x+1+(k > .6)] = k*.9+.1
sky = sky+ni.gaussian_filter(st, .8)[..., None]*np.clip(miss/160-.4, 0, 1)[..., None]
im = np.where(hit[..., None], col, sky)
done(np.clip(im, 0, 1).reshape(600, 2, 900, 2, 3).mean((1, 3)))
