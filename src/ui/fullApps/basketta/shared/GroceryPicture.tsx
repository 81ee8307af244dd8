import { RemotePicture } from '@/toolkit/pictures/RemotePicture'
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

/** Stands whole in a wide box. Its plain ground goes on at both sides: the outermost pixels, drawn out. */
export const WholePicture = ({ image }: GroceryPictureProps) => (
  <span dir="ltr" class="relative flex size-full justify-center">
    <span class="absolute inset-y-0 left-0 w-1/2 overflow-hidden">
      <GroceryPicture image={image} class="aspect-square h-full origin-left scale-x-[60]" />
    </span>
    <span class="absolute inset-y-0 right-0 flex w-1/2 justify-end overflow-hidden">
      <GroceryPicture image={image} class="aspect-square h-full shrink-0 origin-right scale-x-[60]" />
    </span>
    <GroceryPicture image={image} class="aspect-square h-full" />
  </span>
)
