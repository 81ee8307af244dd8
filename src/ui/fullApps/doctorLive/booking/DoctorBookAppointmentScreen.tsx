import { useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { Screen } from '@/toolkit/controls/Screen'
import { type AnimationControls, useAnimation } from '@/toolkit/motion/animation'
import { Entrance } from '@/toolkit/motion/Entrance'
import { useNavigation } from '@/toolkit/pages/navigation'
import SunIcon from '~icons/ic/outline-wb-sunny'
import { AppBar, BottomButton, Button, Choice } from '../shared/DoctorDesignConfig'
import { DoctorIcon } from '../shared/DoctorIcon'
import { SlideAnimation, Turning, useTurn } from '../shared/motion'
import { DoctorPatientDetailScreen } from './DoctorPatientDetailScreen'

const hours = [
  '09:00 AM',
  '10:00 AM',
  '11:00 AM',
  '13:00 PM', // sic, as are all times below
  '14:00 PM',
  '15:00 PM',
  '17:00 PM',
  '18:00 PM',
  '19:00 PM',
]

/** A kind of consultation. */
interface InfoModel {
  icon: string
  title: string
  description: string
  price: string
}

const kinds: readonly InfoModel[] = [
  { icon: 'message.svg', title: 'Messaging', description: 'Can messing with Doctor.', price: '5' }, // sic
  { icon: 'call_02.svg', title: 'Voice call', description: 'Can make a voice call with doctor', price: '10' },
  {
    icon: 'video_call.svg',
    title: 'Video call',
    description: 'Can make a video call with doctoe', // sic
    price: '20',
  },
]

/** The selected time and kind of consultation aren't used: the next page receives only the doctor's name. */
export function DoctorBookAppointmentScreen({ doctor, date }: { doctor: string; date: string }) {
  const navigation = useNavigation()
  const hour = useSignal(0)
  const kind = useSignal(0)
  const turn = useTurn(1300)
  const slide = useAnimation(500)
  useEffect(() => console.log(date), [])
  return (
    <Screen
      appBar={<AppBar title="Book Appointment" />}
      bottomBar={
        <Entrance delay={500}>
          <BottomButton>
            <Button onTap={() => navigation.push(() => <DoctorPatientDetailScreen doctor={doctor} />)}>
              Next
            </Button>
          </BottomButton>
        </Entrance>
      }
    >
      <div class="scroll-y size-full px-[6vw] pt-10 pb-8">
        <p class="mb-16 font-bold text-secondary">{date}</p>
        <SlideAnimation slideDirection="fromRight" animationController={slide}>
          <Periods turn={turn} />
        </SlideAnimation>
        <h2 class="mt-20 mb-16 font-bold text-secondary">Choose the Hour</h2>
        <div class="grid grid-cols-3 gap-x-10 gap-y-20">
          {hours.map((text, index) => (
            <Entrance key={text} delay={100}>
              <SlideAnimation slideDirection="fromLeft" animationController={slide}>
                <Choice
                  class="aspect-5/2 max-h-56 w-full"
                  chosen={index === hour.value}
                  onTap={() => {
                    hour.value = index
                  }}
                >
                  {text}
                </Choice>
              </SlideAnimation>
            </Entrance>
          ))}
        </div>
        <h2 class="mt-24 font-bold text-secondary">Free Information</h2> {/* sic */}
        {kinds.map((info, index) => (
          <Entrance key={info.title} delay={300}>
            <SlideAnimation slideDirection="fromBottom" animationController={slide}>
              <KindRow
                info={info}
                turn={turn}
                chosen={index === kind.value}
                onTap={() => {
                  kind.value = index
                }}
              />
            </SlideAnimation>
          </Entrance>
        ))}
      </div>
    </Screen>
  )
}

/** Buttons to switch between morning and evening. Both offer the same time slots. */
function Periods({ turn }: { turn: AnimationControls }) {
  const morning = useSignal(true)
  const choose = (isMorning: boolean) => () => {
    morning.value = isMorning
  }
  return (
    <div class="flex justify-between gap-[4vw]">
      <Choice class="h-[max(5dvh,44px)] w-[42vw]" chosen={morning.value} onTap={choose(true)}>
        <Turning controller={turn}>
          <SunIcon class="text-22" />
        </Turning>
        Morning
      </Choice>
      <Choice class="h-[max(5dvh,44px)] w-[42vw]" chosen={!morning.value} onTap={choose(false)}>
        <Turning controller={turn}>
          <DoctorIcon name="evening.svg" class="size-22" />
        </Turning>
        Evening
      </Choice>
    </div>
  )
}

interface KindRowProps {
  chosen: boolean
  onTap: () => void
  info: InfoModel
  turn: AnimationControls
}

const KindRow = ({ info, turn, chosen, onTap }: KindRowProps) => (
  <button
    type="button"
    aria-pressed={chosen}
    class={`ink mt-20 flex h-[max(9dvh,76px)] w-full items-center gap-16 rounded-15 border px-14 transition-colors ${chosen ? 'border-primary bg-primary text-white' : 'border-black/12 bg-white text-secondary'}`}
    onClick={onTap}
  >
    <span
      class={`flex size-54 shrink-0 items-center justify-center rounded-full text-primary ${chosen ? 'bg-white' : 'bg-primary-container'}`}
    >
      <Turning controller={turn}>
        <DoctorIcon name={info.icon} />
      </Turning>
    </span>
    <span class="flex min-w-0 grow flex-col gap-4">
      <span class={`font-bold ${chosen ? '' : 'text-on-background'}`}>{info.title}</span>
      <span class="text-start text-12/14 text-pretty">{info.description}</span>
    </span>
    <span class={`text-16 font-bold ${chosen ? '' : 'text-primary'}`}>${info.price}</span>
  </button>
)
