/** Returns a random integer from 0 up to, but not including, `end`. Tests pass a predictable source to the games. */
export type RandomSource = (end: number) => number

/** Uses the browser's cryptographic random numbers, without modulo bias. */
export const secureRandom: RandomSource = (end) => {
  const draw = new Uint32Array(1)
  const limit = 2 ** 32 - (2 ** 32 % end)
  do crypto.getRandomValues(draw)
  while ((draw[0] ?? 0) >= limit)
  return (draw[0] ?? 0) % end
}

/** Returns a copy of the list in random order. */
export function shuffled<Item>(items: readonly Item[], random: RandomSource = secureRandom) {
  const order = [...items]
  for (let last = order.length - 1; last > 0; last--) {
    const randomIndex = random(last + 1)
    const moved = order[last] as Item
    order[last] = order[randomIndex] as Item
    order[randomIndex] = moved
  }
  return order
}
