import { useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { IconButton } from '@/toolkit/controls/IconButton'
import { Entrance } from '@/toolkit/motion/Entrance'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import HeartOutline from '~icons/ic/baseline-favorite-border'
import HeartIcon from '~icons/ic/round-favorite'
import { BottomPage } from '../bottombar/BottomPage'
import { owner } from '../shared/people'
import { Picture } from '../shared/pictures'
import { Facts } from './Facts'
import type { FeatureView } from './listings'

/**
 * A home's picture and details. The sheet with the details overlaps the picture's lower edge or, on a phone in
 * landscape, its side.
 */
export function KavriHomeDetail({ listing }: { listing: FeatureView }) {
  useStatusBar('light')
  return (
    <main class="relative size-full border-x-0 bg-white [--sheet-top:26.2dvh] sideways:[--sheet-top:0px]">
      <TopImage listing={listing} />
      <div class="scroll-y absolute inset-x-0 top-(--sheet-top) bottom-0 rounded-t-40 bg-white px-column-20 pt-35 pb-[calc(20px+var(--bottom-inset))] sideways:start-[40vw] sideways:rounded-e-0 sideways:rounded-s-40 sideways:ps-20 sideways:pe-[calc(20px+var(--end-inset))] sideways:pt-20">
        <Entrance delay={200} class="pb-20">
          <Owner />
        </Entrance>
        <HomeFacts listing={listing} />
      </div>
    </main>
  )
}

function TopImage({ listing }: { listing: FeatureView }) {
  const like = useSignal(listing.like)
  return (
    <div class="relative h-[33dvh] sideways:h-full sideways:w-[calc(40vw+40px)]">
      <Picture name={listing.image} class="size-full" />
      <div class="absolute inset-x-0 top-0 h-100 bg-linear-to-b from-black/30 to-transparent" />
      <div class="absolute inset-x-12 ms-(--start-inset) top-[max(20px,var(--top-inset))] flex justify-between text-white sideways:end-52">
        <BackButton class="[&>svg]:box-content [&>svg]:rounded-8 [&>svg]:bg-white/38 [&>svg]:p-6 [&>svg]:text-20" />
        <IconButton
          label={like.value ? 'Unlike' : 'Like'}
          class="[&>svg]:box-content [&>svg]:rounded-full [&>svg]:bg-white/38 [&>svg]:p-6 [&>svg]:text-20"
          onTap={() => {
            like.value = !like.value
          }}
        >
          {like.value ? <HeartIcon class="text-accent" /> : <HeartOutline />}
        </IconButton>
      </div>
      {/* This button does nothing: homes can't be rented in the demo. */}
      <button
        type="button"
        class="ink absolute start-20 ms-(--start-inset) top-[calc(var(--sheet-top)-44px)] sideways:top-auto sideways:bottom-20 h-32 rounded-full bg-primary px-16 text-12 text-white"
      >
        Rent
      </button>
    </div>
  )
}

/** A button that shows the home's owner. It opens the messages in place of this page, so going back skips this page. */
function Owner() {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      class="ink flex h-[max(9dvh,68px)] w-full items-center gap-12 rounded-15 bg-secondary px-15"
      onClick={() => navigation.replace(() => <BottomPage from={2} to={3} />)}
    >
      <Picture name={owner.image} class="size-45 rounded-10" />
      <span class="grow">
        <strong class="block text-12/18 font-semibold">{owner.name}</strong>
        <span class="text-10/14 text-muted">Property Owner</span>
      </span>
      <span class="flex size-30 items-center justify-center rounded-10 bg-black">
        <img src="assets/images/fullApps/nestora/navi.chat.svg" alt="Messages" class="size-18" />
      </span>
    </button>
  )
}

const HomeFacts = ({ listing }: { listing: FeatureView }) => (
  <div class="rounded-15 bg-secondary p-15 text-12/18">
    <FactGroup delay={400}>
      <dl class="grid grid-cols-[1fr_auto]">
        <dt class="text-16/22 font-bold">{listing.title}</dt>
        <dd class="text-end text-12/22 text-accent">{listing.rs}</dd>
        <dt class="font-bold">{listing.des}</dt>
        <dd class="text-end text-10/18 text-quiet">/Month</dd>
      </dl>
    </FactGroup>
    <FactGroup delay={500}>
      <Facts listing={listing} />
    </FactGroup>
    <FactGroup delay={600} title="Property Description">
      4BHK Apartment with 4 Beds and 3 Bath with great Balcony View.{' '}
    </FactGroup>
    <FactGroup delay={700} title="Furnishing">
      <Checks names={['Furnished']} />
    </FactGroup>
    <FactGroup delay={800} title="Amenities">
      <Checks names={['Gym', 'Balcony', 'CCTV']} />
    </FactGroup>
    <FactGroup delay={900} title="Photos">
      <Photos />
    </FactGroup>
  </div>
)

interface FactGroupProps {
  delay: number
  title?: string
  children: ComponentChildren
}

/** A group of facts. A line separates it from the group above. */
const FactGroup = ({ delay, title, children }: FactGroupProps) => (
  <Entrance delay={delay} class="border-line py-10 not-first:border-t">
    {title && <h2 class="pb-4 text-14/20 font-semibold">{title}</h2>}
    {children}
  </Entrance>
)

const Checks = ({ names }: { names: readonly string[] }) => (
  <ul class="flex gap-20 text-[#6b6b6b]">
    {names.map((name) => (
      <li key={name} class="flex items-center gap-6">
        <img src="assets/images/fullApps/nestora/images/detail.check.png" alt="" class="size-30" />
        {name}
      </li>
    ))}
  </ul>
)

const Photos = () => (
  <div class="flex gap-10">
    {[2, 3, 4, 5].map((number) => (
      <div key={number} class="relative aspect-square max-w-70 grow basis-0">
        <Picture name={`list_img_${number}`} class="size-full rounded-10" />
        {number === 5 && (
          <p class="absolute inset-0 flex items-center justify-center rounded-10 bg-black/54 text-center whitespace-pre-line text-white">
            {'4+ \n More'}
          </p>
        )}
      </div>
    ))}
  </div>
)
