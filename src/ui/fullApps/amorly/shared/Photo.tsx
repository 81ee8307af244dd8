import { Picture } from './pictures'

interface PhotoProps {
  name: string
  alt?: string
  class?: string
}

/** A remote picture that fills its box. It is cropped mostly at the bottom, so that the face stays in view. */
export function Photo({ name, alt, class: className = 'size-full' }: PhotoProps) {
  return <Picture name={name} alt={alt} class={`object-[50%_20%] ${className}`} />
}

/** A person's picture in a circle. */
export function Avatar({ name, class: className = 'size-50' }: Omit<PhotoProps, 'alt'>) {
  return <Photo name={name} class={`shrink-0 rounded-full ${className}`} />
}
