import { RemotePicture } from '@/toolkit/pictures/RemotePicture'
import { blurHashes } from '../blurHashes'

export interface Picture {
  image: string
  hash?: string
}

export const picture = (name: string): Picture => {
  const image = `meditationApp/${name}.webp`
  return { image, hash: blurHashes[image] }
}

/** For `data-ahead`, on what opens a page: the pictures that the page begins with. */
export const ahead = (pictures: readonly Picture[]) => pictures.map(({ image }) => image).join(' ')

interface DemoPictureProps {
  of: Picture
  class?: string
}

/** One of the app's remote pictures, blurred while it loads; it fills its box. */
export const DemoPicture = ({ of, class: className = '' }: DemoPictureProps) => (
  <RemotePicture file={of.image} blurHash={of.hash} class={`object-cover ${className}`} />
)
