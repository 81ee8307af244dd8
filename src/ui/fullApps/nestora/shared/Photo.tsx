import { RemotePicture } from '@/toolkit/pictures/RemotePicture'
import { blurHashes } from '../blurHashes'

interface PhotoProps {
  /** Its name among the app's remote pictures. */
  image: string
  alt?: string
  class?: string
}

/** A remote picture that fills its box, blurred while it loads. */
export function Photo({ image, alt, class: className = '' }: PhotoProps) {
  const file = `nestora/${image}.webp`
  return (
    <RemotePicture
      file={file}
      blurHash={blurHashes[file]}
      alt={alt}
      class={`object-cover ${className}`}
      errorClass="text-primary"
    />
  )
}

/** An object without its ground, whole in its box. Nothing stands for it while it loads: a blur would fill the box. */
export const CutOut = ({ image, class: className = '' }: Omit<PhotoProps, 'alt'>) => (
  <RemotePicture
    file={`nestora/${image}.webp`}
    class={`object-contain ${className}`}
    errorClass="text-primary"
  />
)
