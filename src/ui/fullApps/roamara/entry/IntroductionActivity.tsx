import { Pager, usePager } from '@/toolkit/controls/Pager'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { Picture, pictureFiles } from '../shared/pictures'
import { LoginActivity } from './LoginActivity'

interface IntroductionModel {
  picture: string
  text: string
}

const introductionList: readonly IntroductionModel[] = [
  {
    text: 'Plan your trips safely by browsing places through a safety parameter.',
    picture: 'intro_a',
  },
  {
    text: 'Connect with a community of registered travellers  and know their experiences.', // sic: two spaces
    picture: 'intro_b',
  },
  { text: 'Have a safety at\nRoamara', picture: 'intro_c' }, // sic
]

export function IntroductionActivity() {
  useStatusBar('light')
  const navigation = useNavigation()
  const pager = usePager(introductionList.length)
  const currentPage = pager.page.value
  return (
    <main class="relative size-full" data-preload={pictureFiles('login')}>
      <Pager pager={pager} class="edge-to-edge h-full overflow-hidden" overscroll={0} label="Introduction">
        {(index) => (
          <Picture name={(introductionList[index] as IntroductionModel).picture} class="size-full" />
        )}
      </Pager>
      <section class="glass-box-curve edge-to-edge pointer-events-none bg-white/40 absolute inset-x-0 bottom-0 flex min-h-[calc(100dvh-100dvh/1.4)] flex-col px-column-20 pt-30 pb-[calc(20px+var(--bottom-inset))]">
        <h1 class="my-auto text-center text-25/31 whitespace-pre-wrap">
          {introductionList[currentPage]?.text}
        </h1>
        <div class="flex items-center justify-between pt-20">
          <div class="flex gap-5">
            {introductionList.map(({ picture }, index) => (
              <span
                key={picture}
                class={`size-10 rounded-full border border-on-background transition-colors ${index === currentPage ? 'bg-on-background' : ''}`}
              />
            ))}
          </div>
          <button
            type="button"
            class="ink pointer-events-auto -me-12 rounded-20 px-12 py-10 text-18"
            onClick={() => navigation.replace(() => <LoginActivity />)}
          >
            Skip
          </button>
        </div>
      </section>
    </main>
  )
}
