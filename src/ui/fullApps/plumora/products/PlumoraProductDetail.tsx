import type { ComponentChildren } from 'preact'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useHiddenStatusBar } from '@/toolkit/pages/statusBar'
import BackIcon from '~icons/ic/baseline-arrow-back-ios-new'
import FavoriteIcon from '~icons/ic/baseline-favorite'
import StarIcon from '~icons/ic/baseline-star'
import CartIcon from '~icons/ic/round-shopping-cart'
import { PlumoraCart } from '../cart/PlumoraCart'
import { LargePicture } from '../shared/LargePicture'
import { PageDots } from '../shared/PageDots'
import { PlumoraProductPreview } from './PlumoraProductPreview'
import type { GalleryProduct } from './products'
import { Heading, ProductTitleAndPrice } from './productTexts'
import { RatingsAndReviews } from './RatingsAndReviews'
import { VariantRow } from './VariantRow'

/** A product's page. The content below the name and the prices is the same for all products. */
export function PlumoraProductDetail({ product }: { product: GalleryProduct }) {
  useHiddenStatusBar()
  return (
    <main class="flex size-full flex-col">
      {/* On a phone in landscape, the pictures stay beside the scrolling text, and extend behind the camera cutout. */}
      <div class="edge-to-edge px-safe scroll-y min-h-0 grow sideways:flex">
        <PictureArea imageList={product.imglist} />
        <div class="px-column-0 sideways:grow sideways:px-0">
          <Rate product={product} />
          <ProductTitleAndPrice product={product} />
          <p class="px-20">
            Lorem Ipsum is simply dummy text of the printing and typesetting industry. Lorem Ipsum has been
            the industry's standard dummy
          </p>
          <VariantRow product={product} />
          <Heading>Other Details</Heading>
          <Detail label="Made In" value="India" />
          <Detail label="Cancleable" value="Yes" /> {/* sic */}
          <RatingsAndReviews />
        </div>
      </div>
      <AddToCart />
    </main>
  )
}

function PictureArea({ imageList }: { imageList: readonly string[] }) {
  const navigation = useNavigation()
  const pager = usePager(imageList.length)
  const preview = () =>
    navigation.push(() => <PlumoraProductPreview imageList={imageList} />, {
      animation: 'none',
      duration: 1000,
    })
  return (
    <div class="relative -ms-(--start-inset) h-[calc(100dvh/1.8)] overflow-clip sideways:sticky sideways:top-0 sideways:h-full sideways:w-[calc(40%+var(--start-inset))] sideways:shrink-0">
      <Pager pager={pager} class="size-full" label="Pictures">
        {(index) => (
          <button
            type="button"
            aria-label={`View picture ${index + 1}`}
            class="ink block size-full [--ink:var(--primary)]"
            onClick={preview}
          >
            <LargePicture name={imageList[index] as string} />
          </button>
        )}
      </Pager>
      <div class="pointer-events-none absolute start-[calc(max(20px,50%-220px)+var(--start-inset))] bottom-[max(0px,5.5dvh-30px)] p-10">
        <PageDots count={imageList.length} current={pager.page.value} />
      </div>
      <div class="absolute start-[calc(10px+var(--start-inset))] end-10 top-[max(25px,var(--top-inset))] flex gap-5">
        <RoundButton label="Back" onTap={() => navigation.back()}>
          <BackIcon class="rtl:-scale-x-100" />
        </RoundButton>
        <span class="grow" />
        <RoundButton label="Add to favourites">
          <FavoriteIcon />
        </RoundButton>
        <RoundButton label="Cart" onTap={() => navigation.push(() => <PlumoraCart />)}>
          <CartIcon />
        </RoundButton>
      </div>
    </div>
  )
}

interface RoundButtonProps {
  label: string
  /** If this is left out, a tap only shows a ripple. */
  onTap?: () => void
  children: ComponentChildren
}

/** A round button on top of the pictures. Its grey background stands out from dark pictures, too. */
const RoundButton = ({ label, onTap, children }: RoundButtonProps) => (
  <button
    type="button"
    aria-label={label}
    class="ink flex size-40 items-center justify-center rounded-full bg-[#959595]/58 text-22 text-[#333]/50"
    onClick={onTap}
  >
    {children}
  </button>
)

const Rate = ({ product }: { product: GalleryProduct }) => (
  <p class="mt-5 flex items-center ps-20 pb-5 text-12">
    <span class="me-8 flex items-center gap-4 rounded-4 bg-white p-2 text-14 elevation-1">
      <StarIcon class="text-15 text-amber" />
      {product.rating}
    </span>
    {product.noOfRating} Ratings
  </p>
)

const Detail = ({ label, value }: { label: string; value: string }) => (
  <p class="flex h-44 items-center justify-between px-20">
    <span class="font-medium">{label}</span>
    {value}
  </p>
)

/** A button that replaces this page with the cart. It doesn't add the product to the cart. */
function AddToCart() {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      class="ink brand-gradient edge-to-edge z-1 box-content h-55 shrink-0 pb-(--bottom-inset) text-center font-bold text-white shadow-[0_0_10px_#00000042]"
      onClick={() => navigation.replace(() => <PlumoraCart />)}
    >
      Add to Cart
    </button>
  )
}

/** Returns a function that opens the product's page, without a transition. */
export function useProductPage(product: GalleryProduct, { reverseDuration = 300 } = {}) {
  const navigation = useNavigation()
  return () =>
    navigation.push(() => <PlumoraProductDetail product={product} />, {
      animation: 'none',
      duration: 1000,
      reverseDuration,
    })
}
