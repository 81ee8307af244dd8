const folder = 'assets/images/animatedScreens/recipeAnimation'
const size = [660, 732]

const dishes = {
  'recipe-1': ['Home-made noodles with beans', 'bean_noodles'],
  'recipe-2': ['Chocolate brownies with cream', 'brownie'],
  'recipe-3': ['Rice of three colours with chicken', 'biryani'],
  'recipe-4': ['Orange juice with basil seeds', 'orange_drink'],
}

export default {
  files: [
    ...Object.entries(dishes).map(([name, [shows, dish]]) => ({
      path: `${folder}/${name}.jpg`,
      shows,
      scene: ['dishes', dish, ...size],
      size,
    })),
    ...['favorite', 'view', 'fav', 'playbutton'].map((sign) => ({
      path: `${folder}/${sign}.svg`,
      art: `recipeAnimation/${sign}.svg`,
    })),
  ],
}
