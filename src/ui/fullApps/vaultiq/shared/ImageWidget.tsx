import { RemotePicture } from '@/toolkit/pictures/RemotePicture'

/** A person's picture: a drawn one, a photo of the user's own, a remote one, or the sign for nobody. */
export function ImageWidget({ image, class: className = '' }: { image: string; class?: string }) {
  const file = image.trim() || 'assets/images/fullApps/vaultiq/avatar/defaultprofile.svg'
  if (file.endsWith('.svg') || file.startsWith('blob:'))
    return <img src={file} alt="" class={`object-cover ${className}`} />
  return (
    <span class={`grid overflow-hidden *:[grid-area:1/1] ${className}`}>
      <img src="assets/images/fullApps/vaultiq/defaultprofile.png" alt="" class="size-full" />
      <RemotePicture file={file} class="size-full object-fill" errorClass="hidden" />
    </span>
  )
}
