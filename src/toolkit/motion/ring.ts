/** Where one stands who goes round and round: in a ring of 4, both -1 and 7 are 3. */
export const inRing = (place: number, count: number) => ((place % count) + count) % count
