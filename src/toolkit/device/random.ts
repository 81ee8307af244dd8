/** A whole number from 0 up to, not including, `end`. Tests hand games a source of their own. */
export type RandomSource = (end: number) => number

/** The device's secure source, without the bias of a plain remainder. */
export const secureRandom: RandomSource = (end) => {
  const draw = new Uint32Array(1)
  const fair = 2 ** 32 - (2 ** 32 % end)
  do crypto.getRandomValues(draw)
  while ((draw[0] ?? 0) >= fair)
  return (draw[0] ?? 0) % end
}

/** A new list in random order. */
export function shuffled<Item>(items: readonly Item[], random: RandomSource = secureRandom) {
  const order = [...items]
  for (let last = order.length - 1; last > 0; last--) {
    const other = random(last + 1)
    const moved = order[last] as Item
    order[last] = order[other] as Item
    order[other] = moved
  }
  return order
}
