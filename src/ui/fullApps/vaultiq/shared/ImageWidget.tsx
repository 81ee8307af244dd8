import { RemotePicture } from '@/toolkit/pictures/RemotePicture'

/** A user's picture, stretched to fill its box: an SVG avatar, a photo, or a default icon if `image` is empty. */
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
