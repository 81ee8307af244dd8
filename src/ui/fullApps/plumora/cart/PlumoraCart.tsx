import type { ComponentChildren } from 'preact'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import AddIcon from '~icons/ic/baseline-add'
import RemoveIcon from '~icons/ic/baseline-remove'
import { PlumoraCheckout } from '../checkout/PlumoraCheckout'
import { PlumoraHome } from '../home/PlumoraHome'
import { PageBar } from '../shared/PageBar'
import { Bill } from './Bill'
import { type CartLine, cart, priceOf, remove, setQty } from './cart'
import { ProductLine } from './ProductLine'

export function PlumoraCart() {
  return (
    <Screen appBar={<PageBar title="Cart" />}>
      {cart.value.length ? (
        <div class="flex size-full flex-col flat:flex-row">
          <div class="scroll-y min-h-0 grow px-column-0 py-4 flat:px-0">
            {cart.value.map((line) => (
              <CartListItem key={line.picture} line={line} />
            ))}
          </div>
          <div class="flex shrink-0 flex-col justify-between flat:w-2/5">
            <Bill sum="Original Price" class="space-y-6 px-column-15 py-8" />
            <ProceedToCheckout />
          </div>
        </div>
      ) : (
        <CartEmpty />
      )}
    </Screen>
  )
}

const CartListItem = ({ line }: { line: CartLine }) => (
  <ProductLine product={line} onRemove={() => remove(line)}>
    <p class="flex items-baseline gap-4">
      <span class="text-11 tracking-[0.7px] line-through">{line.price}</span>
      {line.descprice}
    </p>
    <div class="flex items-center justify-between">
      <Stepper line={line} />
      <span class="title-large">{priceOf(line)}</span>
    </div>
  </ProductLine>
)

const Stepper = ({ line }: { line: CartLine }) => (
  <span class="pointer-events-auto flex items-center gap-8 text-12">
    <StepButton label={`Less ${line.name}`} onTap={() => setQty(line, line.qty - 1)}>
      <RemoveIcon />
    </StepButton>
    <span class="min-w-14 text-center">{line.qty}</span>
    <StepButton label={`More ${line.name}`} onTap={() => setQty(line, line.qty + 1)}>
      <AddIcon />
    </StepButton>
  </span>
)

interface StepButtonProps {
  label: string
  onTap: () => void
  children: ComponentChildren
}

/** A small box that answers to a thumb all the same. */
const StepButton = ({ label, onTap, children }: StepButtonProps) => (
  <button
    type="button"
    aria-label={label}
    class="relative rounded-5 border border-grey p-3 text-12 text-[#666] reach-10"
    onClick={onTap}
  >
    {children}
  </button>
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
