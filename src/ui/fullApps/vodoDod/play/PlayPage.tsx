import { useComputed, useSignalEffect } from '@preact/signals'
import { useController } from '@/toolkit/motion/controller'
import { easeInOut } from '@/toolkit/motion/curves'
import { useNavigation, useOnTop } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { BackBox } from '../common/BackBox'
import { Badge } from '../common/Badge'
import { CustomBox } from '../common/CustomBox'
import { mint, pink, teal } from '../common/colors'
import { getImagePath } from '../common/RoundPicture'
import { ShowDown } from '../common/ShowDown'
import { RewardPage } from './RewardPage'

const powerUps = [
  { imageFile: 'audiencepool.png', label: 'Audience poll' },
  { imageFile: 'fiftyfifty.png', label: 'Fifty-fifty' },
  { imageFile: 'resettime.png', label: 'Reset time' },
  { imageFile: 'skip.png', label: 'Skip' },
]
const answers = ['Australia', 'england', 'India', 'west Indies'] // sic

/** Nobody judges the answers, and time may run out: only "submit" leads on. */
export function PlayPage() {
  useStatusBar('dark', '--background')
  const navigation = useNavigation()
  return (
    <main class="relative size-full">
      <div class="scroll-y size-full pt-(--top-inset) pb-[calc(6dvh+20px+var(--bottom-inset))]">
        <ShowDown delay={500} class="flex items-center justify-between pt-[2dvh] pb-[5dvh]">
          <BackBox />
          <Badge text="1/10" color={teal.faceColor} class="border border-(--outline) bg-white" />
          <CustomBox
            {...pink}
            pressOffset={['2%', '8%']}
            onPressed={() => navigation.push(() => <RewardPage />)}
            class="me-10 h-[6dvh] w-[25vw] rounded-20 border pb-3"
          >
            <span class="app-large-text text-18">submit</span>
          </CustomBox>
        </ShowDown>
        <ShowDown delay={600}>
          <TimeBar />
        </ShowDown>
        <ShowDown delay={700} class="mb-[4dvh]">
          <CustomBox {...teal} class="mx-30 mt-[6dvh] h-[20dvh] rounded-10 border-[0.5px] pe-5 pb-5">
            <p class="px-10 text-center text-22 text-black">
              who won the first ever Cricket world Cup in 1975?
            </p>
          </CustomBox>
        </ShowDown>
        <ShowDown delay={800} class="grid grid-cols-2 gap-x-10 gap-y-25 px-10 pt-20">
          {answers.map((answer) => (
            <CustomBox
              key={answer}
              {...mint}
              pressOffset={['2.5%', '5%']}
              class="mx-10 h-[calc((50vw-15px)/2)] rounded-10 border-[0.5px] pe-5 pb-5"
            >
              <span class="app-text text-18">{answer}</span>
            </CustomBox>
          ))}
        </ShowDown>
      </div>
      <ShowDown delay={900} class="absolute inset-x-0 bottom-[calc(10px+var(--bottom-inset))]">
        <div class="scroll-x flex justify-center-safe">
          {powerUps.map(({ imageFile, label }) => (
            <CustomBox
              key={label}
              {...teal}
              pressOffset={['0px', '7%']}
              label={label}
              class="mx-10 h-[6dvh] w-[17vw] shrink-0 rounded-20 border pb-5"
              faceClass="p-5"
            >
              <img src={getImagePath(imageFile)} alt="" class="size-full object-contain" />
            </CustomBox>
          ))}
        </div>
      </ShowDown>
    </main>
  )
}

/** Empty after 20 s, which changes nothing else. */
function TimeBar() {
  const line = useController(20_000)
  const onTop = useOnTop()
  // Dozens of these pages may lie below others, and nothing leads back to one: they rest.
  useSignalEffect(() => {
    if (onTop.value) line.forward()
    else line.stop()
  })
  const left = useComputed(() => {
    const share = 1 - easeInOut(line.progress.value)
    return share ? `width:min(${100 * share}vw, 100vw - 20px)` : 'display:none'
  })
  return (
    <div class="relative mx-15 h-[2dvh] rounded-20 border border-black bg-[#f1f1f1]">
      <div
        class="absolute -start-6 -top-1 h-[2dvh] rounded-20 border border-black bg-[#0fa3b8]"
        style={left}
      />
    </div>
  )
}
