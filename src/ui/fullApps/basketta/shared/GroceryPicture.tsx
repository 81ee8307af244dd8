import { BlurHash, RemotePicture } from '@/toolkit/pictures/RemotePicture'
import type { GroceryImage } from './pictures'

interface GroceryPictureProps {
  image: GroceryImage
  alt?: string
  /** Its size, corners and the part that is kept where it is cut. */
  class?: string
}

/** One of the shop's remote pictures, blurred while it loads; it fills its box. */
export const GroceryPicture = ({ image, alt, class: className = '' }: GroceryPictureProps) => (
  <RemotePicture file={image.img} blurHash={image.blurUrl} alt={alt} class={`object-cover ${className}`} />
)

/** Stands whole in a wide box, before its own blurred colours. */
export const WholePicture = ({ image }: GroceryPictureProps) => (
  <span class="relative block size-full">
    {image.blurUrl && <BlurHash hash={image.blurUrl} />}
    <GroceryPicture image={image} class="size-full landscape:object-contain min-[600px]:object-contain" />
  </span>
)
