import { useComputed } from '@preact/signals'
import { Pager } from '@/toolkit/controls/Pager'
import { addToCartPizza, leaf, panRotation, panShadow, partProgress, pizzaOnPan } from './choreography'
import type { Order } from './order'
import { leafs, type Pizza, pan, pizzas } from './pizzas'

interface PizzaWithPanAndLeafProps {
  order: Order
  /** The index of the pizza whose card opened this page. Its picture flies from the card to the pan. */
  pizzaIndex: number
}

/** From back to front: a wreath of leaves, the pan, and a pager of pizzas, which roll onto the pan. */
export function PizzaWithPanAndLeaf({ order, pizzaIndex }: PizzaWithPanAndLeafProps) {
  const { pizzaHeight, pizzaDy } = order.screenLayout
  const shadow = useComputed(() => panShadow(order.sizeLayout.value))
  const panStyle = useComputed(() => panRotation(order.rotation.value.degrees, order.sizeLayout.value))
  return (
    <section class="absolute inset-x-0 top-[14dvh] h-[43dvh]">
      <Leaf order={order} />
      <div
        class="absolute inset-x-0 flex items-center justify-center"
        style={`top:${25 + pizzaDy}px;height:${100 * pizzaHeight}dvh`}
      >
        <span
          class="absolute size-[13.5dvh] rounded-full shadow-[2.5px_0_30px_6.75dvh_#ad442080] will-change-transform"
          style={shadow}
        />
        <img
          src={pan}
          alt=""
          class="absolute size-[30dvh] max-w-none will-change-transform"
          style={panStyle}
        />
        <div class="size-full" inert={order.addToCartPizzaIndex.value >= 0}>
          <Pager
            pager={order.pizzaPageController}
            fraction={0.8}
            class="size-full"
            onPage={order.changePizzaTitle}
            label="Pizzas"
          >
            {(index) => (
              <PizzaPage
                index={index}
                order={order}
                tag={index === pizzaIndex ? `pizza${index}` : undefined}
              />
            )}
          </Pager>
        </div>
      </div>
    </section>
  )
}

function Leaf({ order }: { order: Order }) {
  const opacity = useComputed(
    () => `opacity:${0.65 * partProgress(order.initialLoadAnimationController.progress.value, 'leaf')}`,
  )
  const style = useComputed(() => leaf(order.rotation.value.degrees, order.sizeLayout.value))
  return (
    <div class="absolute inset-x-0 top-0 flex justify-center" style={opacity}>
      <img src={leafs} alt="" class="size-[40dvh] max-w-none will-change-transform" style={style} />
    </div>
  )
}

function PizzaPage({ index, order, tag }: { index: number; order: Order; tag?: string }) {
  const pizza = pizzas[index] as Pizza
  const style = useComputed(() =>
    pizzaOnPan(index - order.pizzaPageController.position.value, order.sizeLayout.value),
  )
  const flight = useComputed(() =>
    order.addToCartPizzaIndex.value === index
      ? addToCartPizza(order.addToCartAnimationController.progress.value, order.screenLayout)
      : '',
  )
  return (
    <div class="flex size-full items-center justify-center" style={flight}>
      <img
        src={pizza.image}
        alt={pizza.name}
        class="aspect-square h-[71%] max-w-none will-change-transform"
        style={style}
        data-shared={tag}
      />
    </div>
  )
}
