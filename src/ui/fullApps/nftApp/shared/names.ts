export const collectionTitle = 'Lumen Forms'
export const itemTitle = 'Aurora Brilliant #2305'
export const person = 'Mira Solen'

export interface Seller {
  handle: string
  avatar: string
  /** Hue rotation of the avatar in degrees, which turns three pictures into seven different faces. */
  hue?: number
}

/** Sorted by rank. */
export const sellers: readonly Seller[] = [
  { handle: '@mirasolen', avatar: 'nftgirl.jpg' },
  { handle: '@junovale', avatar: 'nftgirl1.jpg' },
  { handle: '@tinwhistle', avatar: 'profile.jpg' },
  { handle: '@mossandstar', avatar: 'nftgirl.jpg', hue: 120 },
  { handle: '@paperlynx', avatar: 'nftgirl1.jpg', hue: 120 },
  { handle: '@rustynoon', avatar: 'profile.jpg', hue: 120 },
  { handle: '@velvetowl', avatar: 'nftgirl.jpg', hue: 240 },
]
