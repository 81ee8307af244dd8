// The fashion shop: three advertisements, three products for each of them, and the icons of its departments.
const folder = 'assets/images/animatedScreens/shoppingAnimation'

const advert = (name, shows, more) => ({
  path: `${folder}/${name}-min.jpg`,
  shows,
  size: [824, 1144],
  ...more,
})
/** Pictures of products. The tiles and the product pages crop them mainly at the bottom. */
const products = (who, ending, size) =>
  Object.entries({ jeans: 'Jeans', torn: 'Torn jeans', track: 'A track suit' }).map(([name, shows], n) => ({
    path: `${folder}/${who}-${n + 1}.${ending}`,
    shows: `${shows} for a ${who}`,
    from: `sets/fashion/large/${name}-${who}.webp`,
    size,
  }))
const department = (letter, glyph) => ({
  path: `${folder}/cat_${letter}.svg`,
  from: `phosphor/duotone/${glyph}-duotone.svg`,
  color: '#1F2430',
  colors: { 'opacity="0.2"': 'fill="#FF9800" opacity=".85"' },
})

export default {
  files: [
    advert('women', 'A woman in an orange top', {
      from: 'material-examples/studio-2.jpg',
      finer: true,
      crop: [0.17, 0.1, 0.72, 0.72],
    }),
    advert('man', 'A man in a white sweater', { from: 'soft-design/jordan.jpg', focus: [0.5, 0.55] }),
    advert('child', 'Two children with their father', {
      from: 'placeholders/family.jpg',
      focus: [0.48, 0.5],
    }),
    ...products('woman', 'jpg', [824, 1190]),
    ...products('man', 'jpg', [824, 1190]),
    ...products('child', 'png', [720, 1040]),
    {
      path: `${folder}/categoryBanner.jpg`,
      shows: 'The new season: a woman in a red sweater',
      size: [704, 252],
      layers: [
        { from: 'soft-design/brooke.jpg', at: [300, -150, 450, 675] },
        {
          svg: `<linearGradient id="g"><stop offset=".42" stop-color="#c4832f"/><stop offset=".64" stop-color="#c98c38" stop-opacity="0"/></linearGradient><rect width="704" height="252" fill="url(#g)"/>`,
        },
        {
          svg: `<g fill="#fff" font-family="Poppins ExtraBold"><text x="44" y="88" font-size="26" font-family="Poppins SemiBold">The new</text><text x="42" y="150" font-size="62">Season</text><rect x="44" y="176" width="56" height="6" rx="3"/></g>`,
        },
      ],
    },
    department('a', 't-shirt'),
    department('b', 'pants'),
    department('c', 'dress'),
    department('d', 'sneaker'),
    department('e', 'handbag'),
    department('f', 'baseball-cap'),
  ],
}
