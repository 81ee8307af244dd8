import { Picture } from './pictures'

interface LargePictureProps {
  name: string
  /** The picture's own shape. */
  class?: string
}

/** A picture as large as its box. A wide screen shows it whole; its sides fade into a studio's backdrop. */
export const LargePicture = ({ name, class: className = 'min-[600px]:aspect-9/11' }: LargePictureProps) => (
  <span class="flex size-full justify-center bg-linear-to-b from-[#f0ece8] to-[#dfdad5]">
    <Picture
      name={name}
      class={`size-full object-top min-[600px]:w-auto min-[600px]:mask-x-from-90% ${className}`}
    />
  </span>
)
