import { blurHashes } from '../blurHashes'

export interface GroceryImage {
  /** Its file below the address of the remote pictures. */
  img: string
  blurUrl?: string
}

export const picture = (name: string): GroceryImage => {
  const img = `basketta/${name}.webp`
  return { img, blurUrl: blurHashes[img] }
}
