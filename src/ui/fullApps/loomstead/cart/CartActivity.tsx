import { Screen } from '@/toolkit/controls/Screen'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { AmountCard } from '../products/AmountCard'
import { EmptyNote } from '../shared/EmptyNote'
import { useEntrance } from '../shared/entrance'
import { PageBar } from '../shared/PageBar'
import { CheckoutActivity } from './CheckoutActivity'
import { cart, remove } from './cart'
import { TotalPrice } from './TotalPrice'

export function CartActivity() {
  const navigation = useNavigation()
  const { slide } = useEntrance(cart.peek().length)
  return (
    <Screen appBar={<PageBar title="My Cart" />}>
      <div class="flex size-full flex-col pb-[calc(var(--bar-height)+var(--bottom-inset))]">
        <div class="scroll-y flex min-h-0 grow flex-col px-column-20 pt-16">
          {cart.value.map((line, index) => (
            <SlideAnimation key={line.name} {...slide(index, 'fromBottom')} class="pb-16">
              <AmountCard line={line} onRemove={() => remove(line)} />
            </SlideAnimation>
          ))}
          {!cart.value.length && <EmptyNote>Your cart is empty</EmptyNote>}
        </div>
        {cart.value.length > 0 && (
          <TotalPrice>
            <button
              type="button"
              class="ink h-44 rounded-20 bg-primary px-26 text-16 font-medium text-white"
              onClick={() => navigation.push(() => <CheckoutActivity />)}
            >
              Checkout
            </button>
          </TotalPrice>
        )}
      </div>
    </Screen>
  )
}
