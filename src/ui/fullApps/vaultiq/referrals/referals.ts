interface Refer {
  name: string
  email: string
  /** What the friend's trades have brought in, in naira. */
  amount: number
}

export const referals: readonly Refer[] = [
  { name: 'Lina', email: 'li****@example.com', amount: 125 },
  { name: 'Oskar', email: 'os******@example.com', amount: 0 },
]
