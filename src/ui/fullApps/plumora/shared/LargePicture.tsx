import { Picture } from './pictures'

interface LargePictureProps {
  name: string
  /** Classes of the picture, which set its aspect ratio on wide screens. */
  class?: string
}

/**
 * A picture that fills its box. On wide screens, the whole picture is shown, and its background is extended on both
 * sides.
 */
export function LargePicture({ name, class: className = 'min-[600px]:aspect-9/11' }: LargePictureProps) {
  return (
    <span dir="ltr" class="relative flex size-full justify-center overflow-hidden">
      <StretchedEdge name={name} class="-left-60" pictureClass={`origin-left ${className}`} />
      <StretchedEdge name={name} class="-right-60 justify-end" pictureClass={`origin-right ${className}`} />
      <Picture name={name} class={`size-full object-top min-[600px]:w-auto ${className}`} />
    </span>
  )
}

/**
 * Extends the picture's background to one side by stretching the pixels at the picture's edge. The outermost pixels are
 * cut off, because they may be partly white.
 */
const StretchedEdge = ({ name, ...props }: { name: string; class: string; pictureClass: string }) => (
  <span
    class={`absolute inset-y-0 hidden w-[calc(50%+60px)] overflow-hidden min-[600px]:flex ${props.class}`}
  >
    <Picture name={name} class={`h-full shrink-0 scale-x-[60] object-top ${props.pictureClass}`} />
  </span>
)
