import { useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { Field } from '@/toolkit/controls/Field'
import { useNavigation } from '@/toolkit/pages/navigation'
import { SalonDetailPage } from '../salon/SalonDetailPage'
import { ADDRESS, type Salon, serviceList } from '../shared/DataConfig'
import { Picture } from '../shared/pictures'
import { SalonCard } from '../shared/SalonCard'
import { SectionHeader } from '../shared/SectionHeader'
import { SvgImg } from '../shared/SvgImg'
import { WaveScreen } from '../shared/WaveScreen'
import { PopularSpecialists } from './PopularSpecialists'
import { PromotionSlider } from './PromotionSlider'

export function HomePage() {
  return (
    <WaveScreen title="Find Specialist" class="pb-25">
      <div class="home-sides sideways:grid sideways:grid-cols-2 sideways:gap-x-25">
        <SearchBar />
        <PromotionSlider />
      </div>
      <Section title="Choose Service" class="pt-15">
        <Services />
      </Section>
      <Section title="Popular Specialists" class="pt-15">
        <PopularSpecialists />
      </Section>
      <Section title="Featured Salon">
        <FeaturedSalons />
      </Section>
      <Section title="Daily Deals">
        <DailyDeals />
      </Section>
      <Section title="Recently Visited">
        <RecentlyVisited />
      </Section>
      <Section title="All Shop">
        <AllShops />
      </Section>
    </WaveScreen>
  )
}

function useSalonDetail() {
  const navigation = useNavigation()
  return (salon: Salon) => navigation.push(() => <SalonDetailPage salon={salon} />)
}

const SearchBar = () => (
  <Field
    hint="What do you want to do ?"
    keyboard="email"
    class="h-52 rounded-30 ps-20 pe-6 new-inner-decoration"
    inputClass="text-14 text-primary placeholder:text-on-secondary"
    trailing={
      <button type="button" aria-label="Search" class="sinks rounded-10 bg-background p-10 outer-decoration">
        <SvgImg name="search" class="size-18" />
      </button>
    }
  />
)

interface SectionProps {
  title: string
  class?: string
  children: ComponentChildren
}

const Section = ({ title, class: className = 'pt-25', children }: SectionProps) => (
  <section class={className}>
    <SectionHeader title={title} class="home-sides pb-15" />
    {children}
  </section>
)

/** Classes of a row that scrolls horizontally. The vertical padding keeps shadows from being cut off. */
const STRIP = 'scroll-x -my-15 flex gap-15 home-sides py-15'

function Services() {
  const selectedId = useSignal(1)
  return (
    <div class={STRIP}>
      {serviceList.map(({ id, img, title }) => (
        <button
          key={id}
          type="button"
          aria-pressed={id === selectedId.value}
          class="flex h-100 w-110 shrink-0 flex-col items-center justify-center gap-8 rounded-10 title-medium font-bold text-on-secondary outer-decoration-service transition-shadow duration-300 aria-pressed:new-inner-decoration"
          onClick={() => {
            selectedId.value = id
          }}
        >
          <SvgImg name={img} class="size-34" />
          {title}
        </button>
      ))}
    </div>
  )
}

const featured = [
  { picture: 'shop_1', title: 'Four Season Fashion' },
  { picture: 'shop_2', title: 'Plus Beauty Lounge' },
].map((salon) => ({
  ...salon,
  feature: 'Hair. Nails. Facial',
  address: '27, Plot No. 118, Rosewood Park, 370142',
}))

function FeaturedSalons() {
  const open = useSalonDetail()
  return (
    <div class="flex gap-20 home-sides">
      {featured.map((salon) => (
        <SalonCard
          key={salon.title}
          salon={salon}
          class="flex-1"
          pictureClass="h-130 tablet:h-200"
          onTap={() => open(salon)}
          onLearnMore={() => open(salon)}
        />
      ))}
    </div>
  )
}

const deals = [
  {
    picture: 'shop_4',
    offer: '50% Discount on All kind of Massage',
    shop: 'By Port Sans Massage Center',
  },
  { picture: 'shop_6', offer: '50% OFF on All type of Haircuts', shop: 'By Floyd Barber Shop' },
]

const DailyDeals = () => (
  <div class="flex gap-20 home-sides">
    {deals.map((deal) => (
      <article
        key={deal.shop}
        class="min-w-0 flex-1 rounded-10 text-center text-balance body-small outer-decoration-service"
      >
        <Picture name={deal.picture} class="h-90 rounded-t-10 tablet:h-160" />
        <h3 class="px-8 pt-10 font-bold text-primary">{deal.offer}</h3>
        <p class="mx-8 mt-5 mb-10 line-clamp-2 h-[2lh] text-on-secondary">{deal.shop}</p>
      </article>
    ))}
  </div>
)

const recentlyvisitedlist = [
  { picture: 'shop_7', title: 'Raphael Beauty Shop' },
  { picture: 'shop_10', title: 'Mike Spa Center' },
  { picture: 'shop_14', title: 'Velourine' },
]

const RecentlyVisited = () => (
  <section tabIndex={0} aria-label="Recently Visited" class={STRIP}>
    {recentlyvisitedlist.map((salon) => (
      <article
        key={salon.title}
        class="relative h-180 w-200 shrink-0 wide:grow rounded-10 outer-decoration-service"
      >
        <Picture name={salon.picture} class="size-full rounded-10" />
        <h3 class="absolute inset-x-0 bottom-0 truncate rounded-b-10 px-10 pt-30 pb-10 title-medium font-bold tracking-[-0.3px] text-white dusk">
          {salon.title}
        </h3>
      </article>
    ))}
  </section>
)

const shoplist = ['shop_6', 'shop_11', 'shop_4'].map((name) => ({
  picture: name,
  title: 'Mounrich Spa Services',
  price: '15$',
  rating: '4.8 (1900 ratings)',
  address: ADDRESS,
}))

function AllShops() {
  const open = useSalonDetail()
  return (
    <div class="grid grid-cols-1 gap-20 home-sides wide:grid-cols-3">
      {shoplist.map((shop) => (
        <button
          key={shop.picture}
          type="button"
          class="sinks w-full rounded-10 p-10 body-medium font-bold text-secondary outer-decoration-service"
          onClick={() => open(shop)}
        >
          <Picture name={shop.picture} class="h-150 w-full rounded-10" />
          <h3 class="pt-10 title-medium font-bold text-primary">{shop.title}</h3>
          <span class="flex items-center gap-6 pt-4">
            <span class="me-8">{shop.price}</span>
            <SvgImg name="rating" class="size-18" />
            {shop.rating}
          </span>
          <span class="flex items-center gap-6 pt-4">
            <SvgImg name="location" class="size-18" />
            <span class="min-w-0 truncate">{shop.address}</span>
          </span>
        </button>
      ))}
    </div>
  )
}
