import { useComputed } from '@preact/signals'
import { useEffect, useRef } from 'preact/hooks'
import { screenSize } from '@/toolkit/device/screen'
import { useAnimation } from '@/toolkit/motion/animation'
import { easeOutQuart } from '@/toolkit/motion/curves'
import { useWait } from '@/toolkit/motion/wait'
import { useNavigation } from '@/toolkit/pages/navigation'
import { PizzaDetailsScreen } from './PizzaDetailsScreen'
import { type Pizza, pan } from './pizzas'
import { Stars } from './Stars'

/** A card with a pizza on a pan. While the card slides in, the pan and the pizza spin into place. */
export function FoodGridItem({ index, pizza }: { index: number; pizza: Pizza }) {
  const navigation = useNavigation()
  const { element, style } = useCardEntrance(index)
  const open = () => {
    const details = () => <PizzaDetailsScreen pizzaIndex={index} screenHeight={screenSize.peek().height} />
    navigation.push(details, { animation: 'none', duration: 500 })
  }
  return (
    // Inside this `@container-size` element, 1cqh is 1% of the card's height.
    <div ref={element} class="@container-size aspect-[0.575]" style={style}>
      <button
        type="button"
        class="relative block size-full translate-x-[calc(var(--forward)*var(--away)*20%)] opacity-[calc(1-var(--away))]"
        onClick={open}
      >
        <span class="absolute inset-x-[5cqw] bottom-0 h-[75cqh] rounded-25 bg-white">
          <PizzaFacts pizza={pizza} />
        </span>
        <span class="absolute inset-x-0 top-0 h-[45cqh] translate-x-[calc(var(--forward)*var(--away)*50cqw)] rotate-[calc(var(--away)*180deg)] scale-[calc(1-var(--away)/2)]">
          <span class="absolute inset-x-0 top-[calc(32.5px+10.25cqh)] mx-auto size-[20.5cqh] rounded-full shadow-[0_0_30px_10.25cqh_var(--light-shadow)]" />
          <img src={pan} alt="" class="absolute inset-0 mx-auto size-[45cqh]" />
          <img
            src={pizza.image}
            alt=""
            class="absolute inset-0 m-auto size-[39cqh]"
            data-shared={`pizza${index}`}
          />
        </span>
      </button>
    </div>
  )
}

/**
 * Shows each card half a second after the previous one. A card that isn't in view at that time appears when the user
 * scrolls to it.
 */
function useCardEntrance(index: number) {
  const element = useRef<HTMLDivElement>(null)
  const animationController = useAnimation(450)
  const wait = useWait()
  useEffect(() => {
    const observer = new IntersectionObserver(([card]) => {
      if (!card?.isIntersecting) return
      observer.disconnect()
      animationController.forward()
    })
    wait(1500 + 500 * index).then(() => {
      if (element.current) observer.observe(element.current)
    })
    return () => observer.disconnect()
  }, [])
  const style = useComputed(() => `--away:${1 - easeOutQuart(animationController.progress.value)}`)
  return { element, style }
}

const PizzaFacts = ({ pizza }: { pizza: Pizza }) => (
  <span class="flex size-full translate-x-[calc(var(--forward)*var(--away)*50%)] flex-col items-center justify-end pb-[4.5cqh] text-center">
    <span class="flex h-[19cqh] items-end px-7.5 text-15.5/19 font-bold">
      <span class="line-clamp-2">{pizza.name}</span>
    </span>
    <Stars rating={pizza.rating} class="mt-[5cqh] mb-[4cqh]" />
    <span class="flex items-center">
      <Measure number={pizza.minutes} unit="Min" />
      <span class="mx-15 h-20 w-2 bg-black/54" />
      <Measure number={pizza.inches} unit="Inch" />
    </span>
  </span>
)

const Measure = ({ number, unit }: { number: number; unit: string }) => (
  <span class="flex flex-col gap-1">
    <span class="text-14/17">{number}</span>
    <span class="text-15/18 font-bold">{unit}</span>
  </span>
)
