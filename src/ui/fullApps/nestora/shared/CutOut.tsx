import { RemotePicture } from '@/toolkit/pictures/RemotePicture'

/** An object without its ground, whole in its box. Nothing stands for it while it loads: a blur would fill the box. */
export function CutOut({ name, class: className }: { name: string; class: string }) {
  return (
    <RemotePicture
      file={`nestora/${name}.webp`}
      class={`object-contain ${className}`}
      errorClass="text-primary"
    />
  )
}
