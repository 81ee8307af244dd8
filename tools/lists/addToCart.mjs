const folder = 'assets/images/animatedScreens/addToCartAnimation'

export default {
  files: [
    { path: `${folder}/bag_icon.svg`, shows: 'The bag, open', art: 'addToCartAnimation/bag_icon.svg' },
    { path: `${folder}/bag_icon_02.svg`, shows: 'The bag', art: 'addToCartAnimation/bag_icon_02.svg' },
  ],
}
