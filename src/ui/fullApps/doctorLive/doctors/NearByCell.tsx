import { useSignal } from '@preact/signals'
import { RatingBar } from '@/toolkit/controls/RatingBar'
import { useNavigation } from '@/toolkit/pages/navigation'
import { formatDecimal } from '@/toolkit/texts/numbers'
import { Star } from '../shared/DoctorIcon'
import { Highlighted } from '../shared/searchViews'
import { DoctorTopDoctorDetail } from './DoctorTopDoctorDetail'
import type { NearByModel } from './nearbyDoctors'

/** A doctor's card. The user can change the number of stars, but the new rating is only logged to the console. */
export function NearByCell({ doctor, searchText = '' }: { doctor: NearByModel; searchText?: string }) {
  const navigation = useNavigation()
  const stars = useSignal(doctor.rating)
  const { name, image, speciality, reviews } = doctor
  const rating = `${formatDecimal(doctor.rating)}(${reviews} reviews)`
  return (
    <div class="relative flex min-w-0 flex-col gap-4">
      <button
        type="button"
        aria-label={`${name} ${speciality}`}
        class="ink absolute inset-0 z-1 rounded-10"
        onClick={() =>
          navigation.push(() => (
            <DoctorTopDoctorDetail name={name} rating={rating} speciality={speciality} image={image} />
          ))
        }
      />
      <img src={image} alt="" class="aspect-square w-full rounded-10 object-cover" />
      <p class="truncate pt-4 text-16 font-bold text-on-background">
        <Highlighted text={name} searchText={searchText} />
      </p>
      <p class="truncate font-bold text-secondary">{speciality}</p>
      <div class="relative z-2 flex items-center gap-6 self-start font-bold text-secondary">
        <RatingBar
          rating={stars}
          step={1}
          least={0}
          icon={Star}
          starClass="size-15 pe-[0.5vw] py-8 -my-8"
          onRate={console.log}
        />
        ({reviews})
      </div>
    </div>
  )
}
