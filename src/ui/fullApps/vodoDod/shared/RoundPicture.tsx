import { getImagePath } from './getImagePath'

interface RoundPictureProps {
  name: string
  alt?: string
  /** Classes for the size of the area. The picture is the largest circle that fits into it. */
  class: string
  /** Classes of the circle: its border, and padding if the picture is an icon on a coloured background. */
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
