import { RemotePicture } from '@/toolkit/pictures/RemotePicture'
import { blurHashes } from '../blurHashes'

interface MoviePictureProps {
  file: string
  alt?: string
  class: string
}

/** Covers its box; blurred while it loads. */
export const MoviePicture = ({ file, alt, class: className }: MoviePictureProps) => (
  <RemotePicture file={file} blurHash={blurHashes[file]} alt={alt} class={`object-cover ${className}`} />
)
