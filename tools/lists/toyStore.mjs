import { animation, ellipse, falling, fill, group, keys, line, rectangle, stroke } from '../lib/lottie.mjs'

// Toys in one style, each on paper of a different colour, in the same order as in the shop's first category.
const toys = [
  'bird',
  'rabbit',
  'bear',
  'angel',
  'party',
  'unicorn',
  'rings',
  'jigsaw',
  'fox',
  'monster',
  'chick',
  'dino',
  'monster-green',
  'robot',
  'robot-red',
  'astronaut',
  'penguin',
  'cat',
  'panda',
]

const INK = '#1A3365'

/**
 * An animation in which a toy drops into the cart, which is squashed and rolls a little. The toy sticks out of the cart
 * until the next one drops.
 */
function cart() {
  const squeeze = {
    anchor: [50, 84],
    at: keys([
      [0, [50, 84]],
      [26, [50, 84]],
      [38, [57, 84]],
      [58, [50, 84]],
    ]),
    scale: keys([
      [19, [100, 100]],
      [24, [108, 86]],
      [31, [96, 106]],
      [38, [100, 100]],
    ]),
  }
  const wheel = (x) =>
    group([group([rectangle(2.5, 6, 1), fill('#FFFFFF')]), group([ellipse(13), fill(INK)])], {
      at: [x, 84],
      turn: keys([
        [26, [0]],
        [38, [130]],
        [58, [0]],
      ]),
    })
  const basket = [
    line([
      [10, 24],
      [21, 24],
      [32, 68],
      [76, 68],
    ]),
    line([
      [25, 38],
      [87, 38],
      [78, 60],
      [31, 60],
    ]),
    stroke(INK, 7),
  ]
  const inside = [
    line(
      [
        [25, 38],
        [87, 38],
        [78, 60],
        [31, 60],
      ],
      { closed: true },
    ),
    fill('#DCE6FA'),
  ]
  const toy = (color, at) => ({ at: [0, 0], shapes: [group([ellipse(21), fill(color)], { at })] })
  return animation({
    size: [100, 100],
    frames: 60,
    fps: 60,
    layers: [
      { at: [0, 0], shapes: [group([group(basket), group(inside), wheel(39), wheel(70)], squeeze)] },
      toy(
        '#FF5C7A',
        keys([
          [2, [56, -16], falling],
          [20, [56, 46]],
          [26, [56, 32]],
          [38, [61, 38]],
          [58, [56, 36]],
        ]),
      ),
      // The previous toy sinks into the cart to make space.
      toy(
        '#FF5C7A',
        keys([
          [0, [56, 36]],
          [12, [56, 48]],
        ]),
      ),
    ],
  })
}

export default {
  blurHashes: 'src/ui/animatedScreens/toyStoreAnimation/blurHashes.ts',
  files: [
    { path: 'assets/images/animatedScreens/toyStoreAnimation/cart.json', lottie: cart() },
    ...toys.map((toy) => ({
      path: `remote/toyStoreAnimation/${toy}.webp`,
      scene: ['toys', toy],
      size: [800, 800],
    })),
  ],
}
