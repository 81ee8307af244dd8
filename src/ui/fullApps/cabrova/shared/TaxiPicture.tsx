import { RemotePicture } from '@/toolkit/pictures/RemotePicture'
import { blurHashes } from '../blurHashes'

interface TaxiPictureProps {
  name: string
  alt?: string
  /** Size and fit. */
  class?: string
  errorClass?: string
}

const file = (name: string) => `cabrova/${name}.webp`

/** For `data-ahead`, on what opens a page: the pictures that the page begins with. */
export const ahead = (...names: readonly string[]) => names.map(file).join(' ')

/** One of the taxi's remote pictures, blurred while it loads. */
export const TaxiPicture = ({ name, errorClass = 'text-on-primary', ...props }: TaxiPictureProps) => (
  <RemotePicture file={file(name)} blurHash={blurHashes[file(name)]} errorClass={errorClass} {...props} />
)
