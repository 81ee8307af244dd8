/** Wraps an index around the ends of a list: with 4 items, both -1 and 7 become 3. */
export const wrap = (index: number, count: number) => ((index % count) + count) % count

/** Returns the shorter distance around the ends of a list: with 4 items, -3 becomes 1. */
export const shortestDistance = (distance: number, count: number) =>
  distance - Math.round(distance / count) * count
