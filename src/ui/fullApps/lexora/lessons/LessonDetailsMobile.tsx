import { useSignal } from '@preact/signals'
import { BackButton } from '@/toolkit/controls/BackButton'
import { LongText } from '@/toolkit/controls/LongText'
import { ScrollArea } from '@/toolkit/controls/ScrollArea'
import { CollapsingHeader } from '../shared/CollapsingHeader'
import { TopBack } from '../shared/TopBack'
import { type LessonGroup, LessonsList } from './lessons'

interface LessonDetailsMobileProps {
  index: number
  groupIndex: number
}

export function LessonDetailsMobile({ index, groupIndex }: LessonDetailsMobileProps) {
  const offset = useSignal(0)
  const { subject, contents } = LessonsList[groupIndex] as LessonGroup
  const lesson = contents[index] as LessonGroup['contents'][number]
  return (
    <ScrollArea offset={offset} class="beside-header size-full">
      <CollapsingHeader
        floats
        offset={offset}
        background={<TopBack />}
        bar={
          <div class="flex h-56 items-center px-4">
            <BackButton class="text-white" />
          </div>
        }
      >
        <h1 class="absolute inset-x-0 bottom-8 px-column-18 text-26/32 text-white">
          <span class="block text-16/20">{subject}</span>
          {lesson.sub}
        </h1>
      </CollapsingHeader>
      <div class="px-column-10 pt-12 pb-[calc(90px+var(--bottom-inset))]">
        <LongText
          lines={5}
          below
          more="Read more"
          less="Read less"
          class="border-b border-black/12 pb-10 text-16/23"
          moreClass="self-end pt-5 text-primary"
        >
          {lesson.text}
        </LongText>
      </div>
    </ScrollArea>
  )
}
