// The food in the "add to cart" animation: photographs in dim daylight, and 3D renders with matching light.

const folder = 'assets/images/animatedScreens/addToCartAnimation'
const size = [680, 760]

const dishes = [
  [
    'Noodles in tomato sauce',
    {
      scene: [
        'dishes',
        'sauce_noodles',
        ...size,
        'tabler-preview/stone-texture-high-resolution-background.jpg',
      ],
    },
  ],
  [
    'Beans, chilli paste and other sauces on a long table',
    {
      from: 'tabler-preview/people-by-a-banquet-table-full-with-food.jpg',
      finer: true,
      crop: [0.06, 0.47, 0.316, 0.53],
    },
  ],
  [
    'Noodles with chillies and spring onions',
    {
      scene: [
        'dishes',
        'chilli_noodles',
        ...size,
        'tabler-preview/stone-texture-high-resolution-background.jpg',
      ],
    },
  ],
  [
    'A sweet bun',
    { from: 'tabler-preview/sweet-buns-with-cream-cheese-inside.jpg', crop: [0, 0.1, 1, 0.745] },
  ],
  [
    'Spaghetti with roasted tomatoes and basil',
    { scene: ['dishes', 'tomato_noodles', ...size, 'strapi-blog/we-love-pizza.jpg'] },
  ],
]

export default {
  files: [
    ...dishes.map(([shows, options], i) => ({ path: `${folder}/${i + 1}.jpg`, shows, size, ...options })),
    { path: `${folder}/bag_icon.svg`, shows: 'The bag, open', art: 'addToCartAnimation/bag_icon.svg' },
    { path: `${folder}/bag_icon_02.svg`, shows: 'The bag', art: 'addToCartAnimation/bag_icon_02.svg' },
  ],
}
