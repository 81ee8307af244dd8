import type { ComponentChildren } from 'preact'
import { LongText } from '@/toolkit/controls/LongText'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import ClockIcon from '~icons/ic/baseline-access-time-filled'
import DotIcon from '~icons/ic/baseline-circle'
import TagIcon from '~icons/ic/baseline-sell'
import EyeIcon from '~icons/ic/baseline-visibility'
import { BookAppointmentPage } from '../booking/BookAppointmentPage'
import type { Salon } from '../shared/DataConfig'
import { Picture, pictureFiles } from '../shared/pictures'
import { RoundButton } from '../shared/RoundBackBar'
import { SectionHeader } from '../shared/SectionHeader'
import { SvgImg } from '../shared/SvgImg'
import { WideButton } from '../shared/WideButton'
import { HairStyles } from './HairStyles'
import { Reviews } from './Reviews'
import { Specialists } from './Specialists'
import { ServiceChoices, ServicePictures } from './services'

/** A salon's details below its picture or, on a phone in landscape, beside it. All salons have the same services. */
export function SalonDetailPage({ salon }: { salon: Salon }) {
  useStatusBar('light', '--primary')
  const navigation = useNavigation()
  return (
    <main
      class="relative size-full border-x-0 [--sheet:min(196px,35dvh)]"
      data-preload={pictureFiles('male')}
    >
      <Picture
        name={salon.picture}
        alt="The salon"
        class="h-[calc(28px+var(--sheet))] w-full sideways:h-full sideways:w-[40vw]"
      />
      <div class="absolute inset-x-20 ms-(--start-inset) top-[max(56px,8px+var(--top-inset))] flex justify-between sideways:end-[calc(62vw+20px)] sideways:top-[max(16px,8px+var(--top-inset))]">
        <RoundButton label="Back" icon="back01" onTap={() => navigation.pop()} />
        <RoundButton label="Map" icon="Map" />
      </div>
      <div class="scroll-y absolute inset-x-0 top-(--sheet) bottom-0 rounded-t-30 bg-background pe-(--end-inset) pt-25 pb-10 sideways:start-[38vw] sideways:top-0 sideways:rounded-none sideways:rounded-s-30">
        <Summary salon={salon} />
        <Heading>About</Heading>
        <LongText
          lines={10}
          more=" ...Read more"
          less=" Read less"
          class="px-column-20 text-16/24 tracking-[0.5px] whitespace-pre-line text-on-secondary"
        >
          {ABOUT}
        </LongText>
        <Heading>Opening Hours</Heading>
        <OpeningHours />
        <Heading>Our Services</Heading>
        <ServiceChoices />
        <HairStyles />
        <div class="stays px-column-30 py-20">
          <WideButton onTap={() => navigation.push(() => <BookAppointmentPage salon={salon} />)}>
            Continue Booking
          </WideButton>
        </div>
        <SectionHeader title="Choose Service" class="px-column-20 py-15" />
        <ServicePictures />
        <SectionHeader title="Our Specialist" class="px-column-20 py-15" />
        <Specialists />
        <Heading>Review</Heading>
        <Reviews />
      </div>
    </main>
  )
}

const Heading = ({ children }: { children: string }) => (
  <h2 class="section-title px-column-20 pt-20 pb-10">{children}</h2>
)

const Summary = ({ salon }: { salon: Salon }) => (
  <section class="px-column-20 body-medium tracking-[0.5px] text-on-secondary">
    <h1 class="headline-small font-bold text-primary">{salon.title}</h1>
    <p class="truncate title-medium">{salon.address}</p>
    <div class="grid grid-cols-2 items-center gap-x-5 gap-y-12 pt-15 text-[clamp(11px,3.3vw,14px)] tracking-[0]">
      <Fact icon={<ClockIcon class="text-20 text-primary" />}>[ Open Today ]</Fact>
      <Fact icon={<TagIcon class="text-20 text-primary" />}>
        <b class="text-primary">-58%</b>(6 pax available)
      </Fact>
      <Fact icon={<SvgImg name="rating" class="size-20" />}>4.7(2.7k)</Fact>
      <Fact icon={<EyeIcon class="text-20 text-secondary" />}>10k Views</Fact>
    </div>
  </section>
)

const Fact = ({ icon, children }: { icon: ComponentChildren; children: ComponentChildren }) => (
  <p class="flex items-center gap-8 whitespace-nowrap">
    {icon}
    <span>{children}</span>
  </p>
)

const ABOUT = `Lorem Ipsum has been the industry's standard dummy text ever since the 1500s, when an unknown printer took a galley of type and scrambled it to make a type specimen book. It has survived not only five centuries, but also the leap into electronic typesetting, remaining essentially unchanged.

It was popularised in the 1960s with the release of sheets containing Lorem Ipsum passages, and more recently with desktop publishing software which sets such a text by itself, including many versions of it.`

const hours = [
  ['Monday - Friday', '08:00am - 03:00pm'],
  ['Saturday - Sunday', '09:00am - 02:00pm'],
]

const OpeningHours = () => (
  <dl class="grid grid-cols-2 gap-10 px-column-20">
    {hours.map(([days, time]) => (
      <div key={days} class="flex gap-10 whitespace-nowrap">
        <DotIcon class="mt-7 text-10 text-primary" />
        <div>
          <dt class="text-[clamp(13px,3.8vw,16px)] text-on-secondary">{days}</dt>
          <dd class="pt-8 text-[clamp(12px,3.3vw,14px)] font-bold text-primary">{time}</dd>
        </div>
      </div>
    ))}
  </dl>
)
