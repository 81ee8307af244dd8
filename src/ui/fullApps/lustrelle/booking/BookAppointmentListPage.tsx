import { useComputed } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { screenSize } from '@/toolkit/device/screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { SalonDetailPage } from '../salon/SalonDetailPage'
import { bookappointmentlist } from '../shared/DataConfig'
import { SalonAppBar } from '../shared/SalonAppBar'
import { SalonCard } from '../shared/SalonCard'
import { BookAppointmentInfoPage } from './BookAppointmentInfoPage'

/** The salons at which an appointment can be booked. A taller screen has taller cards. */
export function BookAppointmentListPage() {
  const navigation = useNavigation()
  const shape = useComputed(() => `--shape:${(screenSize.value.width * 1.27) / screenSize.value.height}`)
  return (
    <Screen appBar={<SalonAppBar title="Book Appointment" notification />} behindBars>
      <div class="scroll-y size-full px-10 pt-165 pb-20" style={shape}>
        <div class="grid grid-cols-2 gap-x-15 gap-y-20">
          {bookappointmentlist.map((salon) => (
            <SalonCard
              key={salon.imgurl}
              salon={salon}
              class="aspect-(--shape) min-h-240"
              pictureClass="min-h-0 grow basis-0"
              onTap={() => navigation.push(() => <BookAppointmentInfoPage {...salon} />)}
              onLearnMore={() => navigation.push(() => <SalonDetailPage {...salon} />)}
            />
          ))}
        </div>
      </div>
    </Screen>
  )
}
