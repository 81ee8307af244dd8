import { useComputed } from '@preact/signals'
import { BackButton } from '@/toolkit/controls/BackButton'
import { IconButton } from '@/toolkit/controls/IconButton'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import CartIcon from '~icons/ic/outline-shopping-cart'
import { sizeMarker, title } from './choreography'
import { type Order, useEntrance, useOrder } from './order'
import { PizzaWithPanAndLeaf } from './PizzaWithPanAndLeaf'
import { Stars } from './Stars'
import type { Size } from './sizes'
import { ToppingList, ToppingsAnimation } from './ToppingList'

interface PizzaDetailsScreenProps {
  pizzaIndex: number
  /** The screen's height in CSS pixels when the page was opened. The sizes of the pizza and the pan depend on it. */
  screenHeight: number
}

/** A pizza on its pan. The user can swipe to another pizza, select a size, add toppings, and add it to the cart. */
export function PizzaDetailsScreen({ pizzaIndex, screenHeight }: PizzaDetailsScreenProps) {
  useStatusBar('dark')
  const order = useOrder(pizzaIndex, screenHeight)
  return (
    <main class="relative size-full bg-white">
      <AppBar order={order} />
      <PizzaWithPanAndLeaf order={order} pizzaIndex={pizzaIndex} />
      <PizzaDetails order={order} />
      <PizzaSizeMenu order={order} />
      <ToppingList order={order} />
      <BuyAndAddCartButtons order={order} />
      <ToppingsAnimation order={order} />
    </main>
  )
}

function AppBar({ order }: { order: Order }) {
  const buttons = useEntrance(order, 'buttons', 25)
  const titleStyle = useComputed(() => title(order.changePizzaTitleController.progress.value))
  const { name, description } = order.currentPizza.value
  return (
    <header class="absolute inset-x-11 top-[5dvh] sideways:top-0 flex h-48 items-center justify-between">
      <div style={buttons}>
        <BackButton class="text-30" />
      </div>
      <div class="text-center" style={titleStyle}>
        <h1 class="text-20/24 font-medium">{name}</h1>
        <p class="mt-2.5 text-14/17">{description}</p>
      </div>
      <div class="relative" style={buttons}>
        <IconButton label="Cart" class="text-30">
          <CartIcon />
        </IconButton>
        <output
          aria-label="Pizzas in the cart"
          class="pointer-events-none absolute top-0 right-0 size-20 rounded-full bg-primary/90 text-center text-11/20 text-white"
        >
          {order.cartItemCount}
        </output>
      </div>
    </header>
  )
}

function PizzaDetails({ order }: { order: Order }) {
  const style = useEntrance(order, 'price', 5)
  const dollars = useComputed(() => Math.round(order.price.value.dollars))
  return (
    <section
      class="absolute inset-x-0 top-[56dvh] text-center sideways:start-auto sideways:end-[8vw] sideways:top-[36dvh]"
      style={style}
    >
      <p class="text-20/24 font-bold">
        <bdi>$ {dollars}</bdi>
      </p>
      <Stars rating={order.currentPizza.value.rating} class="mt-10" />
    </section>
  )
}

const sizes: readonly Size[] = ['S', 'M', 'L']

function PizzaSizeMenu({ order }: { order: Order }) {
  const style = useEntrance(order, 'sizes', 5)
  const marker = useComputed(() => sizeMarker(order.sizeLayout.value))
  return (
    <section
      aria-label="Size"
      // On a phone in landscape, the only space for the sizes is beside the pizza.
      class="absolute inset-x-[22.5vw] top-[65.75dvh] flex h-[10dvh] items-center justify-between [--far:calc(27.5vw-25px)] sideways:start-[6vw] sideways:end-auto sideways:top-[38dvh] sideways:w-200 sideways:[--far:75px]"
      style={style}
    >
      <span
        class="absolute inset-x-0 mx-auto size-50 rounded-15 bg-background shadow-[0_0_10px_var(--light-shadow)]"
        style={marker}
      />
      {sizes.map((size) => (
        <button
          key={size}
          type="button"
          aria-pressed={order.size.value === size}
          class="relative size-50 text-center text-18 font-medium"
          onClick={() => order.changeSize(size)}
        >
          {size}
        </button>
      ))}
    </section>
  )
}

function BuyAndAddCartButtons({ order }: { order: Order }) {
  const style = useEntrance(order, 'order')
  return (
    <div
      class="edge-to-edge absolute inset-x-0 bottom-0 flex h-[calc(40px+var(--bottom-inset))]"
      style={style}
    >
      <button
        type="button"
        class="ink grow basis-0 rounded-tl-[15px] bg-primary pb-(--bottom-inset) text-center text-white"
        onClick={order.addToCart}
      >
        Add to cart
      </button>
      <button
        type="button"
        class="ink grow basis-0 rounded-tr-[15px] border border-primary bg-white pb-(--bottom-inset) text-center text-primary"
        onClick={order.buyNow}
      >
        Buy Now
      </button>
    </div>
  )
}
