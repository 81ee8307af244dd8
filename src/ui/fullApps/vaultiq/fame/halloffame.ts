export interface Fame {
  name: string
  image: string
  /** In naira. */
  total: string
  followers: string
}

const avatar = (file: string) => `assets/images/fullApps/vaultiq/avatar/${file}`

/** The users by rank, starting with the first. Their totals don't match this order. */
export const famelist: readonly Fame[] = [
  { image: avatar('avatar-9.svg'), name: 'Amara Lindqvist', total: '22629.00', followers: '3' },
  { image: avatar('avatar-1.svg'), name: 'Ines Okafor', total: '150262.00', followers: '0' },
  { image: avatar('avatar-4.svg'), name: 'Tobi Marlow', total: '172624.00', followers: '0' },
  { image: avatar('avatar-3.svg'), name: 'Wren Castell', total: '2468.00', followers: '0' },
  { image: avatar('avatar-5.svg'), name: 'Jaspreet Vale', total: '6650.00', followers: '0' },
]

/** Returns the rank with two digits, such as "04". */
export const rankLabel = (rank: number) => String(rank).padStart(2, '0')
