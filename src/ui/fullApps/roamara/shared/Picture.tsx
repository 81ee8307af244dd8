import { RemotePicture } from '@/toolkit/pictures/RemotePicture'
import { blurHashes } from '../blurHashes'

/** A remote picture, and what its colours are while it loads. */
export interface Photo {
  url: string
  blurhash?: string
}

/** `photo('slide_image_a')` */
export function photo(name: string): Photo {
  const url = `roamara/${name}.webp`
  return { url, blurhash: blurHashes[url] }
}

/** For `data-ahead`, on what opens a page: the pictures that the page begins with. */
export const ahead = (pictures: readonly Photo[]) => pictures.map(({ url }) => url).join(' ')

interface PictureProps {
  of: Photo
  alt?: string
  class?: string
}

/** Covers its box. */
export const Picture = ({ of, alt, class: className = 'size-full' }: PictureProps) => (
  <RemotePicture
    file={of.url}
    blurHash={of.blurhash}
    alt={alt}
    class={`object-cover ${className}`}
    errorClass="text-on-background"
  />
)

/** One as large as the page, behind all else. */
export const Backdrop = (picture: PictureProps) => (
  <div class="absolute inset-0">
    <Picture {...picture} />
  </div>
)
