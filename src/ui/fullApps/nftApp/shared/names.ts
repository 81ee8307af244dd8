export const collectionTitle = 'Lumen Forms'
export const itemTitle = 'Aurora Brilliant #2305'
export const person = 'Mira Solen'

export interface Seller {
  handle: string
  avatar: string
  /** Degrees by which its colours are turned: three pictures make seven faces. */
  hue?: number
}

/** In their order. */
export const sellers: readonly Seller[] = [
  { handle: '@mirasolen', avatar: 'nftgirl.jpg' },
  { handle: '@junovale', avatar: 'nftgirl1.jpg' },
  { handle: '@tinwhistle', avatar: 'profile.jpg' },
  { handle: '@mossandstar', avatar: 'nftgirl.jpg', hue: 120 },
  { handle: '@paperlynx', avatar: 'nftgirl1.jpg', hue: 120 },
  { handle: '@rustynoon', avatar: 'profile.jpg', hue: 120 },
  { handle: '@velvetowl', avatar: 'nftgirl.jpg', hue: 240 },
]
