interface Refer {
  name: string
  email: string
  /** What the user has earned from the friend's trades, in naira. */
  amount: number
}

export const referals: readonly Refer[] = [
  { name: 'Lina', email: 'li****@example.com', amount: 125 },
  { name: 'Oskar', email: 'os******@example.com', amount: 0 },
]
