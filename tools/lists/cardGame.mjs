// The card game's faces, 15 values in 5 suits, and their common back.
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
