import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import BackIcon from '~icons/ic/baseline-arrow-back'
import { CornerButton } from '../shared/CornerButton'
import { MainButton } from '../shared/MainButton'
import { Picture } from '../shared/pictures'
import { type HomeModel, homeList } from './homeList'
import { PlayMeditationActivity } from './PlayMeditationActivity'

export function DetailsMeditationActivity({ index = 9 }: { index?: number }) {
  useStatusBar('light', '--slate')
  const navigation = useNavigation()
  const session = homeList[index] as HomeModel
  return (
    <main class="relative size-full overflow-hidden border-x-0 text-white">
      <div class="size-full origin-top" style={`scale:${session.pageScale ?? 1}`}>
        <Picture name={session.picture} class="size-full rtl:-scale-x-100" />
      </div>
      {/* Darkens the picture, so that the texts are readable even on a bright sky. */}
      <div class="absolute inset-0 bg-linear-to-b from-black/40 from-30% to-transparent to-55%" />
      <div class="scroll-y absolute inset-0 bg-black/30 pt-[calc(100dvh/6)] pb-20">
        <h1 class="px-column-[12.5vw] font-heading text-38/44 font-bold">{session.name}</h1>
        <p class="px-column-[calc(100dvh/18)] pt-15 text-18/25">{session.description}</p>
        <MainButton
          class="mx-auto mt-[calc(100dvh/2.7)] w-[calc(100vw/1.35)] max-w-440 rounded-30 uppercase"
          onTap={() => navigation.push(() => <PlayMeditationActivity index={index} />)}
        >
          Start Daily meditation
        </MainButton>
      </div>
      <CornerButton label="Back" onTap={() => navigation.pop()}>
        <BackIcon class="rtl:-scale-x-100" />
      </CornerButton>
    </main>
  )
}
