import { RemotePicture } from '@/toolkit/pictures/RemotePicture'
import { blurHashes } from '../blurHashes'

/** A remote picture, and the blur that stands in for it while it loads. */
export interface Picture {
  url: string
  blurhash?: string
}

/** `picture('image_1')` */
export function picture(name: string): Picture {
  const url = `lexora/${name}.webp`
  return { url, blurhash: blurHashes[url] }
}

/** For `data-ahead`, on what opens a page: the pictures that the page begins with. */
export const ahead = (pictures: readonly Picture[]) => pictures.map(({ url }) => url).join(' ')

/** Fills its box. */
export const DisplayCourseImage = ({
  of,
  class: className = 'size-full',
}: {
  of: Picture
  class?: string
}) => <RemotePicture file={of.url} blurHash={of.blurhash} class={`object-cover ${className}`} />

export const student = picture('user')
