import { useSignal } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { useAnimation } from '@/toolkit/motion/animation'
import { Entrance } from '@/toolkit/motion/Entrance'
import { useNavigation } from '@/toolkit/pages/navigation'
import { formatDate } from '@/toolkit/texts/dates'
import { AnimatedHorizontalCalendar } from '../booking/AnimatedHorizontalCalendar'
import { DoctorBookAppointmentScreen } from '../booking/DoctorBookAppointmentScreen'
import { Card, CardPicture, CardTexts } from '../shared/Card'
import { ActionSquare, AppBar, BottomButton, Button, DesignCard } from '../shared/DoctorDesignConfig'
import { DoctorIcon, Heart } from '../shared/DoctorIcon'
import { SlideAnimation, useTurn } from '../shared/motion'
import { DoctorReviewScreen } from './DoctorReviewScreen'
import { RatingText } from './DoctorRow'

interface DoctorTopDoctorDetailProps {
  name: string
  rating: string
  speciality: string
  image: string
}

export function DoctorTopDoctorDetail({ name, rating, speciality, image }: DoctorTopDoctorDetailProps) {
  const navigation = useNavigation()
  // In some lists, `speciality` includes the hospital: "Dentist-St. Brannoc Hospital".
  const [profession, hospital = 'Lakeside Hospital'] = speciality.split('-')
  const day = useSignal(new Date())
  const turn = useTurn(1200)
  const slide = useAnimation(2000)
  const fromRight = { slideDirection: 'fromRight', animationController: slide } as const
  const book = () =>
    navigation.push(() => (
      <DoctorBookAppointmentScreen doctor={name} date={formatDate(day.value, 'EEEE, d MMMM yyyy')} />
    ))
  return (
    <Screen
      appBar={<AppBar title={name} actions={<HeartAndShare />} />}
      bottomBar={
        <Entrance delay={800}>
          <SlideAnimation slideDirection="fromBottom" animationController={slide}>
            <BottomButton>
              <Button onTap={book}>Book Appointment</Button>
            </BottomButton>
          </SlideAnimation>
        </Entrance>
      }
    >
      <div class="scroll-y size-full px-[6vw] pb-12 text-12 font-semibold text-secondary">
        <Entrance delay={100}>
          <Card class="h-[max(12dvh,92px)]">
            <CardPicture image={image} />
            <CardTexts>
              <span class="truncate text-16 font-bold text-black">{name}</span>
              <RatingText class="text-12">{rating}</RatingText>
              <span class="line-clamp-2 font-bold">{speciality}</span>
            </CardTexts>
          </Card>
        </Entrance>
        <DesignCard controller={turn} />
        <Entrance delay={300}>
          <SlideAnimation {...fromRight}>
            <h2 class={headingClass}>About Doctor</h2>
            <p class="leading-18">
              {name} is a top most {profession} in {hospital}, Port Merrow. The doctor has received several
              awards. They honour wonderful contributions to medicine. The doctor is available for private
              consultation.
            </p>
          </SlideAnimation>
        </Entrance>
        <Entrance delay={400}>
          <SlideAnimation {...fromRight}>
            <h2 class={headingClass}>Working Time</h2>
            <p>Mon-Fri, 9:00 AM -20:00 PM</p> {/* sic */}
          </SlideAnimation>
        </Entrance>
        <Entrance delay={500} class="flex items-end justify-between">
          <h2 class={headingClass}>Reviews</h2>
          <button
            type="button"
            class="ink -me-8 rounded-8 p-8 pb-6 text-16 font-bold text-primary"
            onClick={() => navigation.push(() => <DoctorReviewScreen />)}
          >
            See reviews
          </button>
        </Entrance>
        <Entrance delay={600}>
          <h2 class={headingClass}>Make Appointment</h2>
          <AnimatedHorizontalCalendar day={day} />
        </Entrance>
      </div>
    </Screen>
  )
}

const headingClass = 'mt-20 mb-6 text-16 font-bold'

/** The heart is reset when the page closes. The share button does nothing. */
function HeartAndShare() {
  const favorite = useSignal(false)
  return (
    <>
      <ActionSquare
        label={favorite.value ? 'Remove from favorites' : 'Add to favorites'}
        onTap={() => {
          favorite.value = !favorite.value
        }}
      >
        <Heart filled={favorite.value} />
      </ActionSquare>
      <ActionSquare label="Share">
        <DoctorIcon name="share.svg" class="size-20" />
      </ActionSquare>
    </>
  )
}
