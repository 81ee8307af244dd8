const sculpture = { size: [768, 960] }
const thing = { exposure: 0.85, contrast: 0.35, saturation: 1.15, glow: 0, grain: 0 }
const cover = (n) => ({ scene: ['abstract', n], size: [720, 720], glow: 0.2 })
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
    coin: { scene: ['badge', 'coin'], size: [600, 600], ...thing },
    'coin-violet': { scene: ['badge', 'coin-violet'], size: [600, 600], ...thing },
    success: { scene: ['badge', 'success'], size: [480, 480], ...thing },
    verified: { scene: ['badge', 'verified'], size: [480, 480], ...thing },
    ...Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8].map((n) => [`cover-${n}`, cover(n)])),
    ...Object.fromEntries(
      ['cat', 'pilot', 'robot', 'bear', 'alien'].map((name) => [`portrait-${name}`, character(name)]),
    ),
  },
}
