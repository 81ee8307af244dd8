const each = (names, entry) => Object.fromEntries(names.split(' ').map(entry))

export default {
  all: { grain: 0 },
  pictures: {
    ...each('hatch sedan taxi limo', (name) => [`car-${name}`, { scene: ['showroom', name], tight: true }]),
    ...each('hatch sedan taxi limo', (name) => [
      `top-${name}`,
      { scene: ['showroom', name, 'top'], under: 0.42, trim: 'close', size: [0, 240] },
    ]),
    'news-race': { scene: ['race'] },
    'taxi-town': { scene: ['town', 'plan'] },
    'taxi-street': { scene: ['town', 'kerb'] },
    'taxi-sea': { scene: ['town', 'sea'] },
  },
}
