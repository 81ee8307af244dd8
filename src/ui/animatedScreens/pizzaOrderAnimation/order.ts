import { batch, useComputed, useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { usePager } from '@/toolkit/controls/Pager'
import { useAnimation, useAnimations } from '@/toolkit/motion/animation'
import { easeIn, easeInOut } from '@/toolkit/motion/curves'
import { useWait } from '@/toolkit/motion/wait'
import { useAnimatedValues } from './animatedValues'
import { type PagePart, partStyle, spring } from './choreography'
import { type Pizza, pizzas, type Topping, toppings } from './pizzas'
import { layoutForScreen, layoutForSize, type Size, surcharges } from './sizes'

export const MAX_TOPPINGS = 3

/** The state of the details page: the pizza on the pan, its size and toppings, the cart, and the animations. */
export type Order = ReturnType<typeof useOrder>

export function useOrder(pizzaIndex: number, screenHeight: number) {
  const screenLayout = layoutForScreen(screenHeight)
  const pizzaPageController = usePager(pizzas.length, { first: pizzaIndex })
  /** The index of the pizza that the title names. It changes while the title is faded out. */
  const currentIndex = useSignal(pizzaIndex)
  const size = useSignal<Size>('M')
  const selectedToppings = useSignal<readonly Topping[]>([])
  const cartItemCount = useSignal(0)
  /** The index of the pizza that is flying to the cart, or -1. */
  const addToCartPizzaIndex = useSignal(-1)

  const initialLoadAnimationController = useAnimation(3000)
  const changePizzaTitleController = useAnimation(250)
  const addToCartAnimationController = useAnimation(500)
  const toppingsAnimationControllers = useAnimations(toppings.length, 650)
  const isLoaded = useComputed(() => initialLoadAnimationController.phase.value === 'atEnd')

  const sizeLayout = useAnimatedValues(
    useComputed(() => layoutForSize(size.value, screenLayout)),
    spring,
  )
  const rotation = useAnimatedValues(
    useComputed(() => ({ degrees: -2 * pizzaPageController.page.value })),
    spring,
  )
  const price = useAnimatedValues(
    useComputed(() => ({ dollars: pizzaAt(pizzaPageController.page.value).price + surcharges[size.value] })),
    easeIn,
  )

  const wait = useWait()
  useEffect(() => {
    wait(500).then(() => {
      changePizzaTitleController.forward()
      initialLoadAnimationController.forward()
    })
    return pizzaPageController.position.subscribe(() => {
      if (selectedToppings.peek().length) selectedToppings.value = []
    })
  }, [])

  const changePizzaTitle = async (index: number) => {
    await changePizzaTitleController.reverse()
    currentIndex.value = index
    changePizzaTitleController.forward()
  }

  const changeSize = (chosen: Size) => {
    if (isLoaded.peek()) size.value = chosen
  }

  const toggleTopping = (topping: Topping) => {
    if (!isLoaded.peek() || addToCartPizzaIndex.peek() >= 0) return
    const selected = selectedToppings.peek()
    if (selected.includes(topping)) selectedToppings.value = selected.filter((other) => other !== topping)
    else if (selected.length < MAX_TOPPINGS) {
      selectedToppings.value = [...selected, topping]
      toppingsAnimationControllers[toppings.indexOf(topping)]?.forward(0)
    }
  }

  /** Lets the pizza fly into the cart, moves a neighbouring pizza onto the pan, and increments the cart's count. */
  const addToCart = async () => {
    const hasFlown = addToCartAnimationController.phase.peek() === 'atEnd'
    if (!isLoaded.peek() || hasFlown) return
    const index = pizzaPageController.page.peek()
    addToCartPizzaIndex.value = index
    selectedToppings.value = []
    await addToCartAnimationController.forward(0)
    const next = index === pizzas.length - 1 ? index - 1 : index + 1
    await pizzaPageController.go(next, 400, easeInOut)
    batch(() => {
      addToCartAnimationController.set(0)
      addToCartPizzaIndex.value = -1
      cartItemCount.value += 1
    })
  }

  /** If a pizza is still flying to the cart, returns it to the pan. Otherwise, "Buy Now" does nothing. */
  const buyNow = async () => {
    if (addToCartAnimationController.phase.peek() === 'atEnd') return
    await addToCartAnimationController.reverse()
    addToCartPizzaIndex.value = -1
  }

  return {
    screenLayout,
    pizzaPageController,
    currentPizza: useComputed(() => pizzaAt(currentIndex.value)),
    size,
    selectedToppings,
    cartItemCount,
    addToCartPizzaIndex,
    initialLoadAnimationController,
    changePizzaTitleController,
    addToCartAnimationController,
    toppingsAnimationControllers,
    sizeLayout,
    rotation,
    price,
    changePizzaTitle,
    changeSize,
    toggleTopping,
    addToCart,
    buyNow,
  }
}

const pizzaAt = (index: number) => pizzas[index] as Pizza

/** Returns the style of a part of the page while it fades in. `aside` is how far it slides, in % of its width. */
export const useEntrance = (order: Order, name: PagePart, aside?: number) =>
  useComputed(() => partStyle(order.initialLoadAnimationController.progress.value, name, aside))
