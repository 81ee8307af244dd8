import { RemotePicture } from '@/toolkit/pictures/RemotePicture'

/** A person's picture, stretched to its box: one of the drawn ones, a remote one, or the sign for nobody. */
export function ImageWidget({ image, class: className = '' }: { image: string; class?: string }) {
  const file = image.trim() || 'assets/images/fullApps/vaultiq/avatar/defaultprofile.svg'
  return file.endsWith('.svg') ? (
    <img src={file} alt="" class={`object-fill ${className}`} />
  ) : (
    <RemotePicture
      file={file}
      class={`bg-[url(/assets/images/fullApps/vaultiq/defaultprofile.png)] bg-cover object-fill ${className}`}
      errorClass="hidden"
    />
  )
}
