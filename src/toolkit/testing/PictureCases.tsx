import { Lottie } from '@/toolkit/pictures/Lottie'
import { RemotePicture } from '@/toolkit/pictures/RemotePicture'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import { anotherPicture, anyLottie, anyPicture } from './anyFiles'
import { Cases } from './Cases'

const BLUR_HASH = 'LEHV6nWB2yk8pyo0adR*.7kCMdnj'

export function PictureCases() {
  return (
    <Cases>
      <RemotePicture
        file={anyPicture}
        blurHash={BLUR_HASH}
        alt="Sample"
        class="h-160 w-240 rounded-8 object-cover"
      />
      <RemotePicture file="toolkit/missing.webp" blurHash={BLUR_HASH} class="h-160 w-240" />
      <div class="relative w-240">
        <RemotePicture file="toolkit/missing.webp" blurHash={BLUR_HASH} class="h-160 w-240" />
        <p class="absolute inset-x-0 top-70 text-center">The ground of a text</p>
      </div>
      <button type="button" class="ink rounded-8 bg-black/5 px-12 py-8" data-preload={anotherPicture}>
        Fetches ahead
      </button>
      <TintedIcon src="assets/images/home.svg" class="size-40 text-primary" />
      <Lottie src={anyLottie} class="size-80" label="Animation" />
    </Cases>
  )
}
