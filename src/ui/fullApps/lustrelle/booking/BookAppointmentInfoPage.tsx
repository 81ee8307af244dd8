import { screenSize } from '@/toolkit/device/screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import ArrowIcon from '~icons/ic/baseline-arrow-downward'
import { SalonDetailPage } from '../salon/SalonDetailPage'
import type { Salon } from '../shared/DataConfig'
import { Picture, pictureFiles } from '../shared/pictures'
import { SalonAppBar } from '../shared/SalonAppBar'
import { SvgImg } from '../shared/SvgImg'
import { WideButton } from '../shared/WideButton'
import { BookAppointmentPage } from './BookAppointmentPage'

/** A salon's full-screen picture with a summary, which has a button to book an appointment. */
export function BookAppointmentInfoPage({ salon }: { salon: Salon }) {
  const navigation = useNavigation()
  const { width, height } = screenSize.value
  return (
    <main class="relative size-full">
      <Picture
        name={width > height ? salon.picture : `${salon.picture}_full`}
        alt="The salon"
        class="edge-to-edge h-full"
      />
      <div class="edge-to-edge absolute inset-x-0 bottom-0 h-1/4 dusk" />
      <div class="absolute inset-x-0 top-0">
        <SalonAppBar title="Book Appointment" clear />
      </div>
      <Summary salon={salon} />
      <button
        type="button"
        class="dims absolute inset-x-0 bottom-[min(20px,2dvh)] mx-auto flex w-fit items-center gap-8 p-10 title-medium text-white sideways:end-[55vw]"
        onClick={() => navigation.push(() => <SalonDetailPage salon={salon} />)}
      >
        View More Details
        <ArrowIcon class="text-30" />
      </button>
    </main>
  )
}

function Summary({ salon }: { salon: Salon }) {
  const navigation = useNavigation()
  return (
    <section
      data-preload={pictureFiles('male')}
      class="absolute inset-x-0 bottom-[min(90px,14dvh)] mx-column-30 rounded-30 bg-background px-15 py-20 tracking-[0.5px] shadow-[0_6px_24px_rgb(0_0_0/0.25)] sideways:start-[45vw] sideways:bottom-16 sideways:mx-30"
    >
      <p class="title-medium text-secondary">Hair. Facial</p>
      <h2 class="pt-8 title-large font-bold text-primary">{salon.title}</h2>
      <p class="truncate pt-15 body-medium text-grey">{salon.address}</p>
      <div class="flex items-center gap-8 py-15 body-medium text-black">
        <SvgImg name="rating" class="size-20" />
        4.8 (2.7k)
        <SvgImg name="discount" class="ms-auto size-20" />
        -58%
      </div>
      <WideButton
        class="mt-5 headline-small py-17"
        onTap={() => navigation.push(() => <BookAppointmentPage salon={salon} />)}
      >
        Book Now
      </WideButton>
    </section>
  )
}
