import { RemotePicture } from '@/toolkit/pictures/RemotePicture'
import { blurHashes } from '../blurHashes'

const fileOf = (name: string) => `newsapp/${name}.webp`

/** For `data-ahead`: the pictures that the next page opens with. */
export const ahead = (names: readonly string[]) => names.map(fileOf).join(' ')

/** A remote picture of the app by its name, blurred until it has come. */
export function NewsPicture({ name, class: className }: { name: string; class: string }) {
  const file = fileOf(name)
  return <RemotePicture file={file} blurHash={blurHashes[file]} class={`object-cover ${className}`} />
}
