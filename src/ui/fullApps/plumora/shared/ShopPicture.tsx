import { BlurHash, RemotePicture } from '@/toolkit/pictures/RemotePicture'
import type { GalleryImage } from '../products/products'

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

/** One of a product's pictures as large as its box. A wide screen shows it whole, before its own blurred colours. */
export const LargePicture = ({ image }: ShopPictureProps) => (
  <span class="relative block size-full">
    {image.blurUrl && <BlurHash hash={image.blurUrl} />}
    <ShopPicture image={image} class="size-full object-top landscape:object-contain" />
  </span>
)
