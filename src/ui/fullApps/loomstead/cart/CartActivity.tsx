import { Screen } from '@/toolkit/controls/Screen'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { AmountCard } from '../products/AmountCard'
import { cartList } from '../products/products'
import { useEntrance } from '../shared/entrance'
import { PageBar } from '../shared/PageBar'
import { CheckoutActivity } from './CheckoutActivity'
import { TotalPrice } from './TotalPrice'

/** Three chairs, whatever was put into the cart. Every change of an amount lets them come in again. */
export function CartActivity() {
  const navigation = useNavigation()
  const { slide, replay } = useEntrance(cartList.length)
  return (
    <Screen appBar={<PageBar title="My Cart" />}>
      <div class="scroll-y flex size-full flex-col pb-(--bar-height)">
        <div class="min-h-[calc(100dvh/1.6)] shrink-0 grow px-column-20 pt-16">
          {cartList.map((line, index) => (
            <SlideAnimation key={line.name} {...slide(index, 'fromBottom')} class="pb-16">
              <AmountCard line={line} onStep={replay} />
            </SlideAnimation>
          ))}
        </div>
        <TotalPrice>
          <button
            type="button"
            class="ink h-44 rounded-20 bg-primary px-26 text-16 font-medium text-white"
            onClick={() => navigation.push(() => <CheckoutActivity />)}
          >
            Checkout
          </button>
        </TotalPrice>
      </div>
    </Screen>
  )
}
