// The food in the recipe animation, on coloured paper: bright photographs, and renders with matching light.

const folder = 'assets/images/animatedScreens/recipeAnimation'
const size = [660, 732]

const dishes = [
  [
    'Noodles that rise from a red pot',
    { from: 'sneat-elements/7.jpg', finer: true, crop: [0.06, 0.05, 0.857, 0.95] },
  ],
  ['A chocolate brownie with ice cream', { scene: ['dishes', 'brownie', ...size] }],
  ['A pot of rice in three colours with chicken', { scene: ['dishes', 'biryani', ...size] }],
  ['An orange drink with ice, basil and its seeds', { scene: ['dishes', 'orange', ...size] }],
  ['A mojito with lime, mint and ice', { scene: ['dishes', 'mojito', ...size] }],
  ['Three waffles with butter, syrup and berries', { scene: ['dishes', 'waffles', ...size] }],
]

export default {
  files: [
    ...dishes.map(([shows, options], i) => ({
      path: `${folder}/recipe-${i + 1}.jpg`,
      shows,
      size,
      ...options,
    })),
    ...['favorite', 'view', 'fav', 'playbutton'].map((icon) => ({
      path: `${folder}/${icon}.svg`,
      art: `recipeAnimation/${icon}.svg`,
    })),
  ],
}
