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

interface PicturesAheadProps {
  photos: readonly string[]
  /** Files of the app's own. */
  drawings?: readonly string[]
}

/** Loads, unseen, what the next page begins with, so that it slides in with its pictures in place. */
export const PicturesAhead = ({ photos, drawings = [] }: PicturesAheadProps) => (
  <div class="hidden">
    {photos.map((image) => (
      <Photo key={image} image={image} />
    ))}
    {drawings.map((file) => (
      <img key={file} src={`assets/images/fullApps/nestora/${file}`} alt="" />
    ))}
  </div>
)

/** An object without its ground, whole in its box. Nothing stands for it while it loads: a blur would fill the box. */
export const CutOut = ({ image, class: className = '' }: Omit<PhotoProps, 'alt'>) => (
  <RemotePicture
    file={`nestora/${image}.webp`}
    class={`object-contain ${className}`}
    errorClass="text-primary"
  />
)
