import './shopping.css'
import { type Signal, useComputed, useSignal, useSignalEffect } from '@preact/signals'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { type AnimationControls, useAnimations } from '@/toolkit/motion/animation'
import { easeInOut, part } from '@/toolkit/motion/curves'
import { useNavigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { BottomSheetContainer } from './BottomSheetContainer'
import { ProductDetailsScreen } from './ProductDetailsScreen'
import { type Ad, categories, homeAds, type Product } from './products'

/** A pager of ads above the products of the current ad's category. The bottom navigation also turns the pager. */
export function ShoppingHomeScreen() {
  useStatusBar('light', '#464646')
  const currentIndex = useSignal(0)
  const ads = usePager(homeAds.length)
  const texts = useAnimations(homeAds.length, 800)

  const showTextsOfCurrentAd = () => {
    texts.forEach((text, ad) => {
      if (ad === currentIndex.peek()) text.forward()
      else text.reverse()
    })
  }
  /** Whether the pager is moving to a tapped category. The ads that it passes on the way don't become current. */
  const isMovingToCategory = useSignal(false)
  const onPageChangeCallback = (index: number) => {
    if (isMovingToCategory.peek()) return
    currentIndex.value = index
    showTextsOfCurrentAd()
  }
  const changeBottomNavItem = (index: number) => {
    currentIndex.value = index
    ads.go(index, 300, easeInOut)
    isMovingToCategory.value = ads.moving.peek()
  }
  // The ad at which the pager stops becomes current, even if the user stops the pager on its way to a tapped category.
  useSignalEffect(() => {
    if (ads.moving.value) return
    isMovingToCategory.value = false
    onPageChangeCallback(ads.page.peek())
  })

  return (
    <main class="relative size-full overflow-clip border-x-0">
      <Pager
        pager={ads}
        class="h-[62.5dvh] overflow-hidden"
        overscroll={0}
        onPage={onPageChangeCallback}
        label="Collections"
      >
        {(index) => <AdPage ad={homeAds[index] as Ad} text={texts[index] as AnimationControls} />}
      </Pager>
      <YouMayLike currentIndex={currentIndex.value} />
      <ExploreButton />
      <BottomNavigation currentIndex={currentIndex} onTap={changeBottomNavItem} />
    </main>
  )
}

/** Returns the opacities of an ad's three lines, which fade in one after another. */
const adTexts = (p: number) =>
  `--subtitle:${part(p, 0, 0.8, easeInOut)};--title:${part(p, 0.3, 1, easeInOut)};--collection:${part(p, 0.45, 1, easeInOut)}`

function AdPage({ ad, text }: { ad: Ad; text: AnimationControls }) {
  const style = useComputed(() => adTexts(text.progress.value))
  return (
    <article class="relative size-full">
      <img src={ad.image} alt="" class={`size-full object-cover ${ad.class}`} />
      <div class="absolute inset-0 bg-linear-to-t from-[#464646] to-[#80808000]" />
      <div class="absolute bottom-[15dvh] left-[12.5vw] space-y-10 text-left text-white" style={style}>
        <p class="text-25/29 font-medium opacity-(--subtitle)">{ad.subtitle}</p>
        <h1 class="text-45/53 font-bold opacity-(--title)">{ad.title}</h1>
        <p class="text-20/23 opacity-(--collection)">Collection</p>
      </div>
    </article>
  )
}

const YouMayLike = ({ currentIndex }: { currentIndex: number }) => (
  // Inside this `@container-size` element, 1cqh is 1% of the panel's height.
  <section class="@container-size absolute inset-x-0 bottom-0 h-[45dvh] rounded-tl-[50px] bg-white">
    <h2 class="px-[10vw] pt-[10cqh] pb-[7.5cqh] text-18/21 font-semibold">You may like</h2>
    <div class="relative h-[60cqh]">
      {categories.map(({ title, youMayLike }, index) => (
        <div
          key={title}
          class={`scroll-x absolute inset-0 -my-30 flex items-start gap-20 px-[10vw] py-30 transition-[opacity,visibility] duration-300 ease-in-out ${
            index === currentIndex ? '' : 'invisible opacity-0'
          }`}
        >
          {youMayLike.map((product) => (
            <ProductTile key={product.image} product={product} />
          ))}
        </div>
      ))}
    </div>
  </section>
)

function ProductTile({ product }: { product: Product }) {
  const navigation = useNavigation()
  const open = () =>
    navigation.push(() => <ProductDetailsScreen product={product} />, { animation: 'none', duration: 400 })
  return (
    <button type="button" class="relative w-[min(40vw,58cqh)] shrink-0 text-start" onClick={open}>
      {/* This circle is hidden behind the card. Only its shadow is visible, around the bottom of the card. */}
      <span class="absolute bottom-[min(4vw,5cqh)] inset-x-[2.5vw] h-[min(35vw,50cqh)] rounded-full shadow-[0_0_20px_#00000026]" />
      <span class="relative block h-[54cqh] rounded-15 bg-white">
        <img
          src={product.image}
          alt=""
          class="h-[72.5%] w-full rounded-t-15 object-cover object-[50%_12%]"
          data-shared={product.image}
        />
        <span class="mt-[2.7cqh] block truncate px-8 text-15/18 font-medium text-grey">{product.name}</span>
        <span class="mt-[1.2cqh] block px-8 text-13/15 font-bold text-black">
          <bdi>$ {product.price}</bdi>
        </span>
      </span>
    </button>
  )
}

function ExploreButton() {
  const navigation = useNavigation()
  const explore = () =>
    showSheet(navigation, () => <BottomSheetContainer />, {
      tall: true,
      label: 'Explore',
      class: 'rounded-t-20 bg-white/24 backdrop-blur-[5px]',
    })
  return (
    <button
      type="button"
      class="ink absolute top-[51dvh] right-0 h-[7.5dvh] w-[30vw] rounded-l-[15px] bg-black text-center text-18 text-white"
      onClick={explore}
    >
      Explore
    </button>
  )
}

interface BottomNavigationProps {
  currentIndex: Signal<number>
  onTap: (index: number) => void
}

/** The buttons of the categories. A highlight slides behind the selected one. */
const BottomNavigation = ({ currentIndex, onTap }: BottomNavigationProps) => (
  <nav
    data-bottom-bar
    class="absolute inset-x-[10vw] bottom-[max(10px,var(--bottom-inset))] flex h-[6dvh] justify-between p-5 sideways:start-[40vw] sideways:top-[58.5dvh] sideways:h-38"
  >
    <span
      class="absolute inset-y-5 start-5 w-[calc((100%-10px)*0.29)] rounded-20 bg-(--accent) transition-transform duration-300 ease-in-out"
      // The highlight is 29% as wide as the row, so it moves by up to 71% of the row. `translateX` needs this distance
      // in % of the highlight's width.
      style={`transform:translateX(calc(var(--forward) * ${((currentIndex.value / 2) * 71) / 0.29}%))`}
    />
    {categories.map(({ title }, index) => (
      <button
        key={title}
        type="button"
        aria-current={index === currentIndex.value}
        class="relative w-[29%] text-center text-16 text-black transition-colors duration-300 ease-in-out aria-[current=true]:text-white"
        onClick={() => onTap(index)}
      >
        {title}
      </button>
    ))}
  </nav>
)
