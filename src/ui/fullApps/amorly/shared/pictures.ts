import { picturesOf } from '@/toolkit/pictures/picturesOf'
import { blurHashes } from '../blurHashes'

export const { Picture } = picturesOf('amorly', blurHashes, { ending: 'jpg' })

/** Twelve moments, the same for everyone. */
export const galleryList: readonly string[] = [...'abcdefghijkl'].map((letter) => `image_${letter}`)
