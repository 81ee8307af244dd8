import { useComputed } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useEffect, useRef } from 'preact/hooks'
import { type AnimationControls, useAnimation } from '@/toolkit/motion/animation'
import { useWait } from '@/toolkit/motion/wait'
import { BackGuard } from '@/toolkit/pages/BackGuard'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import BackIcon from '~icons/ic/baseline-arrow-back-ios-new'
import BadgeIcon from '~icons/ic/baseline-badge'
import FavoriteIcon from '~icons/ic/baseline-favorite'
import SearchIcon from '~icons/ic/baseline-search'
import { buttons, detailsBox, productDetails } from './choreography'
import type { Product } from './products'

/** The page of a product. Its parts appear in stages, and disappear in stages before the page closes. */
export function ProductDetailsScreen({ product }: { product: Product }) {
  useStatusBar('light')
  const navigation = useNavigation()
  const wait = useWait()
  const backAndSearch = useAnimation(450)
  const addToBagAndFavorite = useAnimation(400)
  const color = useAnimation(1000)
  const price = useAnimation(1000)
  const size = useAnimation(1000)
  const details = useAnimation(1000)
  const isClosing = useRef(false)

  const startAnimations = async () => {
    await wait(400)
    for (const stage of [backAndSearch, addToBagAndFavorite, details, color])
      if (!isClosing.current) stage.forward()
    await wait(100)
    if (!isClosing.current) price.forward()
    await wait(100)
    if (!isClosing.current) size.forward()
  }
  useEffect(() => {
    startAnimations()
  }, [])

  const onBackButtonPress = async () => {
    if (isClosing.current) return
    isClosing.current = true
    for (const stage of [backAndSearch, addToBagAndFavorite, details, size]) stage.reverse()
    await wait(100)
    price.reverse()
    await wait(100)
    await color.reverse()
    navigation.pop()
  }
  const onBack = () => {
    onBackButtonPress()
    return false
  }

  return (
    <BackGuard onBack={onBack}>
      <main class="relative size-full overflow-clip border-x-0">
        <div class="scroll-y size-full">
          <div class="relative">
            <img
              src={product.image}
              alt={product.name}
              class="h-[65dvh] w-full rounded-br-[40px] object-cover object-[50%_12%]"
              data-shared={product.image}
            />
            <DetailsBox caption="COLOR" controller={color} from={0} class="left-[7.5vw]">
              <span class="size-20 rounded-5" style={`background:${product.color}`} />
            </DetailsBox>
            <DetailsBox caption="PRICE" controller={price} from={0.1} class="left-[calc(50vw-50px)]">
              <bdi>$ {product.price}</bdi>
            </DetailsBox>
            <DetailsBox caption="SIZE" controller={size} from={0.2} class="right-[7.5vw]">
              {product.size}
            </DetailsBox>
          </div>
          <ProductDetails product={product} controller={details} />
        </div>
        <BackAndSearch controller={backAndSearch} onBack={onBackButtonPress} />
        <AddToBagAndFavorite controller={addToBagAndFavorite} />
      </main>
    </BackGuard>
  )
}

interface DetailsBoxProps {
  caption: string
  controller: AnimationControls
  /** How far below its final position the box starts to rise, as a fraction of its height. */
  from: number
  /** Classes that set the horizontal position of the box. */
  class: string
  children: ComponentChildren
}

/** A frosted box over the picture's lower edge: it pops up, rises and drops into place. */
function DetailsBox({ caption, controller, from, class: className, children }: DetailsBoxProps) {
  const style = useComputed(() => detailsBox(controller.progress.value, from))
  return (
    <div
      class={`absolute top-[55dvh] flex size-100 origin-bottom flex-col items-center justify-center gap-10 rounded-25 bg-white/38 text-black backdrop-blur-[5px] ${className}`}
      style={style}
    >
      {caption}
      <span class="flex h-20 items-center font-bold">{children}</span>
    </div>
  )
}

function ProductDetails({ product, controller }: { product: Product; controller: AnimationControls }) {
  const style = useComputed(() => productDetails(controller.progress.value))
  return (
    <section
      class="overflow-x-clip px-[7.5vw] pt-20 pb-[calc(7.5dvh+10px+var(--bottom-inset))] text-start [--outside:calc(var(--forward)*max(175%,100%+7.5vw))]"
      style={style}
    >
      <h1 class="w-max translate-x-[calc(var(--name)*var(--outside))] text-26/30">{product.name}</h1>
      <p class="mt-10 w-max translate-x-[calc(var(--brand)*var(--outside))] text-grey">{product.brand}</p>
      <button
        type="button"
        class="mt-30 h-36 w-118 origin-bottom translate-y-(--jump) scale-(--buy) rounded-21 border border-(--accent) text-center text-(--accent)"
      >
        Buy Now
      </button>
      <p class="mt-20 translate-y-(--below) opacity-(--paragraph)">
        Lorem ipsum is a placeholder text commonly used to demonstrate the visual form of a document or a
        typeface. It lets a design be judged before its final copy is available.
      </p>
    </section>
  )
}

function BackAndSearch({ controller, onBack }: { controller: AnimationControls; onBack: () => void }) {
  const style = useComputed(() => buttons(controller.progress.value))
  return (
    <div
      class="absolute inset-x-[7.5vw] top-[6dvh] flex justify-between text-24 text-white opacity-(--bag) drop-shadow-[0_0_3px_#000000b3]"
      style={style}
    >
      <button type="button" aria-label="Back" class="dims -m-12 p-12" onClick={onBack}>
        <BackIcon class="rtl:-scale-x-100" />
      </button>
      <button type="button" aria-label="Search" class="dims -m-12 p-12">
        <SearchIcon />
      </button>
    </div>
  )
}

function AddToBagAndFavorite({ controller }: { controller: AnimationControls }) {
  const style = useComputed(() => buttons(controller.progress.value))
  return (
    <div
      class="absolute right-0 bottom-0 flex rtl:flex-row-reverse h-[calc(7.5dvh+var(--bottom-inset))] w-[35vw] text-24 text-white *:pb-(--bottom-inset) *:flex *:grow *:items-center *:justify-center"
      style={style}
    >
      <span class="translate-y-[calc((100%+1px)*(1-var(--favorite)))] rounded-tl-[20px] bg-(--accent)">
        <FavoriteIcon aria-label="Favourite" />
      </span>
      <span class="translate-y-[calc((100%+1px)*(1-var(--bag)))] bg-black">
        <BadgeIcon aria-label="Add to bag" />
      </span>
    </div>
  )
}
