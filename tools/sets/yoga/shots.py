# LOOKS: colours of the backdrop, the disc and the mat. SHOTS: for each picture its pose, person, look, clothes and
# changes to the studio.
LOOKS = dict(
    sage=('#b9c5b0', '#f1e4d0', '#b08263'), sand=('#ddc8b0', '#f6ead9', '#a86a52'),
    blush=('#e0beb0', '#f7e5d9', '#946058'), clay=('#c08a72', '#efcdb3', '#efe0cd'),
    mist=('#abbdc8', '#f2e2d3', '#607a86'), lilac=('#bbb4cb', '#f1dfd5', '#776b93'),
    ochre=('#d8b77f', '#f6e5c4', '#94694a'), night=('#3a4c59', '#e3c7a3', '#566f7d'),
    teal=('#88a49e', '#f0e4d1', '#4b6964'), rose=('#cfa3a0', '#f5ddd2', '#915a5e'))

def fit(legs, top, kind='bra'): return [('leggings', legs), (kind, top)]
def men(shorts, top, kind='tee'): return [('shorts', shorts), (kind, top)]

SHOTS = {
    'mountain': ('mountain', 'amara', 'sand', fit('#3f5a55', '#3f5a55'), {}),
    'tree': ('tree', 'maya', 'sage', fit('#b5573c', '#b5573c'), {}),
    'warrior-1': ('warrior1', 'sam', 'mist', men('#2f4a5a', '#f2e8da'), {}),
    'warrior-2': ('warrior2', 'yuki', 'blush', fit('#3f5a55', '#f4ece0', 'tank'), {}),
    'warrior-3': ('warrior3', 'maya', 'lilac', fit('#5b4d80', '#5b4d80'), {}),
    'triangle': ('triangle', 'amara', 'ochre', fit('#7c3f2c', '#f6e9d6', 'tank'), {}),
    'side-angle': ('side-angle', 'leo', 'teal', men('#2c4643', '#f1e6d5'), {}),
    'chair': ('chair', 'yuki', 'clay', fit('#39505a', '#39505a'), {}),
    'down-dog': ('down-dog', 'maya', 'mist', fit('#c4674a', '#f5ece1', 'tank'), {}),
    'plank': ('plank', 'leo', 'sand', men('#3d5560', '#c4674a'), {}),
    'side-plank': ('side-plank', 'amara', 'rose', fit('#6e3342', '#6e3342'), {}),
    'cobra': ('cobra', 'yuki', 'sage', fit('#a9583f', '#a9583f'), {}),
    'bridge': ('bridge', 'maya', 'teal', fit('#f0e3d0', '#c4674a'), {}),
    'child': ('child', 'amara', 'lilac', fit('#57497a', '#f3e7dc', 'tank'), {}),
    'lotus': ('lotus', 'maya', 'blush', fit('#a84f39', '#a84f39'), {}),
    'meditation-night': ('lotus', 'yuki', 'night', fit('#87a79c', '#f0e2cf', 'tank'), {}),
    'seated-twist': ('seated-twist', 'amara', 'clay', fit('#f2e4d2', '#f2e4d2'), {}),
    'boat': ('boat', 'sam', 'ochre', men('#3d4f57', '#f4ead9', 'tank'), {}),
    'crane': ('crane', 'leo', 'mist', men('#314957', '#e9b36a'), {}),
    'crescent': ('crescent', 'maya', 'rose', fit('#7a3a45', '#f6eadf', 'tank'), {}),
    'dancer': ('dancer', 'yuki', 'lilac', fit('#6a5a94', '#6a5a94'), {}),
    'forward-fold': ('fold', 'yuki', 'sand', fit('#3f5a55', '#3f5a55'), dict(wide=True)),
    'cat': ('cat', 'amara', 'sage', fit('#a65b3e', '#f3e7d5', 'tank'), {}),
    'savasana': ('savasana', 'maya', 'night', fit('#a9573f', '#f0e2cf', 'tank'), {}),
    'squat': ('squat', 'sam', 'teal', men('#24403d', '#f0e4d1', 'tank'), {}),
    'lunge': ('lunge', 'leo', 'ochre', men('#3b4c52', '#f5ecdf'), {}),
    'press': ('press', 'sam', 'clay', men('#39474e', '#f2e6d5'), {}),
    'curl': ('curl', 'maya', 'teal', fit('#2f4f4b', '#2f4f4b'), {}),
    'push-up': ('push-up', 'sam', 'sage', men('#405348', '#f0e6d6', 'tank'), {}),
    'crunch': ('crunch', 'amara', 'mist', fit('#3d5666', '#e9b58e'), {}),
    'run': ('run', 'yuki', 'ochre', fit('#3f4f55', '#f6ecdc', 'tank'), {}),
    'raised-arms': ('raised-arms', 'yuki', 'rose', fit('#7c3f4a', '#f7ebe1', 'tank'), {}),
    'side-bend': ('side-bend', 'amara', 'teal', fit('#e9d9c2', '#e9d9c2'), {}),
    'standing-fold': ('standing-fold', 'amara', 'lilac', fit('#57497a', '#f3e7dc', 'tank'), {}),
    'camel': ('camel', 'maya', 'ochre', fit('#7c3f2c', '#7c3f2c'), {}),
    'bound-ankle': ('bound-ankle', 'yuki', 'teal', fit('#f0e3d0', '#2f4f4b'), {}),
    'revolved-triangle': ('revolved-triangle', 'leo', 'blush', men('#3f5a55', '#f4ece0'), {}),
    'chair-dog': ('chair-dog', 'amara', 'sage', fit('#a65b3e', '#f3e7d5', 'tank'), {}),
    'split': ('split', 'maya', 'mist', fit('#3d5666', '#3d5666'), {}),
    'scorpion': ('scorpion', 'yuki', 'clay', fit('#39505a', '#f2e6d5', 'tank'), {}),
    'mountain-sam': ('mountain', 'sam', 'teal', men('#24403d', '#f0e4d1'), {}),
    'down-dog-leo': ('down-dog', 'leo', 'ochre', men('#3b4c52', '#f5ecdf'), {}),
    'triangle-yuki': ('triangle', 'yuki', 'lilac', fit('#5b4d80', '#f3e7dc', 'tank'), {}),
    'tree-night': ('tree', 'maya', 'night', fit('#8f83d6', '#8f83d6'), {}),
}

FLOW = ('maya', 'sage', fit('#a9573f', '#a9573f'))  # person, look and clothes of the video made by flow.py
