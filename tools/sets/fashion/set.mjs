// Each piece is seen from the front, the back, the side, and close, where the shop shows it so.
const views = ['front', 'back', 'side', 'detail']
const each = (names, file, sides) =>
  Object.fromEntries(
    names
      .split(/\s+/)
      .flatMap((name) => sides.map((side) => [`${name}-${side}`, { scene: [file, name, side] }])),
  )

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
    ...each('boots', 'goods', ['front']),
    ...each('backpack', 'goods', ['side']),
  },
}
