import { RemotePicture } from '@/toolkit/pictures/RemotePicture'
import type { ShopImage } from '../products/products'

/** For `data-ahead`, on what opens a page: the pictures that the page begins with. */
export const ahead = (images: readonly ShopImage[]) => images.map(({ imageUrl }) => imageUrl).join(' ')

interface ShopPictureProps {
  image: ShopImage
  alt?: string
  class?: string
}

/** One of the shop's remote pictures, blurred while it loads; it fills its box. */
export const ShopPicture = ({ image, alt, class: className = '' }: ShopPictureProps) => (
  <RemotePicture file={image.imageUrl} blurHash={image.hash} alt={alt} class={`object-cover ${className}`} />
)
