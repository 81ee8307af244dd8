import { useSignal, useSignalEffect } from '@preact/signals'
import { useLayoutEffect, useRef } from 'preact/hooks'
import { useAnimation } from '@/toolkit/motion/animation'
import { Lottie } from '@/toolkit/pictures/Lottie'
import { useDrag } from '@/toolkit/touch/drag'
import { ActionButton, CART_TAG } from './DetailPage'
import { Picture } from './pictures'
import type { HomeState, ToyController, ToyItem } from './ToyController'

/**
 * Returns the state that a drag at this speed leads to: any drag upwards opens the cart, but only a fast flick closes
 * it. `speed` is in px/ms, and positive downwards.
 */
function stateAfterDrag(speed: number): HomeState | undefined {
  if (speed < -0.04) return 'cart'
  if (speed > 0.75) return 'normal'
}

/** The bar at the bottom. When dragged up, it becomes the list of the toys in the cart. */
export function CartPanel({ toyController }: { toyController: ToyController }) {
  const element = useRef<HTMLElement>(null)
  useDrag(element, {
    axis: 'y',
    onMove({ speedY }) {
      const state = stateAfterDrag(speedY)
      if (state) toyController.changeHomeState(state)
    },
  })
  const isOpen = toyController.homeState.value === 'cart'
  const layerClass = (shown: boolean) =>
    `absolute inset-x-0 top-0 transition-[opacity,visibility] duration-500 ease-linear ${shown ? '' : 'invisible opacity-0'}`
  return (
    <section
      ref={element}
      aria-label="Cart"
      class={`safe-sides absolute inset-x-0 bottom-0 h-[calc(85dvh-80px)] bg-background shadow-[0_-4px_16px_#1a336526] transition-transform duration-500 ease-linear ${
        isOpen ? '' : 'translate-y-[calc(85dvh-160px)]'
      }`}
    >
      <div class={layerClass(!isOpen)}>
        <CartBar toyController={toyController} />
      </div>
      <div class={`${layerClass(isOpen)} h-full`}>
        <CartList items={toyController.cartItems.value} />
      </div>
    </section>
  )
}

const CartBar = ({ toyController }: { toyController: ToyController }) => {
  const items = toyController.cartItems.value
  return (
    <div class="flex h-80 items-center justify-evenly">
      <CartAnimation toyController={toyController} />
      <div class="relative h-[6.4dvh] w-[calc(0.8*var(--safe-width))] rounded-30 bg-white">
        {items.map(({ toy }, index) => (
          <div
            key={toy.id}
            class="absolute inset-y-0 my-auto size-50 overflow-hidden rounded-25"
            // The thumbnails overlap, and overlap more if they would otherwise not fit beside the badge.
            style={`inset-inline-start:calc(${index} * min(28px, (0.8 * var(--safe-width) - 100px) / ${items.length}))`}
            data-shared={`${toy.id}${CART_TAG}`}
          >
            <Picture name={toy.picture} class="size-full" />
          </div>
        ))}
        <output
          aria-label="Toys in the cart"
          class="absolute inset-y-0 end-0 my-auto size-50 rounded-full bg-primary text-center text-16/50 font-bold text-white"
        >
          {toyController.totalCartItems}
        </output>
      </div>
    </div>
  )
}

/** An animation of a toy dropping into the cart. It plays whenever a toy is added or the cart is dragged. */
function CartAnimation({ toyController }: { toyController: ToyController }) {
  const duration = useRef(1000)
  const animationController = useAnimation(1000)
  useSignalEffect(() => {
    toyController.cartActions.value
    animationController.set(0)
    animationController.to(1, duration.current)
  })
  return (
    <div class="flex size-50 items-center justify-center rounded-full bg-white">
      <Lottie
        src="assets/images/animatedScreens/toyStoreAnimation/cart.json"
        progress={animationController.progress}
        onReady={(ms) => {
          duration.current = ms
        }}
        class="size-[9vw] max-h-[9dvh]"
      />
    </div>
  )
}

function CartList({ items }: { items: readonly ToyItem[] }) {
  const list = useRef<HTMLUListElement>(null)
  const isLong = useSignal(false)
  // Make only a long list scrollable, so that a drag on a short one moves the panel.
  useLayoutEffect(() => {
    const element = list.current
    if (element) isLong.value = element.scrollHeight > element.clientHeight
  }, [items])
  return (
    <div class="flex h-full flex-col gap-12 p-16 pb-[calc(16px+var(--bottom-inset))]">
      <h2 class="title-large">Cart</h2>
      <ul ref={list} class={`min-h-0 shrink ${isLong.value ? 'scroll-y' : 'overflow-hidden'}`}>
        {items.map(({ toy, quantity }) => (
          <li key={toy.id} class="flex items-center gap-12 py-6">
            <Picture name={toy.picture} class="size-50 rounded-full" />
            <span class="grow title-medium font-bold">{toy.title}</span>
            <bdi class="whitespace-pre">
              {toy.price}
              <b>{`  x ${quantity}`}</b>
            </bdi>
          </li>
        ))}
      </ul>
      <ActionButton label="Checkout" />
    </div>
  )
}
