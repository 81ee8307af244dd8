import { useComputed } from '@preact/signals'
import { screenSize } from '@/toolkit/device/screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { SalonDetailPage } from '../salon/SalonDetailPage'
import { ADDRESS } from '../shared/DataConfig'
import { pictureFiles } from '../shared/pictures'
import { SalonCard } from '../shared/SalonCard'
import { WaveScreen } from '../shared/WaveScreen'
import { BookAppointmentInfoPage } from './BookAppointmentInfoPage'

/**
 * Returns the height of a card in px. It grows with the height of the screen, but is at least 240 px, enough for the
 * texts and some of the picture.
 */
const cardHeight = ({ width, height }: { width: number; height: number }) =>
  Math.max(240, (((width - 35) / 2) * height) / (1.27 * width))

const bookable = (name: string, title: string) => ({
  picture: name,
  title,
  feature: 'Hair. Nail. Facial',
  address: ADDRESS,
})

const bookappointmentlist = [
  bookable('shop_4', 'Four Season  Fashion'), // sic: two spaces
  bookable('shop_11', 'Plush Beauty Lounge'),
  bookable('shop_6', 'Four Season  Fashion'),
  bookable('shop_14', 'Plush Beauty Lounge'),
  bookable('shop_10', 'Four Season  Fashion'),
  bookable('shop_7', 'Plush Beauty Lounge'),
]

/** The salons at which an appointment can be booked. */
export function BookAppointmentListPage() {
  const navigation = useNavigation()
  const cards = useComputed(() => `--card:${cardHeight(screenSize.value)}px`)
  return (
    <WaveScreen title="Book Appointment" class="px-10 pb-20">
      <div class="grid grid-cols-2 gap-x-15 gap-y-20 landscape:grid-cols-3" style={cards}>
        {bookappointmentlist.map((salon) => (
          <SalonCard
            key={salon.picture}
            salon={salon}
            preload={pictureFiles(`${salon.picture}_full`)}
            class="h-(--card)"
            pictureClass="min-h-0 grow basis-0"
            onTap={() => navigation.push(() => <BookAppointmentInfoPage salon={salon} />)}
            onLearnMore={() => navigation.push(() => <SalonDetailPage salon={salon} />)}
          />
        ))}
      </div>
    </WaveScreen>
  )
}
