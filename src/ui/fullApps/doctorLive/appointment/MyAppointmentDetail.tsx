import type { ComponentChildren } from 'preact'
import { Screen } from '@/toolkit/controls/Screen'
import { useAnimation } from '@/toolkit/motion/animation'
import { Entrance } from '@/toolkit/motion/Entrance'
import { useNavigation } from '@/toolkit/pages/navigation'
import { patient } from '../profile/patient'
import { AppBar, BottomButton, Button, DesignCard, Line } from '../shared/DoctorDesignConfig'
import { SlideAnimation, useTurn } from '../shared/motion'
import { AppointmentCard } from './AppointmentCard'
import type { AppointmentModel } from './appointments'
import { DoctorVideoCall, DoctorVoiceCall } from './calls'
import { DoctorMessaging } from './DoctorMessaging'

export function MyAppointmentDetail({ appointment, day }: { appointment: AppointmentModel; day: string }) {
  const navigation = useNavigation()
  const slide = useAnimation(500)
  const turn = useTurn(1200)
  const { kind, price, page } = consultation(appointment)
  // `time` has the form "9:00-10:00 AM".
  const { time } = appointment
  const dayPeriod = time.slice(-2)
  return (
    <Screen
      appBar={<AppBar title="My Appointment" />}
      bottomBar={
        <Entrance delay={400}>
          <BottomButton>
            <Button onTap={() => navigation.push(page)}>
              {kind} Now (Start at {time.split('-')[0]} {dayPeriod})
            </Button>
          </BottomButton>
        </Entrance>
      }
    >
      <div class="scroll-y size-full px-[6vw] pb-12 text-on-background">
        <SlideAnimation slideDirection="fromRight" animationController={slide}>
          <AppointmentCard appointment={appointment} name={appointment.name} />
        </SlideAnimation>
        <DesignCard controller={turn} />
        <Section delay={100} title="Visit Time">
          <p>{dayPeriod === 'AM' ? 'Morning' : 'Afternoon'}</p>
          <p>{day}</p>
          <p>{time}</p>
        </Section>
        <Section delay={200} title="Patient Information">
          <dl class="grid grid-cols-[auto_auto_1fr] gap-x-[7vw] gap-y-[1dvh]">
            <Detail label="Full Name" value={patient.name} />
            <Detail label="Age" value="30+" />
            <Detail label="Phone " value={patient.phone} />
          </dl>
        </Section>
        <Section delay={300} title="Free Information">
          {/* sic: "Free" instead of "Fee" */}
          <p class="font-bold text-primary">${price} (Paid)</p>
        </Section>
      </div>
    </Screen>
  )
}

/** Returns the kind of consultation, its price, and the page to open for it: a chat or a call. */
function consultation(appointment: AppointmentModel) {
  const { name, image, time, callType } = appointment
  if (callType === 'Messaging -')
    return {
      kind: 'Message',
      price: 5,
      page: () => <DoctorMessaging name={name} time={time} image={image} />,
    }
  if (callType === 'Voice call -')
    return { kind: 'Voice call', price: 10, page: () => <DoctorVoiceCall image={image} name={name} /> }
  return { kind: 'Video call', price: 20, page: () => <DoctorVideoCall image={image} name={name} /> }
}

interface SectionProps {
  delay: number
  title: string
  children: ComponentChildren
}

const Section = ({ delay, title, children }: SectionProps) => (
  <>
    <Line />
    <Entrance delay={delay} class="mt-[2dvh] flex flex-col gap-[1dvh]">
      <h2 class="font-bold">{title}</h2>
      {children}
    </Entrance>
  </>
)

const Detail = ({ label, value }: { label: string; value: string }) => (
  <>
    <dt>{label}</dt>
    <span>:</span>
    <dd>{value}</dd>
  </>
)
