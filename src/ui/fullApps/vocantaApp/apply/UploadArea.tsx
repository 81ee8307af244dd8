import { useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { DashedBorder } from '@/toolkit/controls/dashes'
import { PercentRing } from '@/toolkit/controls/percent'
import { useAnimation } from '@/toolkit/motion/animation'
import CloseIcon from '~icons/ic/baseline-close'
import { getImagePath } from '../shared/RoundPicture'
import { user } from '../shared/user'

/** Simulates an upload. Each time it completes, the sample file appears or, if it is already there, disappears. */
export function UploadArea() {
  const isUploading = useSignal(false)
  const isUploaded = useSignal(false)
  const toggleUploading = () => {
    isUploading.value = !isUploading.value
  }
  return (
    <section class="relative flex h-[40dvh] min-h-300 sideways:min-h-230 flex-col items-center justify-between rounded-15 px-20 py-[5dvh]">
      <DashedBorder dashes="10 5" corner={15} class="text-primary" />
      <p class="text-16 text-secondary/60">
        Upload your CV or Resume and
        <br />
        use it when you apply for jobs
      </p>
      {isUploading.value ? (
        <UploadRing
          onEnd={() => {
            toggleUploading()
            isUploaded.value = !isUploaded.value
          }}
        />
      ) : (
        <div class="flex h-[max(9dvh,70px)] w-full items-center justify-center rounded-15 bg-on-primary">
          {isUploaded.value ? <SampleFile /> : <p class="text-16 text-primary/80">Upload a Doc/Docs/PDF</p>}
        </div>
      )}
      <button
        type="button"
        class="ink h-[max(8dvh,46px)] w-[calc(100%-80px)] shrink-0 rounded-15 bg-primary text-center text-18"
        onClick={toggleUploading}
      >
        Upload
      </button>
    </section>
  )
}

/** A circular progress indicator. It calls `onEnd` when it is full, unless it is unmounted before that. */
function UploadRing({ onEnd }: { onEnd: () => void }) {
  const animation = useAnimation(1500)
  useEffect(() => {
    animation.forward().then(onEnd)
  }, [])
  return (
    <PercentRing
      progress={animation.progress}
      label="Uploading"
      thickness={8}
      class="size-70 text-primary"
      restClass="text-secondary/80"
    >
      <span class="text-12 font-bold">100%</span> {/* sic: even at the start */}
    </PercentRing>
  )
}

const SampleFile = () => (
  <div class="relative flex size-full items-center gap-10 px-20">
    <img src={getImagePath('pdf.png')} alt="" class="size-50" />
    <div class="min-w-0 text-14">
      <p class="truncate font-bold">{user.firstName}_CV_UX Designer</p>
      <p class="text-secondary/60">287 KB</p>
    </div>
    <span class="absolute -end-5 -top-8 flex size-20 items-center justify-center rounded-full bg-black text-15">
      <CloseIcon />
    </span>
  </div>
)
