const folder = 'assets/images/animatedScreens/addToCartAnimation'
const size = [680, 760]

const dishes = {
  1: ['Noodles in tomato sauce', 'tomato_noodles'],
  2: ['A stew with beans, corn and chillies', 'chilli_bowl'],
  3: ['Noodles with egg and chillies', 'spicy_noodles'],
  4: ['Toast with butter and honey', 'butter_bread'],
  5: ['Noodles with tomatoes and peppers', 'vegetable_noodles'],
}

export default {
  files: [
    ...Object.entries(dishes).map(([name, [shows, dish]]) => ({
      path: `${folder}/${name}.jpg`,
      shows,
      scene: ['dishes', dish, ...size],
      size,
    })),
    { path: `${folder}/bag_icon.svg`, shows: 'The bag, open', art: 'addToCartAnimation/bag_icon.svg' },
    { path: `${folder}/bag_icon_02.svg`, shows: 'The bag', art: 'addToCartAnimation/bag_icon_02.svg' },
  ],
}
