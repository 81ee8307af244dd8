import { RemotePicture } from '@/toolkit/pictures/RemotePicture'
import type { Picture } from './pictures'

/** A remote picture that fills its box; what has to go is cut from the lower end, not from the face. */
export const Photo = ({
  of: { url, blurhash },
  alt,
  class: className = 'size-full',
}: {
  of: Picture
  alt?: string
  class?: string
}) => (
  <RemotePicture
    file={url}
    blurHash={blurhash}
    alt={alt}
    class={`object-cover object-[50%_20%] ${className}`}
  />
)

/** A face in a circle. */
export const Avatar = ({ of, class: className = 'size-50' }: { of: Picture; class?: string }) => (
  <Photo of={of} class={`shrink-0 rounded-full ${className}`} />
)
