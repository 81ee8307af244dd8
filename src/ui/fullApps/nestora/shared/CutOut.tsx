import { RemotePicture } from '@/toolkit/pictures/RemotePicture'

/** A picture without a background, scaled to fit its box. No blurred placeholder, as that would fill the whole box. */
export function CutOut({ name, class: className }: { name: string; class: string }) {
  return (
    <RemotePicture
      file={`nestora/${name}.webp`}
      class={`object-contain ${className}`}
      errorClass="text-primary"
    />
  )
}
