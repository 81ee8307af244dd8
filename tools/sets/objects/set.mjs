// The background gradient of each object: light corner, middle and dark corner, in a hue that the object doesn't have.
const grounds = {
  reading: '#fff6d6 #ffe59a #ffcb66',
  data: '#e0fbe9 #b0eecb #74d2ae',
  chemistry: '#ffe8f2 #ffc2da #f698c2',
  maths: '#fff0d8 #ffd3a0 #ffaa84',
  business: '#dcf8f4 #a4e6dc #68c8c4',
  savings: '#e6e4ff #bdb8ff #938bf6',
  wallet: '#efe2ff #cba8ff #9a74f5',
}
const PURPLE = '#7d50ee #6a38e2 #4a1fb8' // dark enough for white text
const LILAC = '#f1e8ff #cfb4ff #9b78f6'

const free = `badge biology bolt cloud coin_crown coin_leaf coin_planet computing geography guitar history hourglass illustration
  layout life marketing modelling photo physics power_fifty power_life power_skip power_time prototype robot social toolkit
  trophy vector video webdev writing`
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
    ...each([...Object.keys(grounds), ...free.split(/\s+/)], (name) => [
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
