# A map of the earth's land, for a globe.
from PIL import Image, ImageDraw
from stage import *

def continents():
    """Returns the map: 1 where there is land, 0 where there is water. Its first row is the south pole."""
    t = json.load(open(source('coasts/land-110m.json')))
    (sx, sy), (tx, ty) = t['transform']['scale'], t['transform']['translate']
    W = 2048
    arcs = []
    for a in t['arcs']:
        x = y = 0
        l = []
        for dx, dy in a:
            x += dx
            y += dy
            l.append((x * sx + tx, y * sy + ty))
        arcs.append(l)
    im = Image.new('L', (W, W // 2))
    d = ImageDraw.Draw(im)
    def ring(r): return [p for i in r for p in (arcs[i] if i >= 0 else arcs[~i][::-1])]
    def geoms(g):
        return sum([geoms(x) for x in g['geometries']], []) if 'geometries' in g else g['arcs'] if g[
            'type'] == 'MultiPolygon' else [g['arcs']]
    for poly in geoms(t['objects']['land']):
        for k, r in enumerate(poly):
            d.polygon([((x + 180) / 360 * W, (90 - y) / 180 * W / 2) for x, y in ring(r)], fill=0 if k else 255)
    return np.asarray(im.resize((1024, 512), Image.LANCZOS), 'f')[::-1] / 255
