// Light corner, middle and deep corner of the ground behind each object: a hue that the object does not have.
const grounds = {
  reading: '#fff6d6 #ffe59a #ffcb66',
  guitar: '#dcfaf0 #a6ecd6 #6ccfc0',
  modelling: '#ece6ff #c8b9ff #9d8bfa',
  toolkit: '#dff1ff #a9d4ff #7ba9fb',
  webdev: '#d9fbff #97e3f7 #63bdf0',
  marketing: '#dff3ff #a8dafd #74b6f8',
  social: '#ffe4f0 #ffb8d6 #fb8dbb',
  photo: '#ffeed9 #ffcfa3 #ffa98a',
  vector: '#e2e8ff #b3c2ff #8796fb',
  layout: '#fae6ff #e6c0fd #c592f4',
  video: '#fff4d2 #ffe09a #ffc36c',
  illustration: '#e4fbf8 #a8e8e6 #6cc8d4',
  cloud: '#dcefff #9fccff #6a9ffb',
  data: '#e0fbe9 #b0eecb #74d2ae',
  physics: '#fff6dc #ffe6a8 #ffcc74',
  chemistry: '#ffe8f2 #ffc2da #f698c2',
  biology: '#ecfbd6 #bdeb9f #86d08c',
  maths: '#fff0d8 #ffd3a0 #ffaa84',
  history: '#ebe4ff #cbbcff #a28ff5',
  geography: '#dcf5ff #a0dcfb #6cb4f2',
  computing: '#e3e7ff #b0baff #8088f6',
  business: '#dcf8f4 #a4e6dc #68c8c4',
  savings: '#e6e4ff #bdb8ff #938bf6',
  wallet: '#efe2ff #cba8ff #9a74f5',
  coin_leaf: '#efe2ff #cba8ff #9a74f5',
  coin_planet: '#e8e4ff #b9b0ff #8577f4',
  coin_crown: '#f8e2ff #dcaaff #b274f2',
}
const PURPLE = '#7d50ee #6a38e2 #4a1fb8' // white words can stand on it
const LILAC = '#f1e8ff #cfb4ff #9b78f6'

const free = `bolt writing prototype robot badge trophy life hourglass power_fifty power_time power_skip power_life`
const outlined = `chemistry maths physics biology geography history computing badge trophy life hourglass power_fifty power_time
  power_skip power_life`

const each = (names, entry) => Object.fromEntries(names.map(entry))
const covered = (name, colours, more) => ({
  scene: ['things', name],
  on: colours.split(' '),
  halo: [0.5, 0.5, 0.34],
  disc: 0.13,
  drop: 0.42,
  ...more,
})
const wide = { halo: [0.725, 0.5, 0.34], drop: 0.5 }

export default {
  all: { saturation: 1.1, contrast: 0.2, grain: 0.004 },
  pictures: {
    ...each(Object.keys(grounds), (name) => [`covers/${name}`, covered(name, grounds[name])]),
    ...each([...Object.keys(grounds), ...free.split(' ')], (name) => [
      `cutouts/${name}`,
      { scene: ['things', name], trim: true, size: [360, 360], grain: 0 },
    ]),
    ...each(outlined.split(/\s+/), (name) => [
      `toys/${name}`,
      { scene: ['things', name, 'outlined'], saturation: 1, contrast: 0, grain: 0 },
    ]),
    ...each(['leaf', 'planet', 'crown', 'wallet'], (name) => [
      `wide/wide_${name}`,
      covered(`wide_${name}`, PURPLE, wide),
    ]),
    'wide/keyboard': covered('keyboard', LILAC),
    'wide/watch': covered('watch', LILAC),
  },
}
