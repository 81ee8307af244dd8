const models = ['hatch', 'sedan', 'van', 'taxi', 'limo', 'sport']
const each = (entry) => Object.fromEntries(models.map(entry))

export default {
  all: { grain: 0 },
  pictures: {
    ...each((name) => [`car-${name}`, { scene: ['showroom', name], tight: true }]),
    ...each((name) => [
      `top-${name}`,
      { scene: ['showroom', name, 'top'], under: 0.42, trim: 'close', size: [0, 240] },
    ]),
    'news-race': { scene: ['street', 'race'] },
    'news-street': { scene: ['street', 'street'] },
    'taxi-town': { scene: ['town', 'plan'] },
    'taxi-street': { scene: ['town', 'kerb'] },
    'taxi-sea': { scene: ['town', 'sea'] },
  },
}
