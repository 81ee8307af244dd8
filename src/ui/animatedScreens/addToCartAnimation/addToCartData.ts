import { batch, useComputed, useSignal } from '@preact/signals'
import { useRef } from 'preact/hooks'
import { heavyImpact } from '@/toolkit/device/haptics'
import { useAnimation } from '@/toolkit/motion/animation'
import { type AddToCartModel, cartList, foods, itemList } from './foods'

interface Point {
  x: number
  y: number
}

/** The state of the drag that moves a card from the stack to the bag. */
export type AddToCartData = ReturnType<typeof useAddToCartData>

export function useAddToCartData() {
  const cartController = useAnimation(100)
  /** `grab` is the point at which the finger holds the card, as fractions of the card's width and height. */
  const draggedCard = useSignal<{ item: AddToCartModel; grab: Point }>()
  const finger = useSignal<Point>({ x: 0, y: 0 })
  const bag = useRef<HTMLSpanElement>(null)
  const animatedDragStart = useComputed(() => draggedCard.value !== undefined)
  const isSuccessDrop = useSignal(false)
  /** The scale of the `FloatingCard`. */
  const animationValue = useComputed(() => (isSuccessDrop.value ? 0.2 : 0.5))

  const startDrag = (item: AddToCartModel, grab: Point, position: Point) => {
    draggedCard.value = { item, grab }
    finger.value = position
    heavyImpact()
    cartController.forward(0)
  }

  /** Adds the card to the cart as soon as it is dragged over the bag, wherever it is released afterwards. */
  const enterBag = () => {
    const card = draggedCard.peek()
    if (!card || isSuccessDrop.peek()) return
    isSuccessDrop.value = true
    cartList.value = [...cartList.peek(), card.item]
  }

  const drag = (position: Point) => {
    finger.value = position
    if (bag.current && contains(bag.current, position)) enterBag()
  }

  const endDrag = () =>
    batch(() => {
      if (isSuccessDrop.peek()) {
        const remaining = itemList.peek().filter((item) => item !== draggedCard.peek()?.item)
        itemList.value = remaining.length ? remaining : foods
      }
      draggedCard.value = undefined
      isSuccessDrop.value = false
      cartController.set(0)
    })

  return {
    cartController,
    draggedCard,
    finger,
    animatedDragStart,
    animationValue,
    bag,
    startDrag,
    drag,
    endDrag,
  }
}

function contains(element: HTMLElement, { x, y }: Point) {
  const box = element.getBoundingClientRect()
  return x > box.left && x < box.right && y > box.top && y < box.bottom
}
