import { useNavigation } from '@/toolkit/pages/navigation'
import { CategoryPage } from '../play/CategoryPage'
import { CustomBox } from '../shared/CustomBox'
import { pageColor, teal } from '../shared/colors'
import { RoundPicture } from '../shared/RoundPicture'
import type { Topic } from './topics'

/** A card for a topic. Only its button can be tapped, not the whole card. */
export function CategoryPlay({ topic }: { topic: Topic }) {
  const navigation = useNavigation()
  return (
    <CustomBox
      faceColor={pageColor}
      edgeColor={teal.edgeColor}
      class="mb-10 h-[calc(14*var(--h))] rounded-20 border pb-3"
      faceClass="flex items-center gap-10 ps-10"
    >
      <RoundPicture
        name={topic.imageFile}
        class="h-full w-[calc(15*var(--w))]"
        ringClass="border border-(--outline)"
      />
      <div class="min-w-0 grow space-y-5">
        <h3 class="app-large-text text-18">{topic.title}</h3>
        <p class="app-text text-12">{topic.questionCount}</p>
      </div>
      <CustomBox
        {...teal}
        pressOffset={['0px', '11%']}
        onPressed={() => navigation.push(() => <CategoryPage />)}
        class="me-10 h-[calc(5*var(--h))] min-h-44 w-[calc(20*var(--w))] shrink-0 rounded-10 border pb-5"
      >
        <span class="app-large-text text-16 text-(--outline)">start</span>
      </CustomBox>
    </CustomBox>
  )
}
