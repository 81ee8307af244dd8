import { Pager, usePager } from '@/toolkit/controls/Pager'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import { BaskettaCart } from '../cart/BaskettaCart'
import { BaskettaAppbar } from '../shared/BaskettaAppbar'
import { PageMarks } from '../shared/PageMarks'
import { PrimaryButton } from '../shared/PrimaryButton'
import { UncroppedPicture } from '../shared/UncroppedPicture'
import { FavoriteMark } from './FavoriteMark'
import { ProductCard } from './ProductCard'
import type { Product } from './products'

const desc =
  'Nullam rhoncus felis a sollicitudin rutrum. Duis porta turpis vel lectus dictum, id ornare magna congue. Sed vitae nibh non arcu tempus blandit. Praesent euismod sapien et mauris commodo, at pulvinar enim varius. Aliquam erat volutpat. Donec feugiat urna in leo cursus, nec hendrerit ligula dapibus quis '

// biome-ignore format: one product per line
const similarItems: readonly Product[] = [
  { name: 'Fresh Kiwi', descprice: '250', price: '2200', qty: '250 gm', picture: 'kiwi' },
  { name: 'Banana', descprice: '25', price: '50', qty: '1 kg', picture: 'banana' },
  { name: 'Shimla Apple', descprice: '1000', price: '1200', qty: '500 gm', picture: 'apple' },
  { name: 'Yummy Watermelon', descprice: '1300', price: '1400', qty: '2 kg', picture: 'watermelon' },
]

export function BaskettaProductDetail({ product }: { product: Product }) {
  return (
    <Screen appBar={<BaskettaAppbar title={product.name} />} bottomBar={<BuyBar product={product} />}>
      {/* On a phone in landscape, the pictures stay beside the scrolling text, and extend behind the camera cutout. */}
      <div class="edge-to-edge px-safe scroll-y h-full sideways:flex">
        <div class="-ms-(--start-inset) sideways:sticky sideways:top-0 sideways:h-full sideways:w-[calc(40%+var(--start-inset))] sideways:shrink-0">
          <Slider picture={product.picture} />
        </div>
        <div class="min-w-0">
          <div class="px-column-20 pt-12">
            <OfferRow product={product} />
            <h2 class="title-large font-bold text-quiet">{product.name}</h2>
            <p class="pt-4 pb-10">
              <bdi class="title-medium text-primary">${product.descprice}</bdi>{' '}
              {isReduced(product) && <s class="title-small ms-4 text-muted">${product.price}</s>}
            </p>
            <p>{desc}</p>
            <hr class="my-12 border-black/12" />
            <h2 class="title-medium pb-10">Similar Items</h2>
          </div>
          <div class="scroll-x flex h-[max(25dvh,200px)] gap-10 px-column-20">
            {similarItems
              .filter((item) => item.name !== product.name)
              .map((item) => (
                <ProductCard
                  key={item.name}
                  product={item}
                  class="w-[40vw] max-w-220 shrink-0 landscape:max-w-160"
                />
              ))}
          </div>
          <div class="h-10" />
        </div>
      </div>
    </Screen>
  )
}

/** A carousel of four pictures, which are all the same. */
function Slider({ picture }: { picture: string }) {
  const pager = usePager(4)
  return (
    <div class="relative sideways:h-full">
      <Pager pager={pager} class="h-[40dvh] overflow-hidden sideways:h-full" label="Pictures">
        {() => <UncroppedPicture name={picture} />}
      </Pager>
      <PageMarks
        pager={pager}
        class="bottom-10 left-[calc(30px+var(--start-inset))]"
        markClass="bg-quiet aria-[current=true]:w-20 aria-[current=true]:bg-primary"
      />
    </div>
  )
}

const isReduced = ({ price, descprice }: Product) => price !== descprice

const percentOff = ({ price, descprice }: Product) =>
  (((Number(price) - Number(descprice)) * 100) / Number(price)).toFixed(2)

const OfferRow = ({ product }: { product: Product }) => (
  <div class="flex items-center gap-8">
    {isReduced(product) && (
      <span class="rounded-5 bg-offer/20 px-8 py-4 text-offer">{percentOff(product)}% off</span>
    )}
    {product.qty}
    <FavoriteMark name={product.name} class="-me-10 ms-auto" boxClass="size-25 rounded-4 text-20" />
  </div>
)

/** The bar at the bottom. Both of its buttons replace this page with the cart. */
function BuyBar({ product }: { product: Product }) {
  const navigation = useNavigation()
  const openCart = () => navigation.replace(() => <BaskettaCart />)
  return (
    <div class="flex gap-10 bg-white px-column-20 pt-10 pb-[calc(10px+var(--bottom-inset))]">
      <button
        type="button"
        aria-label="Cart"
        class="ink flex size-48 shrink-0 items-center justify-center rounded-4 bg-primary/20 text-primary"
        onClick={openCart}
      >
        <TintedIcon src="assets/images/fullApps/basketta/cart.svg" class="size-24" />
      </button>
      <PrimaryButton class="h-48 grow" onTap={openCart}>{`BUY $ ${product.descprice}`}</PrimaryButton>
    </div>
  )
}
