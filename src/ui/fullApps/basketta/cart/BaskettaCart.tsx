import { useSignal } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { formatDecimal } from '@/toolkit/texts/numbers'
import { BaskettaCheckout } from '../checkout/BaskettaCheckout'
import { BaskettaHome } from '../home/BaskettaHome'
import { BaskettaAppbar } from '../shared/BaskettaAppbar'
import { BottomButton, PrimaryButton } from '../shared/PrimaryButton'
import { CartRow } from './CartRow'
import { type Bill, billOf, type CartLine, cartLines } from './cartLines'

/** The cart, which contains the same products each time it opens. */
export function BaskettaCart() {
  const navigation = useNavigation()
  const lines = useSignal(cartLines)
  const bill = billOf(lines.value)
  const setCount = ({ name }: CartLine, count: number) => {
    lines.value = lines.value.map((line) => (line.name === name ? { ...line, count } : line))
  }
  const remove = ({ name }: CartLine) => {
    lines.value = lines.value.filter((line) => line.name !== name)
  }
  return (
    <Screen appBar={<BaskettaAppbar title="Cart" />}>
      {lines.value.length ? (
        <div class="flex size-full flex-col landscape:flex-row">
          <div class="scroll-y min-h-0 grow py-8">
            {lines.value.map((line) => (
              <CartRow
                key={line.name}
                line={line}
                onCount={(count) => setCount(line, count)}
                onRemove={() => remove(line)}
              />
            ))}
          </div>
          <div class="shrink-0 landscape:w-2/5">
            <Amounts bill={bill} />
            <BottomButton onTap={() => navigation.push(() => <BaskettaCheckout bill={bill} />)}>
              CHECKOUT
            </BottomButton>
          </div>
        </div>
      ) : (
        <CartEmpty />
      )}
    </Screen>
  )
}

const Amounts = ({ bill }: { bill: Bill }) => (
  <div class="space-y-4 px-column-20 pt-8">
    <dl class="space-y-4">
      <Amount label="Total Price" amount={bill.price} />
      <Amount label="Delivery Charge" amount={bill.delivery} />
      <Amount label="Discount" amount={bill.discount} />
    </dl>
    <hr class="mx-20 border-black/12" />
    <dl>
      <Amount label="Grand Total" amount={bill.grandTotal} class="title-medium font-bold" />
    </dl>
  </div>
)

interface AmountProps {
  label: string
  amount: number
  class?: string
}

const Amount = ({ label, amount, class: className = '' }: AmountProps) => (
  <div class={`flex justify-between ${className}`}>
    <dt>{label}</dt>
    <dd>
      <bdi>$ {formatDecimal(amount)}</bdi>
    </dd>
  </div>
)

function CartEmpty() {
  const navigation = useNavigation()
  return (
    <div class="scroll-y flex size-full flex-col items-center px-column-20 text-center">
      <img
        src="assets/images/fullApps/basketta/emptycart.svg"
        alt=""
        class="mt-auto w-300 max-w-full shrink-0 pt-20"
      />
      <h2 class="headline-small pt-20 text-primary">Your Cart Is Empty</h2>
      <p class="title-large pt-10 text-center font-normal text-balance text-quiet">
        Looking like you haven't added anything to your cart yet
      </p>
      <PrimaryButton
        class="title-large mt-28 mb-auto h-45 w-[70vw] max-w-320 font-normal"
        onTap={() => navigation.replaceAbove('/', () => <BaskettaHome />)}
      >
        Shop Now
      </PrimaryButton>
      <div class="h-20 shrink-0" />
    </div>
  )
}
