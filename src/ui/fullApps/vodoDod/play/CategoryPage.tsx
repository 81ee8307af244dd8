import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { CustomBox } from '../shared/CustomBox'
import { lavender, pageColor } from '../shared/colors'
import { getImagePath } from '../shared/getImagePath'
import { RoundPicture } from '../shared/RoundPicture'
import { ShowDown } from '../shared/ShowDown'
import { LevelPage } from './LevelPage'
import { PageHead } from './PageHead'
import { RisingCard } from './RisingCard'
import { type Subject, subjects } from './subjects'

export function CategoryPage() {
  useStatusBar('dark', '--background')
  return (
    <>
      <div class="absolute clock-ground z-1 bg-background/90" />
      <main class="scroll-y size-full pt-[calc(var(--top-inset)+10px)] pb-[calc(10px+var(--bottom-inset))]">
        <PageHead title="Category" class="text-30" />
        <ShowDown
          delay={700}
          class="grid grid-cols-[repeat(auto-fill,minmax(min(100%,380px),1fr))] pt-[calc(2*var(--h))]"
        >
          {subjects.map((subject, index) => (
            <RisingCard key={index} delay={550 + 250 * index} duration={700}>
              <SubjectCard subject={subject} />
            </RisingCard>
          ))}
        </ShowDown>
      </main>
    </>
  )
}

function SubjectCard({ subject }: { subject: Subject }) {
  const navigation = useNavigation()
  return (
    <CustomBox
      faceColor={pageColor}
      edgeColor={lavender.edgeColor}
      class="mx-10 mt-20 h-[calc(28*var(--h)-20px)] min-h-200 rounded-12 border pe-4 pb-4"
      faceClass="flex flex-col"
    >
      <div class="flex shrink-0 items-center px-10">
        <RoundPicture
          name={subject.imageFile}
          class="h-[calc(11*var(--h))] w-[calc(15*var(--w))] py-6"
          ringClass="border border-black"
        />
        <div class="ms-[calc(6*var(--w))] min-w-0 grow">
          <h2 class="app-large-text text-20">{subject.title}</h2>
          <p class="app-text text-14">4 months ago</p>
        </div>
        <img
          src={getImagePath('badge.png')}
          alt=""
          class="me-5 h-[calc(6*var(--h))] w-[calc(6*var(--w))] object-contain"
        />
        <span class="app-text text-12 text-black">{subject.points} point</span>
      </div>
      <p class="mx-10 line-clamp-3 shrink-0">{subject.description}</p>
      <hr class="mt-10 border-t border-black" />
      <button
        type="button"
        class="flex grow items-center gap-[calc(4*var(--w))] rounded-b-10 bg-[#c6bbfa99] ps-20"
        onClick={() => navigation.push(() => <LevelPage />)}
      >
        <img
          src={getImagePath('start.png')}
          alt=""
          class="h-[calc(6*var(--h))] w-[calc(6*var(--w))] object-contain"
        />
        <span class="app-large-text text-18">Let's start game</span>
      </button>
    </CustomBox>
  )
}
