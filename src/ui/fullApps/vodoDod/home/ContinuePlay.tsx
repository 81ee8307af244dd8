import { useComputed } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { useAnimation } from '@/toolkit/motion/animation'
import { easeInOut, part } from '@/toolkit/motion/curves'
import { useNavigation } from '@/toolkit/pages/navigation'
import { CategoryPage } from '../play/CategoryPage'
import { CustomBox } from '../shared/CustomBox'
import { RoundPicture } from '../shared/RoundPicture'
import type { Topic } from './topics'

export function ContinuePlay({ topic }: { topic: Topic }) {
  const navigation = useNavigation()
  return (
    <CustomBox
      faceColor={topic.faceColor}
      edgeColor={topic.edgeColor}
      pressOffset={['0px', '4.5%']}
      onPressed={() => navigation.push(() => <CategoryPage />)}
      class="me-10 h-[calc(14*var(--h))] w-[calc(76*var(--w))] shrink-0 rounded-20 border pb-6"
      faceClass="flex items-center gap-10 ps-10"
    >
      <RoundPicture
        name={topic.imageFile}
        class="h-full w-[calc(14*var(--w))]"
        ringClass="border-[1.5px] border-(--outline)"
      />
      <span class="min-w-0">
        <span class="app-large-text block text-18">{topic.title}</span>
        <span class="app-text block text-14">General knowladge</span> {/* sic */}
        <ProgressBar />
      </span>
    </CustomBox>
  )
}

/** A progress bar that fills to just under half, whatever the topic. */
function ProgressBar() {
  const animation = useAnimation(3000)
  useEffect(() => {
    animation.forward()
  }, [])
  const width = useComputed(() => `width:${70 * part(animation.progress.value, 0, 0.8, easeInOut)}px`)
  return (
    <span class="mt-5 block h-10 w-150 rounded-10 border border-(--outline) bg-background">
      <span class="block h-8 rounded-10 bg-[#f6a16f]" style={width} />
    </span>
  )
}
