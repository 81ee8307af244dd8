export interface Country {
  name: string
  /** File name of the flag's picture in `avatar/`. */
  flag: string
}

export const countries: readonly [Country, ...Country[]] = [
  { name: 'India', flag: 'in.svg' },
  { name: 'Afghanistan', flag: 'af.svg' },
  { name: 'Albania', flag: 'al.svg' },
  { name: 'Algeria', flag: 'dz.svg' },
  { name: 'Angola', flag: 'ao.svg' },
]
