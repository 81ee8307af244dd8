import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { HomePage } from '../home/HomePage'
import { BackBox } from '../shared/BackBox'
import { Badge } from '../shared/Badge'
import { CustomBox } from '../shared/CustomBox'
import { mint, pink, teal } from '../shared/colors'
import { RoundPicture } from '../shared/RoundPicture'
import { ShowDown } from '../shared/ShowDown'
import { LevelPage } from './LevelPage'

const statistics = [
  { imageFile: 'score.png', value: '56', label: 'score' },
  { imageFile: 'check.png', value: '6', label: 'correct' },
  { imageFile: 'close.png', value: '4', label: 'incorrect' },
]
/** Whether each answer was right. */
const answerResults = [true, false, true, true, true, false, false, true, true, false]

/** Always shows the same result. Every button opens a new page on top of this one, even the back button. */
export function RewardPage() {
  useStatusBar('dark', '--background')
  const navigation = useNavigation()
  const openHome = () => navigation.push(() => <HomePage />)
  return (
    <main class="scroll-y flex size-full flex-col pt-[calc(var(--top-inset)+10px)] pb-[calc(10px+var(--bottom-inset))] *:shrink-0">
      <ShowDown delay={500} class="flex items-center justify-between">
        <BackBox onPressed={openHome} />
        <h1 class="app-large-text text-30">result</h1>
        <Badge text="6/10" color={mint.faceColor} class="me-10" />
      </ShowDown>
      <div class="sideways:grid sideways:grid-cols-2 sideways:items-center sideways:pt-5">
        <div>
          <ShowDown delay={600} class="mt-10 mb-[calc(3*var(--h))] flex justify-center sideways:hidden">
            <RoundPicture
              name="smoke.jpg"
              class="h-[calc(10*var(--h))] w-[calc(22*var(--w))]"
              ringClass="border border-black"
            />
          </ShowDown>
          <ShowDown delay={700} class="px-column-0 sideways:px-0 flex items-center justify-between">
            {statistics.map(({ imageFile, value, label }) => (
              <p
                key={label}
                class="app-text mx-30 max-[359px]:mx-20 sideways:mx-20 flex flex-col items-center gap-5 text-16"
              >
                <RoundPicture
                  name={imageFile}
                  class="size-[calc(15*var(--w))]"
                  ringClass="border border-black p-10"
                  color={pink.faceColor}
                />
                <span>{value}</span>
                <span>{label}</span>
              </p>
            ))}
          </ShowDown>
          <ShowDown delay={800} class="px-column-0 sideways:px-0">
            <CustomBox
              {...teal}
              class="mx-20 mt-[calc(4*var(--h))] h-[calc(25*var(--h))] sideways:mt-10 rounded-10 border pe-5 pb-5"
              faceClass="pt-10 text-center"
            >
              <h2 class="app-large-text text-16">Result of Maths Question</h2>
              <div class="mx-auto flex w-[calc(5*(9*var(--w)+20px))] flex-wrap">
                {answerResults.map((isRight, index) => (
                  <AnswerMark key={index} isRight={isRight} />
                ))}
              </div>
            </CustomBox>
          </ShowDown>
        </div>
        <div>
          <ShowDown delay={900} class="px-column-0 sideways:px-0">
            <CustomBox
              faceColor="#ccf3ee"
              edgeColor="#97c4b8"
              pressOffset={['1.5%', '5%']}
              onPressed={() => navigation.push(() => <LevelPage />)}
              class="mx-[calc(16*var(--w))] mt-[calc(4*var(--h))] h-[calc(8*var(--h))] rounded-10 border pe-5 pb-5"
            >
              <span class="app-large-text text-30">next level</span>
            </CustomBox>
          </ShowDown>
          <ShowDown delay={1000} class="px-column-0 sideways:px-0">
            <CustomBox
              {...pink}
              pressOffset={['1.5%', '5%']}
              onPressed={openHome}
              class="mx-[calc(16*var(--w))] mt-20 h-[calc(8*var(--h))] rounded-10 border pe-5 pb-5"
            >
              <span class="app-large-text text-30">home</span>
            </CustomBox>
          </ShowDown>
        </div>
      </div>
    </main>
  )
}

const AnswerMark = ({ isRight }: { isRight: boolean }) => (
  <RoundPicture
    name={isRight ? 'check.png' : 'close.png'}
    alt={isRight ? 'right' : 'wrong'}
    class="mx-10 h-[calc(9*var(--h))] w-[calc(9*var(--w))]"
    ringClass="border border-black p-7"
    color={isRight ? mint.faceColor : pink.faceColor}
  />
)
