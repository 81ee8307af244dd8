import { useComputed, useSignalEffect } from '@preact/signals'
import { useAnimation } from '@/toolkit/motion/animation'
import { easeInOut } from '@/toolkit/motion/curves'
import { useNavigation, useOnTop } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { BackBox } from '../shared/BackBox'
import { Badge } from '../shared/Badge'
import { CustomBox } from '../shared/CustomBox'
import { mint, pink, teal } from '../shared/colors'
import { getImagePath } from '../shared/getImagePath'
import { ShowDown } from '../shared/ShowDown'
import { RewardPage } from './RewardPage'

const powerUps = [
  { imageFile: 'audiencepool.png', label: 'Audience poll' },
  { imageFile: 'fiftyfifty.png', label: 'Fifty-fifty' },
  { imageFile: 'resettime.png', label: 'Reset time' },
  { imageFile: 'skip.png', label: 'Skip' },
]
const answers = ['Australia', 'england', 'India', 'west Indies'] // sic

/** The answers aren't checked, and the time limit has no effect: only "submit" opens the next page. */
export function PlayPage() {
  useStatusBar('dark', '--background')
  const navigation = useNavigation()
  return (
    <main class="flex size-full flex-col">
      <div class="scroll-y min-h-0 grow pt-(--top-inset) pb-5">
        <ShowDown
          delay={500}
          class="flex items-center justify-between pt-[calc(2*var(--h))] pb-[calc(5*var(--h))] sideways:pb-15"
        >
          <BackBox />
          <Badge text="1/10" color={teal.faceColor} class="border border-(--outline) bg-white" />
          <CustomBox
            {...pink}
            pressOffset={['2%', '8%']}
            onPressed={() => navigation.push(() => <RewardPage />)}
            class="me-10 h-[calc(6*var(--h))] w-[calc(25*var(--w))] rounded-20 border pb-3"
          >
            <span class="app-large-text text-18">submit</span>
          </CustomBox>
        </ShowDown>
        <ShowDown delay={600}>
          <TimeBar />
        </ShowDown>
        <ShowDown delay={700} class="mb-[calc(4*var(--h))]">
          <CustomBox
            {...teal}
            class="mx-30 mt-[calc(6*var(--h))] h-[calc(20*var(--h))] rounded-10 border-[0.5px] pe-5 pb-5 sideways:mt-20 sideways:h-80"
          >
            <p class="px-10 text-center text-22 text-black">
              who won the first ever Cricket world Cup in 1975?
            </p>
          </CustomBox>
        </ShowDown>
        <ShowDown
          delay={800}
          class="grid grid-cols-2 gap-x-10 gap-y-25 px-10 pt-20 sideways:pt-0 landscape:grid-cols-4"
        >
          {answers.map((answer) => (
            <CustomBox
              key={answer}
              {...mint}
              pressOffset={['2.5%', '5%']}
              class="mx-10 h-[calc((50vw-15px)/2)] rounded-10 border-[0.5px] pe-5 pb-5 landscape:h-[calc((25vw-12px)/2)]"
            >
              <span class="app-text text-18">{answer}</span>
            </CustomBox>
          ))}
        </ShowDown>
      </div>
      <ShowDown delay={900} class="shrink-0 pt-5 pb-[calc(10px+var(--bottom-inset))]">
        <div class="scroll-x flex justify-center-safe">
          {powerUps.map(({ imageFile, label }) => (
            <CustomBox
              key={label}
              {...teal}
              pressOffset={['0px', '7%']}
              label={label}
              class="mx-10 h-[calc(6*var(--h))] w-[calc(17*var(--w))] shrink-0 rounded-20 border pb-5"
              faceClass="p-5 short:p-2"
            >
              <img src={getImagePath(imageFile)} alt="" class="size-full object-contain" />
            </CustomBox>
          ))}
        </div>
      </ShowDown>
    </main>
  )
}

/** A bar that shows the time left. It is empty after 20 s, but nothing else happens then. */
function TimeBar() {
  const timer = useAnimation(20_000)
  const isOnTop = useOnTop()
  // Stop the bar while the page is covered: dozens of covered pages can pile up, and animating their bars wastes power.
  useSignalEffect(() => {
    if (isOnTop.value) timer.forward()
    else timer.stop()
  })
  const left = useComputed(() => {
    const elapsed = easeInOut(timer.progress.value)
    return elapsed < 1 ? `transform:translateX(${-100 * elapsed}%)` : 'display:none'
  })
  return (
    <div class="relative mx-15 h-[calc(2*var(--h))] overflow-hidden rounded-20 border border-black bg-[#f1f1f1]">
      <div class="absolute -inset-1 rounded-20 border border-black bg-[#0fa3b8]" style={left} />
    </div>
  )
}
