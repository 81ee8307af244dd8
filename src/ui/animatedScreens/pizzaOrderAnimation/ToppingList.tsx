import { useComputed, useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { Pager, type PagerModel, usePager } from '@/toolkit/controls/Pager'
import { useWait } from '@/toolkit/motion/wait'
import { Lottie } from '@/toolkit/pictures/Lottie'
import { toppingInList, toppingsOnPizza } from './choreography'
import { MAX_TOPPINGS, type Order, useEntrance } from './order'
import { type Topping, toppings } from './pizzas'

/** A pager of toppings. A tap on a topping drops it on the pizza, another tap removes it. */
export function ToppingList({ order }: { order: Order }) {
  const style = useEntrance(order, 'toppings')
  const toppingsPageController = usePager(toppings.length, { first: 3 })
  return (
    // `--lift` moves the toppings up on short screens, where the buttons would otherwise cover the largest topping. On
    // a phone in landscape, the topping count moves up, too.
    <section
      class="absolute inset-x-0 top-[76.5dvh] bottom-0 [--lift:max(0px,52px+var(--bottom-inset)-6.2dvh)]"
      style={style}
    >
      <p class="pt-10 text-center text-15/18 text-secondary sideways:-mt-[calc(var(--lift)+5px)]">
        <bdi>
          {order.selectedToppings.value.length}/{MAX_TOPPINGS}
        </bdi>
      </p>
      <Pager
        pager={toppingsPageController}
        fraction={0.235}
        class="absolute! inset-x-0 top-[calc(-0.5dvh-var(--lift))] h-[24.5dvh]"
        label="Toppings"
      >
        {(index) => (
          <ToppingPage
            topping={toppings[index] as Topping}
            index={index}
            pager={toppingsPageController}
            order={order}
          />
        )}
      </Pager>
      {/* A transparent cover, so that touches near the bottom edge don't reach the toppings. */}
      <div class="absolute inset-x-0 top-[15.5dvh] h-[8.5dvh]" />
    </section>
  )
}

interface ToppingPageProps {
  topping: Topping
  index: number
  pager: PagerModel
  order: Order
}

function ToppingPage({ topping, index, pager, order }: ToppingPageProps) {
  const style = useComputed(() => toppingInList(index - pager.position.value))
  const isSelected = useComputed(() => order.selectedToppings.value.includes(topping))
  return (
    <div class="flex size-full items-center justify-center">
      <button
        type="button"
        aria-label={topping.name}
        aria-pressed={isSelected}
        class="w-[min(72%,7.4dvh)] aria-pressed:opacity-50"
        style={style}
        onClick={() => order.toggleTopping(topping)}
      >
        <img src={topping.image} alt="" class="aspect-square w-full" />
      </button>
    </div>
  )
}

/** The toppings that fall on the pizza from the top edge of the page, in front of everything else on the page. */
export function ToppingsAnimation({ order }: { order: Order }) {
  const style = useComputed(() => toppingsOnPizza(order.sizeLayout.value))
  return (
    <div class="pointer-events-none absolute inset-0 will-change-transform" style={style}>
      {toppings.map((topping, index) => (
        <FallingTopping key={topping.name} topping={topping} index={index} order={order} />
      ))}
    </div>
  )
}

function FallingTopping({ topping, index, order }: { topping: Topping; index: number; order: Order }) {
  const isSelected = useComputed(() => order.selectedToppings.value.includes(topping))
  // Load the toppings' animations one by one, so that the page's entrance stays smooth. Until a topping is selected,
  // its animation is transparent instead of hidden, so that the browser keeps its images ready.
  const isReady = useSignal(false)
  const wait = useWait()
  useEffect(() => {
    wait(700 + 300 * index).then(() => {
      isReady.value = true
    })
  }, [])
  return (
    <div class={`absolute inset-0 flex justify-center ${isSelected.value ? '' : 'opacity-0'}`}>
      {isReady.value && (
        <Lottie
          src={topping.dropAnimation}
          progress={order.toppingsAnimationControllers[index]?.progress}
          class="aspect-412/915 h-full shrink-0"
        />
      )}
    </div>
  )
}
