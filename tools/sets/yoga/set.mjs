// The poses of shots.py, as upright pictures, wide ones with space for text on the left, and a few in other sizes.
const upright = `lotus meditation-night tree mountain raised-arms warrior-1 warrior-2 warrior-3 triangle side-angle side-bend
  chair crescent dancer down-dog plank side-plank cobra cat child forward-fold seated-twist boat bridge crane savasana squat
  lunge press curl push-up crunch run split scorpion`
const standing = `bound-ankle chair mountain mountain-sam side-angle standing-fold tree triangle triangle-yuki warrior-1`
const lying = `bridge chair-dog child down-dog down-dog-leo forward-fold push-up savasana`
const flat = `boat camel revolved-triangle side-plank`

const all = (names, entry) => Object.fromEntries(names.split(/\s+/).map((name) => entry(name)))
const wide = (names, height, fill) =>
  all(names, (name) => [
    `${name}-wide`,
    { scene: ['yoga', name, [1000, height], { aside: 0.12, lift: 0.03, fill, big: 1.25 }] },
  ])

export default {
  all: { grain: 0.0094 },
  pictures: {
    ...all(upright, (name) => [name, { scene: ['yoga', name] }]),
    ...wide(standing, 584, 0.7),
    ...wide(lying, 584, 0.56),
    ...wide(flat, 416, 0.7),
    'flow.mp4': { scene: ['flow'] },
    'flow-poster': { from: 'sets/yoga/flow.mp4', grain: 0 },
    'tree-night': { scene: ['yoga', 'tree-night', [640, 1422], { lift: 0.13, fill: 0.53, big: 1.4 }] },
    'dancer-tall': { scene: ['yoga', 'dancer', [640, 1422], { lift: 0.275, fill: 0.615, big: 1.35 }] },
    'banner-meditation': { scene: ['yoga', 'meditation-night', [960, 600]] },
    'banner-warrior': { scene: ['yoga', 'warrior-2', [960, 600]] },
  },
}
