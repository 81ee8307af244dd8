import './pizzaOrderAnimation.css'
import { type ReadonlySignal, useComputed, useSignal } from '@preact/signals'
import { useEffect, useRef } from 'preact/hooks'
import { TabStrip } from '@/toolkit/controls/TabStrip'
import { useAnimation } from '@/toolkit/motion/animation'
import { easeInOut, part } from '@/toolkit/motion/curves'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { FoodGridItem } from './FoodGridItem'
import { banner, pizzas } from './pizzas'

/** A menu of pizzas. The greeting, the banner, the categories and then each pizza appear one after another. */
export function PizzaHomeScreen() {
  useStatusBar('dark', '--background')
  const animationController = useAnimation(3000)
  useEffect(() => {
    animationController.forward()
  }, [])
  const style = useComputed(() => homeIntro(animationController.progress.value))
  const scroller = useRef<HTMLDivElement>(null)
  const foodItems = useRef<HTMLDivElement>(null)
  /** How far the pizzas have scrolled under the sticky row of categories, in px. At most the height of that row. */
  const shrinkOffset = useSignal(0)
  const onScroll = () => {
    const scrolled =
      (scroller.current?.scrollTop ?? 0) - (foodItems.current?.offsetTop ?? 0) + CATEGORIES_HEIGHT
    shrinkOffset.value = Math.min(CATEGORIES_HEIGHT, Math.max(0, scrolled))
  }
  return (
    <main class="size-full pt-(--top-inset)">
      <div ref={scroller} class="scroll-y relative h-full" onScroll={onScroll}>
        <div class="contents" style={style}>
          <NameAndToggle />
          <BannerImage />
          <TabbarHeaderDelegate shrinkOffset={shrinkOffset} />
        </div>
        <div
          ref={foodItems}
          class="grid grid-cols-2 gap-x-10 gap-y-35 min-[700px]:grid-cols-3 px-[7.5vw] pt-5 pb-[calc(50px+var(--bottom-inset))]"
        >
          {pizzas.map((pizza, index) => (
            <FoodGridItem key={pizza.name} index={index} pizza={pizza} />
          ))}
        </div>
      </div>
    </main>
  )
}

const CATEGORIES_HEIGHT = 70

/** Returns each part's progress as a CSS variable: the greeting drops in, the banner and the categories slide in. */
const homeIntro = (p: number) => `
  --greeting: ${part(p, 0, 0.175, easeInOut)};
  --banner: ${part(p, 0.175, 0.325, easeInOut)};
  --categories: ${part(p, 0.325, 0.475, easeInOut)};`

const NameAndToggle = () => (
  <div class="translate-y-[calc((var(--greeting)-1)*5dvh)] ps-[7.5vw] pt-15 opacity-(--greeting)">
    <p class="text-20/24">Hello</p>
    <p class="text-16/20 text-secondary">Tasty Food</p>
  </div>
)

const BannerImage = () => (
  <img
    src={banner}
    alt=""
    class="mx-auto mt-25 mb-5 h-[min(17.5dvh,40vw)] w-[min(85vw,64dvh)] sideways:h-150 sideways:w-321 translate-x-[calc(var(--forward)*(1-var(--banner))*7.5vw)] rounded-25 object-cover opacity-(--banner) shadow-[0_15px_30px_var(--light-shadow)]"
    data-shared="banner"
  />
)

const categories = ['Pizza', 'Sandwich', 'Pasta', 'Rolls', 'Burger']

/** The row of categories, which sticks to the top. All categories show the same pizzas. */
function TabbarHeaderDelegate({ shrinkOffset }: { shrinkOffset: ReadonlySignal<number> }) {
  const chosen = useSignal(0)
  const backgroundClass = useComputed(() => {
    const offset = shrinkOffset.value
    // The background is transparent until pizzas scroll under the row, so that the banner's shadow stays visible.
    return `transition-[background-color,box-shadow] ${offset > 0 ? 'bg-background' : ''} ${offset === CATEGORIES_HEIGHT ? 'elevation-[1.5]' : ''}`
  })
  return (
    <div class="sticky top-0 z-1 h-70 translate-x-[calc(var(--forward)*(1-var(--categories))*7.5vw)] opacity-(--categories)">
      <div class={backgroundClass}>
        <TabStrip
          tabs={categories}
          chosen={chosen}
          class="h-70 items-center px-[calc(7.5vw-12px)]"
          tabClass="h-48 rounded-24 px-12 text-15 font-medium text-secondary transition-colors aria-selected:text-black/87"
          lineClass="hidden"
          label="Food"
        />
      </div>
    </div>
  )
}
