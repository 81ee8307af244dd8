// Each piece is seen from the front, the back, the side, and close; some colours only as a swatch.
const views = ['front', 'back', 'side', 'detail']
const clothes = `chinos coat dress gown hoodie jacket jeans jumper petal rolled shirt skirt sleeveless tee tee-bands tee-leaves
  tee-sunset threequarter`
const swatches = `tee-ecru tee-grey tee-ink tee-sage slimtee-grey`
const goods = `backpack boots handbag heels sneakers sunglasses watch`

const each = (names, file, sides) =>
  Object.fromEntries(
    names
      .split(/\s+/)
      .flatMap((name) => sides.map((side) => [`${name}-${side}`, { scene: [file, name, side] }])),
  )

export default {
  all: { contrast: 0.3, grain: 0 },
  pictures: {
    ...each(clothes, 'wear', views),
    ...each(swatches, 'wear', views.slice(0, 3)),
    ...each('shirt-olive shirt-rose shirt-white slimtee-slate', 'wear', ['front']),
    ...each(goods, 'goods', views),
  },
}
