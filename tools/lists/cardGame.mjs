// The playing cards of the card game: the fronts of 15 values in 5 suits, and the back that all cards share.
import { back, faceOf, suits, values } from './cardGame/faces.mjs'

const folder = 'assets/images/games/card'

export default {
  files: [
    { path: `${folder}/back.svg`, svg: back() },
    ...Object.keys(suits).flatMap((suit) =>
      values.map((value) => ({ path: `${folder}/${suit}-${value}.svg`, svg: faceOf(suit, value) })),
    ),
  ],
}
