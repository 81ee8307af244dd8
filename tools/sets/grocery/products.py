# Single products on a transparent background: the pieces that each picture shows, and where.
from fruit import *
from groceries import MORE
# name: [(function that builds a piece, x, y, rotation in degrees, scale), ...]
SET = {
  'orange': [(orange, -.3, .25, (8, -10, 20), 1), (orange_half, .42, -.35, (62, 0, 14), .96)],
  'lemon': [(lemon, -.28, .25, (0, 70, 28), 1), (lemon_half, .36, -.3, (62, 0, 16), 1)],
  'kiwi': [(kiwi, -.3, .25, (0, 74, 24), 1), (kiwi_half, .36, -.3, (62, 0, 14), 1)],
  'apple': [(apple, 0, 0, (6, 8, 20), 1)],
  'pear': [(pear, 0, 0, (0, 6, 10), 1)],
  'mango': [(mango, -.25, .3, (0, 20, 10), 1), (mango_half, .45, -.35, (-48, 0, 14), .9)],
  'guava': [(guava, -.3, .3, (0, -14, 0), 1), (guava_half, .42, -.3, (-35, 0, 14), .95)],
  'papaya': [(papaya, -.3, .35, (0, -16, 0), 1), (papaya_half, .35, -.3, (-30, 18, 10), 1)],
  'avocado': [(avocado, -.32, .3, (0, -14, 0), 1), (avocado_half, .35, -.3, (-32, 14, 12), 1)],
  'pomegranate': [(pomegranate, -.33, .3, (4, -12, 10), 1), (pomegranate_half, .45, -.35, (60, 0, 14), .92)],
  'melon': [(melon, -.33, .3, (0, -8, 0), 1), (melon_half, .45, -.38, (60, 0, 14), .95)],
  'watermelon': [(watermelon, -.3, .45, (10, -14, 20), 1), (watermelon_slice, .30, -.36, (-14, 0, 12), 1.42)],
  'strawberry': [(strawberry, -.24, .25, (10, -20, 30), 1.05),
      (lambda: strawberry(5, True), .27, -.24, (-28, 20, 10), .98)],
  'grapes': [(grapes, 0, 0, (0, 0, 68), 1), 52],
  'banana': [(banana, 0, 0, (0, 0, -8), 1), 36],
  'pineapple': [(pineapple, 0, 0, (0, 5, 0), 1)],
  'tomato': [(tomato, -.3, .3, (10, -6, 0), 1), (tomato_half, .45, -.33, (60, 0, 10), .95)],
  'capsicum': [(capsicum, 0, 0, (8, -6, 30), 1)],
  'cauliflower': [(cauliflower, 0, 0, (14, 0, 0), 1)],
  'broccoli': [(broccoli, 0, 0, (10, -8, 0), 1)],
  'bitter-gourd': [(gourd, -.75, .30, (20, 0, -14), 1), (lambda: gourd(4), -.76, .02, (80, 0, -30), .95), 40],
  'chili': [(chili, -.08, .72, (0, 0, -124), 1), (lambda: chili(1), .13, .62, (0, 0, -96), .98), 52],
  'carrot': [(carrot, -.14, .5, (0, 0, -140), .98), (lambda: carrot(2), .24, .5, (0, 0, -92), .95),
      (lambda: carrot(1), .04, .42, (0, 0, -116), 1), 52],
  'lime': [(lime, -.28, .25, (0, 70, 28), 1), (lime_half, .36, -.3, (62, 0, 16), 1)],
  'green-apple': [(green_apple, 0, 0, (6, 8, 20), 1)],
  'green-grapes': [(green_grapes, 0, 0, (0, 0, 68), 1), 52],
  'yellow-capsicum': [(yellow_capsicum, 0, 0, (8, -6, 30), 1)],
  'green-capsicum': [(green_capsicum, 0, 0, (8, -6, 30), 1)],
  'potato': [(potato, -.35, .3, (0, 78, 30), 1), (lambda: potato(6), .4, -.25, (20, 84, -22), .85)],
}
SET.update(MORE)

def compose(name):
    """Builds a product. A number at the end of its list in SET tilts the whole group towards the viewer, in degrees."""
    l = SET[name]
    lean = l[-1] if isinstance(l[-1], int) else 0
    obs = [put(f(), x, y, r, s) for f, x, y, r, s in l[:len(l) - bool(lean)]]
    if lean:
        R = M4.Rotation(math.radians(lean), 4, 'X')
        for o in obs: o.matrix_world = R @ o.matrix_world
        bpy.context.view_layer.update()
        z = min(points(o)[:, 2].min() for o in obs)
        for o in obs: o.matrix_world = M4.Translation((0, 0, -z)) @ o.matrix_world
        bpy.context.view_layer.update()
    return obs

picture(compose(job.scene), 20, 720, 720, (.84, .84, .71))
