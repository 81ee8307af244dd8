import { RemotePicture } from '@/toolkit/pictures/RemotePicture'
import { blurHashes } from '../blurHashes'

/** A remote picture, and the blur that stands in for it while it loads. */
export interface Photo {
  imgurl: string
  hash?: string
}

/** `photo('shop_4')` */
export function photo(name: string): Photo {
  const imgurl = `lustrelle/${name}.webp`
  return { imgurl, hash: blurHashes[imgurl] }
}

interface PhotoProps {
  of: Photo
  alt?: string
  class?: string
}

/** Fills its box. */
export const Picture = ({ of, alt, class: className = 'size-full' }: PhotoProps) => (
  <RemotePicture file={of.imgurl} blurHash={of.hash} alt={alt} class={`object-cover ${className}`} />
)

/** A round picture on a raised disc. */
export const Portrait = ({ of, alt, class: className = 'size-50 p-2' }: PhotoProps) => (
  <div class={`box-content shrink-0 bg-background outer-circular-decoration ${className}`}>
    <Picture of={of} alt={alt} class="size-full rounded-full" />
  </div>
)
