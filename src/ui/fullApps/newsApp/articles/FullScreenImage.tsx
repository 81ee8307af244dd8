import { BackButton } from '@/toolkit/controls/BackButton'
import { Zoom } from '@/toolkit/controls/Zoom'
import { Picture } from '../shared/pictures'

export function FullScreenImage({ imageUrl }: { imageUrl: string }) {
  return (
    <div class="relative size-full bg-black">
      <Zoom>
        <Picture name={imageUrl} class="aspect-3/2 max-h-full w-full max-w-[150dvh]" />
      </Zoom>
      <BackButton class="absolute! start-10 top-[calc(var(--top-inset)+10px)] text-white" />
    </div>
  )
}
