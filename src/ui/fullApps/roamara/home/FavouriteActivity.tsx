import { Icon, MilkButton } from '../shared/buttons'
import { Picture } from '../shared/pictures'
import { GlassBoxFull } from './GlassBoxFull'
import { MenuAndNotifications } from './MenuAndNotifications'

interface FavouriteModel {
  picture: string
  name: string
  location: string
}

const favouriteList: readonly FavouriteModel[] = [
  { name: 'Tower Bridge', location: 'London, United Kingdom', picture: 'favourite_a' },
  { name: 'The CN Tower', location: 'Toronto, ON, Canada', picture: 'favourite_b' },
]

export function FavouriteActivity() {
  return (
    <GlassBoxFull>
      <MenuAndNotifications />
      <h1 class="px-column-[calc(100vw/15.5)] pt-[max(88px,100dvh/8.4,var(--top-inset)+65px)] text-35/46 sideways:pt-25">
        Favourites
      </h1>
      {favouriteList.map((favourite) => (
        <FavouriteItem key={favourite.name} favourite={favourite} />
      ))}
    </GlassBoxFull>
  )
}

const FavouriteItem = ({ favourite }: { favourite: FavouriteModel }) => (
  <article class="milk relative mx-column-20 mt-20 flex last:mb-[calc(110px+var(--bottom-inset))] items-center gap-10 rounded-40 p-15">
    <Picture name={favourite.picture} class="size-80 shrink-0 rounded-25" />
    <div class="min-w-0 grow pb-10">
      <h2 class="text-18/24 font-bold">{favourite.name}</h2>
      <p class="truncate pe-30 text-18/26 text-on-secondary/70">{favourite.location}</p>
    </div>
    <div class="absolute end-0 bottom-0">
      <MilkButton label="Remove">
        <Icon name="remove_fav" class="size-20" />
      </MilkButton>
    </div>
  </article>
)
