import { Screen } from '@/toolkit/controls/Screen'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { AddButton } from '../shared/AddButton'
import { useEntrance } from '../shared/entrance'
import { BackArrow, PageBar } from '../shared/PageBar'
import { PaymentMethodsActivity } from './PaymentMethodsActivity'

interface PaymentMethod {
  icon: string
  title: string
  number?: string
  isDefault?: boolean
}

const services: readonly PaymentMethod[] = [
  { icon: 'applepay.svg', title: 'Apple Pay', isDefault: true },
  { icon: 'paypal.svg', title: 'Paypal' },
  { icon: 'gpay.svg', title: 'Google pay' },
]

const savedCards: readonly PaymentMethod[] = [
  { icon: 'mastercard.svg', title: 'Corwin Personal', number: 'xxxx 5558' },
  { icon: 'mastercard.svg', title: 'Corwin Business', number: 'xxxx 5558' },
  { icon: 'visacard.svg', title: 'Corwin VISA', number: 'xxxx 5558' },
  { icon: 'aecard.svg', title: 'Corwin AE', number: 'xxxx 5558' },
]

/** The available payment methods. They can't be selected. */
export function PaymentsActivity() {
  const navigation = useNavigation()
  const entrance = useEntrance(11)
  const { slide } = entrance
  return (
    <Screen appBar={<PageBar title="Payment Method" leading={<BackArrow entrance={entrance} />} />}>
      <div class="scroll-y size-full px-column-20 pt-8 pb-[calc(20px+var(--bottom-inset))]">
        {services.map((method, index) => (
          <SlideAnimation key={method.title} {...slide(2 + index, 'fromLeft')}>
            <MethodRow method={method} />
          </SlideAnimation>
        ))}
        <SlideAnimation {...slide(5, 'fromLeft')}>
          <hr class="my-10 border-secondary/50" />
        </SlideAnimation>
        <SlideAnimation {...slide(6, 'fromLeft')}>
          <h2 class="py-10 text-18 font-bold text-heading">Saved Cards</h2>
        </SlideAnimation>
        {savedCards.map((method, index) => (
          <SlideAnimation key={method.title} {...slide(7 + index, 'fromLeft')}>
            <MethodRow method={method} />
          </SlideAnimation>
        ))}
        <SlideAnimation {...slide(11, 'fromBottom')} class="pt-16">
          <AddButton onTap={() => navigation.push(() => <PaymentMethodsActivity />)}>Add more card</AddButton>
        </SlideAnimation>
      </div>
    </Screen>
  )
}

const MethodRow = ({ method }: { method: PaymentMethod }) => (
  <div class="flex h-64 items-center gap-16">
    <span class="flex h-42 w-58 shrink-0 items-center justify-center rounded-8 bg-white">
      <img
        src={`assets/images/fullApps/loomstead/${method.icon}`}
        alt=""
        class="h-34 max-w-42 object-contain"
      />
    </span>
    <p class={`grow text-16/22 text-heading ${method.number ? '' : 'font-bold'}`}>
      {method.title}
      {method.number && <span class="block text-13/18 text-quiet">{method.number}</span>}
    </p>
    {method.isDefault ? (
      <span class="text-12 font-medium text-accent">Default</span>
    ) : (
      <img src="assets/images/fullApps/loomstead/back.svg" alt="" class="size-18 rtl:-scale-x-100" />
    )}
  </div>
)
