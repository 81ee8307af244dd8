import { RemotePicture } from '@/toolkit/pictures/RemotePicture'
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

interface LargePictureProps {
  image: GalleryImage
  /** The picture's own shape. */
  class?: string
}

/** A picture as large as its box. A wide screen shows it whole; its sides fade into a studio's backdrop. */
export const LargePicture = ({ image, class: className = 'min-[600px]:aspect-9/11' }: LargePictureProps) => (
  <span class="flex size-full justify-center bg-linear-to-b from-[#f0ece8] to-[#dfdad5]">
    <ShopPicture
      image={image}
      class={`size-full object-top min-[600px]:w-auto min-[600px]:mask-x-from-90% ${className}`}
    />
  </span>
)

/** For `data-ahead`, on what opens a page: the pictures that the page begins with. */
export const ahead = (images: readonly GalleryImage[]) => images.map(({ img }) => img).join(' ')
