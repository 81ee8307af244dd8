import { RemotePicture } from '@/toolkit/pictures/RemotePicture'
import { blurHashes } from '../blurHashes'

interface TaxiPictureProps {
  name: string
  alt?: string
  /** Size and fit. */
  class?: string
  errorClass?: string
}

/** One of the taxi's remote pictures, blurred while it loads. */
export const TaxiPicture = ({ name, errorClass = 'text-on-primary', ...props }: TaxiPictureProps) => (
  <RemotePicture
    file={`cabrova/${name}.webp`}
    blurHash={blurHashes[`cabrova/${name}.webp`]}
    errorClass={errorClass}
    {...props}
  />
)
