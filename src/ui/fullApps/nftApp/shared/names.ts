export const collectionTitle = 'Lumen Forms'
export const itemTitle = 'Aurora Brilliant #2305'
export const sellerHandle = '@mirasolen'
export const person = 'Mira Solen'

/** The sellers in their order. */
export const sellerAvatars = [
  'nftgirl.jpg',
  'nftgirl1.jpg',
  'profile.jpg',
  'nftgirl.jpg',
  'nftgirl1.jpg',
  'profile.jpg',
  'nftgirl.jpg',
]
