// The views of a piece of clothing. Each piece has only those that the shop shows.
const views = ['front', 'back', 'side', 'detail']
const each = (names, file, sides) =>
  Object.fromEntries(
    names
      .split(/\s+/)
      .flatMap((name) => sides.map((side) => [`${name}-${side}`, { scene: [file, name, side] }])),
  )

/** An upright picture on coloured paper, for a phone's upper half. The product is above the middle. */
const large = (name, wall, look) => ({
  scene: ['wear', name, 'front', { wall, top: 0.07, fill: 1.12, ...look }],
  most: 150_000,
})
const [ROSE, SAND, YELLOW] = ['#d79a86', '#b9a78f', '#e2b24c']

export default {
  all: { contrast: 0.3, grain: 0 },
  pictures: {
    ...each(
      'hoodie petal rolled shirt sleeveless tee-bands tee-leaves tee-sunset threequarter',
      'wear',
      views,
    ),
    ...each('tee-grey', 'wear', ['front', 'back', 'side']),
    ...each('slimtee-grey', 'wear', ['front', 'side']),
    ...each('dress gown jacket jumper shirt-olive shirt-rose shirt-white slimtee-slate tee-ink', 'wear', [
      'front',
    ]),
    ...each('coat', 'wear', ['side']),
    ...each('handbag heels sneakers', 'goods', views),
    'large/jeans-woman': large('slimjeans', ROSE),
    'large/torn-woman': large('slimjeans-torn', ROSE, { top: 0.035, fill: 1 }),
    'large/track-woman': large('track-plum', ROSE, { top: 0.05, fill: 0.97 }),
    'large/jeans-man': large('jeans-dark', SAND),
    'large/torn-man': large('jeans-dark-torn', SAND, { top: 0.035, fill: 1 }),
    'large/track-man': large('track-navy', SAND, { top: 0.05, fill: 0.97 }),
    'large/jeans-child': large('jeans', YELLOW, { short: 0.72, fill: 0.87 }),
    'large/torn-child': large('jeans-torn', YELLOW, { short: 0.72, fill: 0.87 }),
    'large/track-child': large('track-green', YELLOW, { short: 0.78, top: 0.06, fill: 0.86 }),
    ...each('boots', 'goods', ['front']),
    ...each('backpack', 'goods', ['side']),
  },
}
