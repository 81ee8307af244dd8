import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { BackBox } from '../common/BackBox'
import { CustomBox } from '../common/CustomBox'
import { lavender, paper } from '../common/colors'
import { getImagePath, RoundPicture } from '../common/RoundPicture'
import { ShowDown } from '../common/ShowDown'
import { LevelPage } from './LevelPage'
import { type Subject, subjects } from './subjects'
import { TumblingCard } from './TumblingCard'

export function CategoryPage() {
  useStatusBar('dark', '--background')
  return (
    <main class="scroll-y size-full pt-[calc(var(--top-inset)+10px)] pb-[calc(10px+var(--bottom-inset))]">
      <ShowDown delay={500} class="mb-[2dvh] flex items-center gap-[20vw]">
        <BackBox />
        <h1 class="app-large-text text-30">Category</h1>
      </ShowDown>
      <ShowDown delay={700}>
        {subjects.map((subject, index) => (
          <TumblingCard key={index} delay={550 + 250 * index} duration={700}>
            <SubjectCard subject={subject} />
          </TumblingCard>
        ))}
      </ShowDown>
    </main>
  )
}

function SubjectCard({ subject }: { subject: Subject }) {
  const navigation = useNavigation()
  return (
    <CustomBox
      faceColor={paper}
      edgeColor={lavender.edgeColor}
      class="mx-10 mt-20 h-[calc(28dvh-20px)] min-h-190 rounded-12 border pe-4 pb-4"
      faceClass="flex flex-col"
    >
      <div class="flex items-center ps-10 pe-10">
        <RoundPicture name={subject.imageFile} class="h-[11dvh] w-[15vw]" ringClass="border border-black" />
        <div class="ms-[6vw] min-w-0 grow">
          <h2 class="app-large-text text-20">{subject.title}</h2>
          <p class="app-text text-14">4 months ago</p>
        </div>
        <img src={getImagePath('badge.png')} alt="" class="me-5 h-[6dvh] w-[6vw] object-contain" />
        <span class="app-text text-12 text-black">{subject.points} point</span>
      </div>
      <p class="mx-10 line-clamp-3">{subject.description}</p>
      <hr class="mt-10 border-t border-black" />
      <button
        type="button"
        class="flex grow cursor-pointer items-center gap-[4vw] rounded-b-10 bg-[#c6bbfa99] ps-20"
        onClick={() => navigation.push(() => <LevelPage />)}
      >
        <img src={getImagePath('start.png')} alt="" class="h-[6dvh] w-[6vw] object-contain" />
        <span class="app-large-text text-18">Let's start game</span>
      </button>
    </CustomBox>
  )
}
