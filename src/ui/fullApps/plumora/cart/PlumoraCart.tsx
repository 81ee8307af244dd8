import { useSignal } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { PlumoraCheckout } from '../checkout/PlumoraCheckout'
import { PlumoraHome } from '../home/PlumoraHome'
import { Amount } from '../shared/Amount'
import { PageBar } from '../shared/PageBar'
import { billOf, type CartLine, cartLines, priceOf } from './cartLines'
import { ProductLine, Stepper } from './ProductLine'

/** The shopping cart. It opens with the same products each time, even if some have been removed before. */
export function PlumoraCart() {
  const cartList = useSignal(cartLines)
  const remove = (line: CartLine) => {
    cartList.value = cartList.value.filter((other) => other !== line)
  }
  return (
    <Screen appBar={<PageBar title="Cart" />}>
      {cartList.value.length ? (
        <div class="flex size-full flex-col sideways:flex-row">
          <div class="scroll-y min-h-0 grow px-column-0 py-4 sideways:px-0">
            {cartList.value.map((line) => (
              <CartListItem key={line.picture} line={line} onRemove={() => remove(line)} />
            ))}
          </div>
          <div class="flex shrink-0 flex-col justify-between sideways:w-2/5">
            <PriceSummary lines={cartList.value} />
            <ProceedToCheckout lines={cartList.value} />
          </div>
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
      <s class="text-11 tracking-[0.7px]">{line.price}</s>
      {line.descprice}
    </p>
    <div class="flex items-center justify-between">
      <Stepper name={line.name} count={line.qty} />
      <span class="title-large">{priceOf(line)}</span>
    </div>
  </ProductLine>
)

function PriceSummary({ lines }: { lines: readonly CartLine[] }) {
  const { price, delivery, tax, total } = billOf(lines)
  return (
    <div class="space-y-6 px-column-15 py-8">
      <dl class="space-y-6">
        <Amount label="Original Price" amount={`$${price}`} />
        <Amount label="Delivery Charge" amount={`$${delivery}`} />
        <Amount label="Tax(18%)" amount={`$${tax}`} />
      </dl>
      <hr class="border-black" />
      <dl>
        <Amount label="Total Price" amount={`$${total}`} class="title-medium font-bold" />
      </dl>
    </div>
  )
}

function ProceedToCheckout({ lines }: { lines: readonly CartLine[] }) {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      class="ink brand-gradient -me-(--end-inset) box-content h-55 shrink-0 pb-(--bottom-inset) text-center text-16 text-white"
      onClick={() => navigation.push(() => <PlumoraCheckout lines={lines} />)}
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
        onClick={() => navigation.replaceAbove('/', () => <PlumoraHome />)}
      >
        Shop Now
      </button>
    </div>
  )
}
