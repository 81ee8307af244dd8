import { picturesOf } from '@/toolkit/pictures/picturesOf'
import { blurHashes } from '../blurHashes'

export const { Picture } = picturesOf('amorly', blurHashes, { ending: 'jpg' })

/** The twelve pictures in the gallery, which are the same for every person. */
export const galleryList: readonly string[] = [...'abcdefghijkl'].map((letter) => `image_${letter}`)
