// The fashion shop: three advertisements, three products for each of them, and the signs of its departments.
import { jeans, trackSuit, wornJeans } from './shoppingAnimation/kids.mjs'

const folder = 'assets/images/animatedScreens/shoppingAnimation'

const advert = (name, shows, more) => ({
  path: `${folder}/${name}-min.jpg`,
  shows,
  size: [824, 1144],
  ...more,
})
/** Stands in a tile and, enlarged, at the top of the product's page: the middle counts most. */
const product = (file, shows, more) => ({
  path: `${folder}/${file}`,
  shows,
  size: file.endsWith('.png') ? [480, 692] : [700, 1010],
  ...more,
})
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
    product('woman-1.jpg', 'Knitted top and shorts', { from: 'material-examples/studio-5.jpg' }),
    product('woman-2.jpg', 'Torn jeans', {
      from: 'material-examples/studio-2.jpg',
      finer: true,
      crop: [0.22, 0.42, 0.56, 0.58],
    }),
    product('woman-3.jpg', 'A sports top and leggings', {
      from: 'placeholders/senior-yoga.jpg',
      crop: [0.555, 0.17, 0.38, 0.822],
    }),
    product('man-1.jpg', 'Denim jacket', {
      from: 'argon-faces/brooke-cagle.jpg',
      crop: [0.17, 0.25, 0.75, 0.75],
    }),
    product('man-2.jpg', 'Checked shirt', { from: 'material-examples/clem-onojegaw.jpg', focus: [0.5, 0] }),
    product('man-3.jpg', 'Green jersey', {
      from: 'soft-design/charles.jpg',
      crop: [0.1, 0.13, 0.8, 0.8],
      retouch: [
        [0.425, 0.588, 0.135, 0.036, 0.33, 0.633],
        [0.565, 0.612, 0.12, 0.1, 0.49, 0.71],
      ],
    }),
    product('child-1.png', 'Jeans', jeans),
    product('child-2.png', 'Worn jeans', wornJeans),
    product('child-3.png', 'Track suit', trackSuit),
    {
      path: `${folder}/categoryBanner.jpg`,
      shows: 'The new season: a woman in a red sweater',
      size: [704, 252],
      layers: [
        { from: 'soft-design/brooke.jpg', at: [300, -118, 450, 675] },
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
