import { useNavigation } from '@/toolkit/pages/navigation'
import ForwardIcon from '~icons/ic/baseline-arrow-forward-ios'
import { LightBar } from '../shared/LightBar'
import { DisplayCourseImage } from '../shared/pictures'
import { LessonDetailsMobile } from './LessonDetailsMobile'
import { type LessonGroup, LessonsList } from './lessons'

/** The page of one school subject, with the list of its lessons. */
export function SubLessonMobile({ index: groupIndex }: { index: number }) {
  const navigation = useNavigation()
  const group = LessonsList[groupIndex] as LessonGroup
  return (
    <div class="scroll-y px-safe size-full">
      <LightBar />
      <div class="px-column-20 pb-[calc(90px+var(--bottom-inset))]">
        <div class="flex items-center gap-16 border-b border-black/12 py-16">
          <DisplayCourseImage name={group.picture} class="size-60 shrink-0 rounded-full" />
          <div>
            <h1 class="text-28/34 font-bold">{group.subject}</h1>
            <p class="text-16/22">{group.count}</p>
          </div>
        </div>
        {group.contents.map(({ svg, title, sub }, index) => (
          <button
            key={title}
            type="button"
            class="ink flex w-full items-center gap-16 text-start"
            onClick={() =>
              navigation.push(() => <LessonDetailsMobile index={index} groupIndex={groupIndex} />)
            }
          >
            <img src={svg} alt="" class="card size-48" />
            <span class="min-w-0 grow border-b border-black/12 py-14 text-15/20">
              <span class="block">{title}</span>
              <span class="block text-on-surface">{sub}</span>
            </span>
            <ForwardIcon class="text-15 text-[#d4d8de] rtl:-scale-x-100" />
          </button>
        ))}
      </div>
    </div>
  )
}
