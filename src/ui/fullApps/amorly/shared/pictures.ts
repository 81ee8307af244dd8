import { blurHashes } from '../blurHashes'

/** A remote picture, and the blur that stands in for it while it loads. */
export interface Picture {
  url: string
  blurhash?: string
}

const picture = (url: string): Picture => ({ url, blurhash: blurHashes[url] })
export const portrait = (letter: string) => picture(`amorly/profile_${letter}.jpg`)
export const image = (letter: string) => picture(`amorly/image_${letter}.jpg`)

/** Of whoever uses the app. */
export const userPicture = picture('amorly/user.jpg')

/** Twelve moments, the same for everyone. */
export const galleryList: readonly Picture[] = [...'abcdefghijkl'].map(image)
