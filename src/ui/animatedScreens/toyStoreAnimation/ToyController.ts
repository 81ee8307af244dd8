import { computed, createModel, signal } from '@preact/signals'
import type { ToyModel } from './toys'

/** `normal`: the toys fill the screen, and the cart is a bar below them. `cart`: the cart is open. */
export type HomeState = 'normal' | 'cart'

/** A line item in the cart. */
export interface ToyItem {
  toy: ToyModel
  quantity: number
}

export type ToyController = InstanceType<typeof ToyController>
export const ToyController = createModel(() => {
  const homeState = signal<HomeState>('normal')
  const cartItems = signal<readonly ToyItem[]>([])
  const totalCartItems = computed(() => cartItems.value.reduce((total, { quantity }) => total + quantity, 0))
  /** Incremented whenever a toy is added or the cart is dragged, to replay the cart's animation. */
  const cartActions = signal(0)

  const addToyToCart = (toy: ToyModel) => {
    const isInCart = cartItems.peek().some((item) => item.toy.id === toy.id)
    cartItems.value = isInCart
      ? cartItems.peek().map((item) => (item.toy.id === toy.id ? increment(item) : item))
      : [...cartItems.peek(), { toy, quantity: 1 }]
    cartActions.value += 1
  }
  const changeHomeState = (state: HomeState) => {
    homeState.value = state
    cartActions.value += 1
  }
  return { homeState, cartItems, totalCartItems, cartActions, addToyToCart, changeHomeState }
})

const increment = (item: ToyItem): ToyItem => ({ ...item, quantity: item.quantity + 1 })
