import { useNavigation } from '@/toolkit/pages/navigation'
import StarHalfIcon from '~icons/ic/baseline-star-half'
import { Card, CardPicture, CardTexts } from '../shared/Card'
import { ActionSquare } from '../shared/DoctorDesignConfig'
import { Heart } from '../shared/DoctorIcon'
import { Highlighted } from '../shared/searchViews'
import { DoctorTopDoctorDetail } from './DoctorTopDoctorDetail'
import { type CommonModel, isFavorite, toggleFavorite } from './doctors'

/** A doctor in a list, with a heart button. Tapping it doesn't add the doctor to the favourites page. */
export function DoctorRow({ doctor, searchText = '' }: { doctor: CommonModel; searchText?: string }) {
  const navigation = useNavigation()
  const { name, rating, speciality, image } = doctor
  const favorite = isFavorite(doctor)
  return (
    <Card
      label={name}
      class="h-[max(10dvh,84px)]"
      onTap={() =>
        navigation.push(() => (
          <DoctorTopDoctorDetail name={name} rating={rating} speciality={speciality} image={image} />
        ))
      }
    >
      <DoctorSummary doctor={doctor} searchText={searchText} />
      <div class="relative z-2 pe-8">
        <ActionSquare
          label={favorite ? `Remove ${name} from favorites` : `Add ${name} to favorites`}
          onTap={() => toggleFavorite(doctor)}
        >
          <Heart filled={favorite} />
        </ActionSquare>
      </div>
    </Card>
  )
}

export function DoctorSummary({ doctor, searchText }: { doctor: CommonModel; searchText: string }) {
  return (
    <>
      <CardPicture image={doctor.image} />
      <CardTexts>
        <span class="truncate font-bold text-black">
          <Highlighted text={doctor.name} searchText={searchText} />
        </span>
        <RatingText class="text-10">{doctor.rating}</RatingText>
        <span class="truncate text-10 font-bold text-secondary">{doctor.speciality}</span>
      </CardTexts>
    </>
  )
}

export function RatingText({ class: className, children }: { class: string; children: string }) {
  return (
    <span class={`flex items-center gap-4 font-bold text-secondary ${className}`}>
      <StarHalfIcon class="text-12 text-primary rtl:-scale-x-100" />
      {children}
    </span>
  )
}
