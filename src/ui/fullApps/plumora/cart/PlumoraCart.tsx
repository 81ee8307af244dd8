import { useSignal } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { PlumoraCheckout } from '../checkout/PlumoraCheckout'
import { PlumoraHome } from '../home/PlumoraHome'
import { Amount } from '../shared/Amount'
import { PageBar } from '../shared/PageBar'
import { type CartLine, cartLines } from './cartLines'
import { ProductLine, Stepper } from './ProductLine'

/** Four lines, each time it opens. Lines can be removed; the amounts below them are fixed. */
export function PlumoraCart() {
  const cartList = useSignal(cartLines)
  const remove = (line: CartLine) => {
    cartList.value = cartList.value.filter((other) => other !== line)
  }
  return (
    <Screen appBar={<PageBar title="Cart" />}>
      {cartList.value.length ? (
        <div class="flex size-full flex-col">
          <div class="scroll-y min-h-0 grow px-column-0 py-4">
            {cartList.value.map((line) => (
              <CartListItem key={line.picture} line={line} onRemove={() => remove(line)} />
            ))}
          </div>
          <PriceSummary />
          <ProceedToCheckout />
        </div>
      ) : (
        <CartEmpty />
      )}
    </Screen>
  )
}

const CartListItem = ({ line, onRemove }: { line: CartLine; onRemove: () => void }) => (
  <ProductLine product={line} onRemove={onRemove}>
    <p class="flex items-baseline gap-4">
      <span class="text-11 tracking-[0.7px] line-through">{line.price}</span>
      {line.descprice}
    </p>
    <div class="flex items-center justify-between">
      <Stepper count={line.qty} />
      <span class="title-large">{line.totle}</span>
    </div>
  </ProductLine>
)

const PriceSummary = () => (
  <dl class="space-y-6 px-column-15 py-8">
    <Amount label="Original Price" amount="$8500" />
    <Amount label="Delivery Charge" amount="$150" />
    <Amount label="Tax(18%)" amount="$1530" />
    <hr class="border-black" />
    <Amount label="Total Price" amount="$10180" class="title-medium font-bold" />
  </dl>
)

function ProceedToCheckout() {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      class="ink brand-gradient box-content h-55 shrink-0 pb-(--bottom-inset) text-center text-16 text-white"
      onClick={() => navigation.push(() => <PlumoraCheckout />)}
    >
      Proceed to Checkout
    </button>
  )
}

function CartEmpty() {
  const navigation = useNavigation()
  return (
    <div class="scroll-y flex size-full flex-col items-center px-20 text-center">
      <img
        src="assets/images/fullApps/plumora/empty_cart.png"
        alt=""
        class="mt-auto w-full max-w-360 object-contain"
      />
      <h2 class="headline-small pt-20 text-primary">Your Cart Is Empty</h2>
      <p class="title-large pt-10 font-normal text-[#666]">
        Looking like you haven't added anything to your cart yet
      </p>
      <button
        type="button"
        class="dims brand-gradient title-large mt-20 mb-auto h-45 w-[70vw] max-w-336 shrink-0 rounded-50 text-center font-normal text-white"
        onClick={() => navigation.pushAbove('/', () => <PlumoraHome />)}
      >
        Shop Now
      </button>
    </div>
  )
}
