import { getImagePath } from './getImagePath'

interface RoundPictureProps {
  name: string
  alt?: string
  /** Its place; the picture is the largest circle in it. */
  class: string
  /** The circle's outline, and its padding where a whole drawing lies on a colour. */
  ringClass: string
  color?: string
}

export function RoundPicture({ name, alt = '', class: className, ringClass, color }: RoundPictureProps) {
  return (
    <span class={`@container-size flex shrink-0 items-center justify-center ${className}`}>
      <span
        class={`size-[min(100cqw,100cqh)] overflow-hidden rounded-full ${ringClass}`}
        style={color && `background:${color}`}
      >
        <img src={getImagePath(name)} alt={alt} class="size-full object-cover" />
      </span>
    </span>
  )
}
