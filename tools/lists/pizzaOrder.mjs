const folder = 'assets/images/animatedScreens/pizzOrderAnimation/images'

export default {
  files: [{ path: `${folder}/star.svg`, art: 'pizzOrderAnimation/star.svg' }],
}
