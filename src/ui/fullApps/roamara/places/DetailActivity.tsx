import { type Signal, useSignal } from '@preact/signals'
import { LongText } from '@/toolkit/controls/LongText'
import { useNavigation } from '@/toolkit/pages/navigation'
import FavouriteIcon from '~icons/ic/baseline-favorite-border'
import { MainActivity } from '../home/MainActivity'
import { FloatingBar, GlassBackButton, GlassButton, Icon } from '../shared/buttons'
import { PicturePage } from '../shared/PicturePage'
import { Picture } from '../shared/pictures'
import { DetailTabs } from './DetailTabs'
import { PreviewActivity } from './PreviewActivity'
import { type Place, type PlaceKey, placeAt } from './places'

export function DetailActivity(key: PlaceKey) {
  const navigation = useNavigation()
  const place = placeAt(key)
  const image = useSignal(place.picture)
  const openPreview = () => navigation.push(() => <PreviewActivity {...key} />)
  return (
    <PicturePage
      bar={<DetailBar />}
      picture={
        <>
          <button type="button" aria-label="Pictures" class="block size-full" onClick={openPreview}>
            <Picture name={image.value} class="size-full" />
          </button>
          <PictureStrip previews={place.previews} image={image} onMore={openPreview} />
        </>
      }
    >
      <Description place={place} />
      <DetailTabs reviews={place.reviews} />
    </PicturePage>
  )
}

function DetailBar() {
  const navigation = useNavigation()
  return (
    <FloatingBar>
      <GlassBackButton />
      <GlassButton
        label="Favourites"
        onTap={() => navigation.replace(() => <MainActivity initialIndex={2} />)}
      >
        <FavouriteIcon />
      </GlassButton>
    </FloatingBar>
  )
}

interface PictureStripProps {
  previews: readonly string[]
  image: Signal<string>
  onMore: () => void
}

const SHOWN = 3

/** Thumbnails that show their picture in the header when tapped, and a button with the number of further pictures. */
const PictureStrip = ({ previews, image, onMore }: PictureStripProps) => (
  <div class="absolute start-[calc(10px+var(--start-inset))] end-10 bottom-[max(20px,14.6dvh-80px)] mx-auto flex max-w-440 justify-between">
    {previews.slice(0, SHOWN).map((preview, index) => (
      <button
        key={preview}
        type="button"
        aria-label={`Picture ${index + 1}`}
        class="glass-box ink size-80 rounded-20 p-4 shadow-[0_1px_8px_#102a3b26]"
        onClick={() => {
          image.value = preview
        }}
      >
        <Picture name={preview} class="size-full rounded-14" />
      </button>
    ))}
    <button
      type="button"
      class="glass-box ink size-80 rounded-20 p-4 shadow-[0_1px_8px_#102a3b26]"
      onClick={onMore}
    >
      <Picture name={previews[1] as string} class="size-full rounded-14" />
      <span class="absolute inset-4 flex items-center justify-center rounded-14 bg-black/50 text-18 font-medium text-white">
        +{previews.length - SHOWN}
      </span>
    </button>
  </div>
)

const Description = ({ place }: { place: Place }) => (
  <section class="px-column-20 pt-15 text-on-secondary">
    <h1 class="text-30/38 text-on-background">{place.name}</h1>
    <p>
      <b class="text-25/32">{place.price}</b>/person
    </p>
    <div class="my-15 flex h-50 gap-20">
      <button
        type="button"
        aria-label="Favourite"
        class="ink flex w-50 items-center justify-center rounded-20 bg-grey/20 text-on-background"
      >
        <Icon name="heart" class="size-24" />
      </button>
      <button type="button" class="ink grow rounded-20 bg-primary text-center text-20 text-white">
        Book now
      </button>
    </div>
    <LongText lines={5} below more="Read More..." less="Read Less" moreClass="self-end py-6">
      {place.text}
    </LongText>
  </section>
)
