import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { BackBox } from '../common/BackBox'
import { Badge } from '../common/Badge'
import { CustomBox } from '../common/CustomBox'
import { mint, pink, teal } from '../common/colors'
import { getImagePath, RoundPicture } from '../common/RoundPicture'
import { ShowDown } from '../common/ShowDown'
import { HomePage } from '../home/HomePage'
import { LevelPage } from './LevelPage'

const statistics = [
  { imageFile: 'score.png', value: '56', label: 'score' },
  { imageFile: 'check.png', value: '6', label: 'correct' },
  { imageFile: 'close.png', value: '4', label: 'incorrect' },
]
/** Whether each answer was right. */
const pattern = [true, false, true, true, true, false, false, true, true, false]

/** The same result whatever was answered. Each way on opens a new page above this one, even the arrow back. */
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
      <ShowDown delay={600} class="mb-[3dvh] flex justify-center">
        <RoundPicture name="smoke.jpg" class="h-[10dvh] w-[22vw]" ringClass="border border-black" />
      </ShowDown>
      <ShowDown delay={700} class="flex items-center justify-between">
        {statistics.map(({ imageFile, value, label }) => (
          <p key={label} class="app-text mx-30 flex flex-col items-center gap-5 text-16">
            <img
              src={getImagePath(imageFile)}
              alt=""
              class="size-[15vw] rounded-full border border-black bg-[#efbdc1] p-10"
            />
            <span>{value}</span>
            <span>{label}</span>
          </p>
        ))}
      </ShowDown>
      <ShowDown delay={800}>
        <CustomBox
          {...teal}
          class="mx-20 mt-[4dvh] h-[25dvh] rounded-10 border pe-5 pb-5"
          faceClass="pt-10 text-center"
        >
          <h2 class="app-large-text text-16">Result of Maths Question</h2>
          <div class="mx-auto flex w-[calc(5*(9vw+20px))] flex-wrap">
            {pattern.map((isRight, place) => (
              <AnswerMark key={place} isRight={isRight} />
            ))}
          </div>
        </CustomBox>
      </ShowDown>
      <ShowDown delay={900}>
        <CustomBox
          faceColor="#ccf3ee"
          edgeColor="#97c4b8"
          pressOffset={['1.5%', '5%']}
          onPressed={() => navigation.push(() => <LevelPage />)}
          class="mx-[16vw] mt-[4dvh] h-[8dvh] rounded-10 border pe-5 pb-5"
        >
          <span class="app-large-text text-30">next level</span>
        </CustomBox>
      </ShowDown>
      <ShowDown delay={1000}>
        <CustomBox
          {...pink}
          pressOffset={['1.5%', '5%']}
          onPressed={openHome}
          class="mx-[16vw] mt-20 h-[8dvh] rounded-10 border pe-5 pb-5"
        >
          <span class="app-large-text text-30">home</span>
        </CustomBox>
      </ShowDown>
    </main>
  )
}

const AnswerMark = ({ isRight }: { isRight: boolean }) => (
  <span class="mx-10 flex h-[9dvh] w-[9vw] items-center justify-center">
    <img
      src={getImagePath(isRight ? 'check.png' : 'close.png')}
      alt={isRight ? 'right' : 'wrong'}
      class="size-[min(9vw,9dvh)] rounded-full border border-black p-7"
      style={`background:${isRight ? mint.faceColor : pink.faceColor}`}
    />
  </span>
)
