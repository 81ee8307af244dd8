import { type Signal, useSignal } from '@preact/signals'
import { AppBar, Screen } from '@/toolkit/controls/Screen'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { MainActivity } from '../home/MainActivity'
import { type Entrance, useEntrance } from '../shared/entrance'
import { MainButton } from '../shared/MainButton'
import { BackArrow } from '../shared/PageBar'
import { Picture } from '../shared/pictures'
import { DisplayRating } from './DisplayRating'
import { HeartButton } from './HeartButton'
import { type ColorModel, desc, type Product } from './products'
import { Stepper } from './Stepper'

/** A product's page. The heart, the colour and the quantity can be changed, but are reset when the page closes. */
export function DetailActivity({ product }: { product: Product }) {
  const entrance = useEntrance(8)
  const { slide } = entrance
  const isFav = useSignal(product.isFav.peek())
  const heart = (
    <SlideAnimation {...slide(1, 'fromTop')}>
      <HeartButton
        filled={isFav.value}
        onTap={() => {
          isFav.value = !isFav.value
        }}
      />
    </SlideAnimation>
  )
  return (
    <Screen
      class={sideBySide}
      appBar={<AppBar class="bg-background" leading={<BackArrow entrance={entrance} />} actions={heart} />}
      bottomBar={<OrderPanel colors={product.colors} entrance={entrance} />}
    >
      <div class="scroll-y size-full px-column-20 pt-4 pb-20">
        <SlideAnimation {...slide(1, 'fromBottom')}>
          <PictureCard product={product} />
        </SlideAnimation>
        <SlideAnimation {...slide(3, 'fromBottom')} class="flex items-center justify-between pt-20">
          <h2 class="text-18 font-bold">Item Description</h2>
          <DisplayRating rating={product.rating} />
        </SlideAnimation>
        <SlideAnimation {...slide(4, 'fromBottom')} class="pt-8">
          <p class="text-14/21 text-quiet">{desc}</p>
        </SlideAnimation>
      </div>
    </Screen>
  )
}

/** Classes that place the order panel beside the product in landscape, instead of below it. */
const sideBySide =
  'landscape:grid landscape:grid-cols-2 landscape:grid-rows-[auto_minmax(0,1fr)] landscape:*:first:col-span-2 landscape:*:last:self-end'

const PictureCard = ({ product }: { product: Product }) => (
  <section class="flex h-[calc(100dvh/2.69)] flex-col landscape:h-[60dvh] rounded-10 bg-white p-10 soft-shadow">
    {/* The product's picture is never cropped. `StretchedEdge` fills the space on both sides of it. */}
    <div dir="ltr" class="flex min-h-0 grow overflow-hidden rounded-10 bg-ground">
      <StretchedEdge product={product} class="mask-[linear-gradient(to_left,#000,#0000_150px)]" />
      {/* Overlaps the `StretchedEdge` on each side by 1 px, so that no background shows through at the joins. */}
      <Picture name={product.picture} alt={product.name} class="z-1 -mx-1 aspect-square h-full shrink-0" />
      <StretchedEdge
        product={product}
        class="justify-end mask-[linear-gradient(to_right,#000,#0000_150px)]"
      />
    </div>
    <div class="flex items-center justify-between px-6 pt-10">
      <h1 class="text-20 font-bold text-heading">{product.name}</h1>
      <span class="rounded-20 bg-accent px-14 py-5 text-16 font-bold text-white drop-shadow-2">
        {product.price}
      </span>
    </div>
  </section>
)

/**
 * Fills the space beside a product's picture with the picture's outermost pixels, stretched sideways. The floor in the
 * picture and the product's shadow then fade out slowly instead of ending at the picture's edge.
 */
const StretchedEdge = ({ product, class: className }: { product: Product; class: string }) => (
  <div class={`flex min-w-0 grow basis-0 overflow-hidden ${className}`}>
    <Picture name={product.picture} class="w-9999 shrink-0 object-fill" />
  </div>
)

function OrderPanel({ colors, entrance }: { colors: readonly ColorModel[]; entrance: Entrance }) {
  const navigation = useNavigation()
  const selectedColorIndex = useSignal(1)
  const qty = useSignal(1)
  return (
    <SlideAnimation {...entrance.slide(5, 'fromBottom')}>
      <section class="flex min-h-[calc(100dvh/3.8)] flex-col justify-between gap-6 rounded-t-30 bg-white px-column-20 pt-16 pb-[calc(16px+var(--bottom-inset))] soft-shadow">
        <div class="flex items-center justify-between">
          <h2 class="text-16 font-bold">Color</h2>
          <ColorList colors={colors} selectedColorIndex={selectedColorIndex} />
        </div>
        <div class="flex items-center justify-between">
          <h2 class="text-16 font-bold">Quantity</h2>
          <Stepper qty={qty} />
        </div>
        <MainButton
          class="rounded-30"
          onTap={() => navigation.replace(() => <MainActivity startIndex={2} />)}
        >
          Add to Cart
        </MainButton>
      </section>
    </SlideAnimation>
  )
}

interface ColorListProps {
  colors: readonly ColorModel[]
  selectedColorIndex: Signal<number>
}

const ColorList = ({ colors, selectedColorIndex }: ColorListProps) => (
  <div class="-me-8 flex h-44 items-center">
    {colors.map(({ color, name }, index) => (
      <button
        key={name}
        type="button"
        aria-label={name}
        aria-pressed={index === selectedColorIndex.value}
        class="group flex h-44 w-36 items-center justify-center"
        onClick={() => {
          selectedColorIndex.value = index
        }}
      >
        <span class="rounded-full p-4 transition group-aria-pressed:bg-white group-aria-pressed:soft-shadow">
          {/* Only the selected colour has a white rim, 4 px wide. The others have a 4 px larger shadow instead. */}
          <span
            class="block size-20 rounded-full transition-[box-shadow] group-not-aria-pressed:soft-shadow-4"
            style={`background:${color}`}
          />
        </span>
      </button>
    ))}
  </div>
)
