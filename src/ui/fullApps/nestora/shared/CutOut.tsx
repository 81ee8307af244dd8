import { RemotePicture } from '@/toolkit/pictures/RemotePicture'

/**
 * A picture without a background, scaled to fit its box. Has no blurred placeholder, which would fill the whole box.
 */
export function CutOut({ name, class: className }: { name: string; class: string }) {
  return (
    <RemotePicture
      file={`nestora/${name}.webp`}
      class={`object-contain ${className}`}
      errorClass="text-primary"
    />
  )
}
