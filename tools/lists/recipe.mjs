const folder = 'assets/images/animatedScreens/recipeAnimation'

export default {
  files: [
    ...['favorite', 'view', 'fav', 'playbutton'].map((sign) => ({
      path: `${folder}/${sign}.svg`,
      art: `recipeAnimation/${sign}.svg`,
    })),
  ],
}
