import { useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { type AnimationControls, useAnimation } from '@/toolkit/motion/animation'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import ForwardIcon from '~icons/ic/baseline-arrow-forward-ios'
import { CabrovaChooseDesScreen } from '../ride/CabrovaChooseDesScreen'
import type { Ride } from '../ride/trip'
import { BigButton } from '../shared/BigButton'
import { Page } from '../shared/Page'
import { Picture, pictureFiles } from '../shared/pictures'
import { CabrovaNewPayMethod } from './CabrovaNewPayMethod'

interface Method {
  name: string
  picture: string
  text: string
}

const methods: readonly Method[] = [
  { name: 'Master card', picture: 'logo_master', text: '   **** **** 0568' },
  { name: 'Visa card', picture: 'logo_visa', text: '   **** **** 0568' },
  { name: 'Cash', picture: 'logo_cash', text: '   Cash' },
]

/** Selecting a method only highlights it. If a `ride` is being booked, the next page continues the booking. */
export function CabrovaPaymentMethod({ ride }: { ride?: Ride }) {
  const navigation = useNavigation()
  const slideIn = useAnimation(2000)
  const chosen = useSignal('Master card')
  return (
    <Page
      title="Payment Method"
      backToHome
      class="flex flex-col gap-15 pt-[5dvh] pb-[calc(20px+var(--bottom-inset))]"
    >
      <h2 class="px-(--side) text-16 font-bold text-on-primary">PAYMENT METHOD</h2>
      {methods.map(({ name, picture, text }) => (
        <Row
          key={name}
          checked={chosen.value === name}
          slideIn={slideIn}
          onTap={() => {
            chosen.value = name
          }}
        >
          <Picture
            name={picture}
            alt={picture === 'logo_cash' ? '' : name}
            class="h-20 w-33 object-contain"
          />
          <span class="grow whitespace-pre rtl:ps-12">{text}</span>
          {chosen.value === name && (
            <img src="assets/images/fullApps/cabrova/check_icon.svg" alt="" class="size-24" />
          )}
        </Row>
      ))}
      <Row
        slideIn={slideIn}
        preload={pictureFiles('card_master', 'card_visa')}
        onTap={() => navigation.push(() => <CabrovaNewPayMethod ride={ride} />)}
      >
        <img src="assets/images/fullApps/cabrova/add_icon.svg" alt="" class="size-33" />
        <span class="grow ps-12">Add Payment Method</span>
        <ForwardIcon class="text-16 rtl:-scale-x-100" />
      </Row>
      <SlideAnimation
        position={5}
        itemCount={15}
        slideDirection="fromBottom"
        animationController={slideIn}
        class="stays mt-auto"
      >
        <BigButton onTap={() => navigation.push(() => <CabrovaChooseDesScreen ride={ride} />)}>
          APPLY
        </BigButton>
      </SlideAnimation>
    </Page>
  )
}

interface RowProps {
  /** Whether the row is selected. Left out for the row that only opens a page. */
  checked?: boolean
  /** Value of `data-preload`: the first pictures on the page that the row opens. */
  preload?: string
  slideIn: AnimationControls
  onTap: () => void
  children: ComponentChildren
}

const Row = ({ checked, preload, slideIn, onTap, children }: RowProps) => (
  <SlideAnimation position={5} itemCount={15} slideDirection="fromLeft" animationController={slideIn}>
    <button
      type="button"
      aria-pressed={checked}
      data-preload={preload}
      class="ink mx-(--side) flex h-56 w-(--column) items-center rounded-10 bg-[#f6f6f6] px-16 text-15 font-semibold text-on-primary"
      onClick={onTap}
    >
      {children}
    </button>
  </SlideAnimation>
)
