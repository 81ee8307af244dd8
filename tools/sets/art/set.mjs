const sculpture = { size: [768, 960] }
const character = (name) => ({ scene: ['characters', name], size: [720, 720], glow: 0.2 })

export default {
  all: { tone: 'film', glow: 0.54, saturation: 1.1 },
  pictures: {
    gem: { scene: ['gem', 'aurora'], stars: 0.8, horizon: 0.64, exposure: 1.1, contrast: 0.25 },
    'gem-rose': { scene: ['gem', 'rose'], stars: 0.8, horizon: 0.64, contrast: 0.25 },
    'gem-lagoon': { scene: ['gem', 'lagoon'], stars: 0.8, horizon: 0.64, contrast: 0.25 },
    'onboarding-1': { scene: ['sculpt', 'knot'], ...sculpture },
    'onboarding-2': { scene: ['sculpt', 'links'], ...sculpture },
    'onboarding-3': { scene: ['sculpt', 'ribbon'], ...sculpture },
    success: {
      scene: ['seal'],
      size: [480, 480],
      exposure: 0.85,
      contrast: 0.35,
      saturation: 1.15,
      glow: 0,
      grain: 0,
    },
    ...Object.fromEntries(['cat', 'pilot', 'robot'].map((name) => [`portrait-${name}`, character(name)])),
  },
}
