import { RemotePicture } from '@/toolkit/pictures/RemotePicture'
import { blurHashes } from '../blurHashes'

/** A remote picture of the app by its name, blurred until it has come. */
export function NewsPicture({ name, class: className }: { name: string; class: string }) {
  const file = `newsapp/${name}.webp`
  return <RemotePicture file={file} blurHash={blurHashes[file]} class={`object-cover ${className}`} />
}
