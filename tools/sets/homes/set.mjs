const hotel = (name) => ({ scene: ['gallery', name], size: [800, 800] })

export default {
  all: { glow: 0.4, contrast: 0.15, saturation: 1.08, exposure: 0.95, grain: 0 },
  pictures: {
    'house-villa': { scene: ['villa', 'garden'], exposure: 1.06 },
    'villa-entrance': { scene: ['villa', 'entrance'], exposure: 1.09 },
    'villa-living': { scene: ['villa', 'living'], warm: -0.08, exposure: 0.95 },
    'villa-kitchen': { scene: ['villa', 'kitchen'], warm: -0.15, exposure: 1.06 },
    'villa-bedroom': { scene: ['villa', 'bedroom'], warm: -0.08, exposure: 1.04 },
    'villa-bathroom': { scene: ['villa', 'bathroom'], warm: -0.08, exposure: 1.04 },
    'villa-terrace': { scene: ['villa', 'terrace'], exposure: 1.16 },
    'house-family': { scene: ['houses', 'family'] },
    'house-brick': { scene: ['houses', 'brick'] },
    'house-cabin': { scene: ['houses', 'cabin'], exposure: 1.19 },
    'house-tower': { scene: ['houses', 'tower'] },
    'house-evening': { scene: ['houses', 'towerevening'], exposure: 1.09 },
    'house-cube': { scene: ['houses', 'cube'], exposure: 0.81 },
    'house-clay': { scene: ['houses', 'clay'], exposure: 1.04 },
    'hotel-beach': { scene: ['beach', 'front'] },
    'beach-shore': { scene: ['beach', 'shore'] },
    'beach-room': { scene: ['beach', 'room'], warm: -0.06, exposure: 1 },
    'beach-dinner': { scene: ['beach', 'dinner'], exposure: 1.14 },
    'hotel-boutique': { scene: ['hotels', 'boutique'], exposure: 1.14 },
    'hotel-town': { scene: ['hotels', 'town'] },
    'hotel-lodge': { scene: ['hotels', 'lodge'], exposure: 1.04 },
    'hotel-rooftop': { scene: ['hotels', 'rooftop'] },
    'hotel-double': { scene: ['hotels', 'double'], warm: -0.04 },
    'hotel-suite': { scene: ['hotels', 'suite'], warm: -0.09, exposure: 1.04 },
    ...Object.fromEntries(
      `bar bath bed bell breakfast coffee corridor desk dinner gym lobby pillow pool reading spa vanity`
        .split(' ')
        .map((name) => [`hotel/${name}`, hotel(name)]),
    ),
  },
}
