import { RemotePicture } from '@/toolkit/pictures/RemotePicture'

/** A person's picture, stretched to its box: one of the drawn ones, a remote one, or the sign for nobody. */
export function ImageWidget({ image, class: className = '' }: { image: string; class?: string }) {
  const file = image.trim() || 'assets/images/fullApps/vaultiq/avatar/defaultprofile.svg'
  if (file.endsWith('.svg')) return <img src={file} alt="" class={`object-fill ${className}`} />
  return (
    <span class={`grid overflow-hidden *:[grid-area:1/1] ${className}`}>
      <img src="assets/images/fullApps/vaultiq/defaultprofile.png" alt="" class="size-full" />
      <RemotePicture file={file} class="size-full object-fill" errorClass="hidden" />
    </span>
  )
}
