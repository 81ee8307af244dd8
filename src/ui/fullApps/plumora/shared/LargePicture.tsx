import { Picture } from './pictures'

interface LargePictureProps {
  name: string
  /** The picture's own shape. */
  class?: string
}

/** A picture as large as its box. A wide screen shows it whole, and lets its ground go on at both sides. */
export function LargePicture({ name, class: className = 'min-[600px]:aspect-9/11' }: LargePictureProps) {
  return (
    <span dir="ltr" class="relative flex size-full justify-center overflow-hidden">
      <Ground name={name} class="-left-60" pictureClass={`origin-left ${className}`} />
      <Ground name={name} class="-right-60 justify-end" pictureClass={`origin-right ${className}`} />
      <Picture name={name} class={`size-full object-top min-[600px]:w-auto ${className}`} />
    </span>
  )
}

/** The pixels at a picture's side, drawn out; the very last ones, which may be half white, stay outside. */
const Ground = ({ name, ...props }: { name: string; class: string; pictureClass: string }) => (
  <span
    class={`absolute inset-y-0 hidden w-[calc(50%+60px)] overflow-hidden min-[600px]:flex ${props.class}`}
  >
    <Picture name={name} class={`h-full shrink-0 scale-x-[60] object-top ${props.pictureClass}`} />
  </span>
)
