import { RemotePicture } from '@/toolkit/pictures/RemotePicture'
import { blurHashes } from '../blurHashes'

interface FoodPictureProps {
  /** The picture's name, without folder and ending. */
  name: string
  alt?: string
  class?: string
}

const pictureOf = (name: string) => `platewise/${name}.webp`

/** For `data-ahead`, on what opens a page: the pictures that the page begins with. */
export const ahead = (...names: readonly string[]) => names.map(pictureOf).join(' ')

/** One of the app's remote pictures, blurred while it loads; it fills its box. */
export function FoodPicture({ name, alt, class: className = '' }: FoodPictureProps) {
  const file = pictureOf(name)
  return (
    <RemotePicture file={file} blurHash={blurHashes[file]} alt={alt} class={`object-cover ${className}`} />
  )
}
