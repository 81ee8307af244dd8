import { Screen } from '@/toolkit/controls/Screen'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { AmountCard } from '../products/AmountCard'
import { cartList } from '../products/products'
import { useEntrance } from '../shared/entrance'
import { PageBar } from '../shared/PageBar'
import { CheckoutActivity } from './CheckoutActivity'
import { TotalPrice } from './TotalPrice'

/**
 * The cart. It always has the same three chairs, whatever the user adds to it. Changing a quantity replays the entrance
 * animation.
 */
export function CartActivity() {
  const navigation = useNavigation()
  const { slide, replay, moving } = useEntrance(cartList.length)
  const sum = cartList.reduce((sum, { price, qty }) => sum + Number(price.slice(1)) * qty.value, 0)
  const total = `$${sum.toFixed(2)}`
  return (
    <Screen appBar={<PageBar title="My Cart" />}>
      <div class="flex size-full flex-col pb-[calc(var(--bar-height)+var(--bottom-inset))]">
        <div data-moving={moving} class="scroll-y min-h-0 grow px-column-20 pt-16">
          {cartList.map((line, index) => (
            <SlideAnimation key={line.name} {...slide(index, 'fromBottom')} class="pb-16">
              <AmountCard line={line} onStep={replay} />
            </SlideAnimation>
          ))}
        </div>
        <TotalPrice total={total}>
          <button
            type="button"
            class="ink h-44 rounded-20 bg-primary px-26 text-16 font-medium text-white"
            onClick={() => navigation.push(() => <CheckoutActivity total={total} />)}
          >
            Checkout
          </button>
        </TotalPrice>
      </div>
    </Screen>
  )
}
