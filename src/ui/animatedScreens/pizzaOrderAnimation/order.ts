import { batch, useComputed, useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { usePager } from '@/toolkit/controls/Pager'
import { useController, useControllers } from '@/toolkit/motion/controller'
import { easeIn, easeInOut } from '@/toolkit/motion/curves'
import { useWait } from '@/toolkit/motion/wait'
import { type Entrance, entrance, spring } from './choreography'
import { useFollow } from './follow'
import { type Pizza, pizzas, type Topping, toppings } from './pizzas'
import { fitOf, type Size, sizeLook, surcharges } from './sizes'

export const MOST_TOPPINGS = 3

/** The pizza on the pan, how it is ordered, and what moves with it. */
export type Order = ReturnType<typeof useOrder>

export function useOrder(pizzaIndex: number, screenHeight: number) {
  const fit = fitOf(screenHeight)
  const pizzaPageController = usePager(pizzas.length, { first: pizzaIndex })
  /** The pizza that the title names; it changes while the title is away. */
  const currentIndex = useSignal(pizzaIndex)
  const size = useSignal<Size>('M')
  const selectedToppings = useSignal<readonly Topping[]>([])
  const cartItemCount = useSignal(0)
  /** The pizza that is on its way to the cart, or -1. */
  const addToCartPizzaIndex = useSignal(-1)

  const initialLoadAnimationController = useController(3000)
  const changePizzaTitleController = useController(250)
  const addToCartAnimationController = useController(500)
  const toppingsAnimationControllers = useControllers(toppings.length, 650)
  const isLoaded = useComputed(() => initialLoadAnimationController.phase.value === 'atEnd')

  const look = useFollow(
    useComputed(() => sizeLook(size.value, fit)),
    spring,
  )
  const turn = useFollow(
    useComputed(() => ({ degrees: -2 * pizzaPageController.page.value })),
    spring,
  )
  const price = useFollow(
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
    else if (selected.length < MOST_TOPPINGS) {
      selectedToppings.value = [...selected, topping]
      toppingsAnimationControllers[toppings.indexOf(topping)]?.forward(0)
    }
  }

  /** The pizza flies into the cart, the next one comes on the pan, and the cart counts it. */
  const addToCart = async () => {
    const isGone = addToCartAnimationController.phase.peek() === 'atEnd'
    if (!isLoaded.peek() || isGone) return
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

  /** Calls a pizza back that has not reached the cart yet. */
  const buyNow = async () => {
    if (addToCartAnimationController.phase.peek() === 'atEnd') return
    await addToCartAnimationController.reverse()
    addToCartPizzaIndex.value = -1
  }

  return {
    fit,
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
    look,
    turn,
    price,
    changePizzaTitle,
    changeSize,
    toggleTopping,
    addToCart,
    buyNow,
  }
}

const pizzaAt = (index: number) => pizzas[index] as Pizza

/** How a part of the page comes in, `aside` in % of its width beside its place. */
export const useEntrance = (order: Order, what: Entrance, aside?: number) =>
  useComputed(() => entrance(order.initialLoadAnimationController.progress.value, what, aside))
