import { RemotePicture } from '@/toolkit/pictures/RemotePicture'
import type { GalleryImage } from './products/products'

interface ShopPictureProps {
  image: GalleryImage
  alt?: string
  class?: string
}

/** One of the shop's remote pictures, blurred while it loads; it fills its box. */
export function ShopPicture({ image, alt, class: className = '' }: ShopPictureProps) {
  return (
    <RemotePicture file={image.img} blurHash={image.blurUrl} alt={alt} class={`object-cover ${className}`} />
  )
}
