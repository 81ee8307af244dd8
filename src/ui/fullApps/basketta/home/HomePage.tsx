import { useNavigation } from '@/toolkit/pages/navigation'
import { BaskettaProductDetail } from '../products/BaskettaProductDetail'
import { BaskettaProductList } from '../products/BaskettaProductList'
import { catList } from '../products/categories'
import { ProductCard } from '../products/ProductCard'
import { type Section, sections } from '../products/products'
import { Picture } from '../shared/pictures'
import { BaskettaSearch } from './BaskettaSearch'
import { CategoryCell } from './CategoryCell'
import { OfferSlider } from './OfferSlider'
import { ScopeDropDown } from './searchScope'

export function HomePage() {
  return (
    <div class="scroll-y size-full">
      <SearchBar />
      <OfferSlider />
      <div class="grid grid-cols-5 gap-y-5 px-15 py-20 landscape:grid-cols-10">
        {catList.slice(0, 10).map((category) => (
          <CategoryCell key={category.title} category={category} titleClass="text-[min(12px,3.2vw)]/16" />
        ))}
      </div>
      {sections.map((section) => (
        <ProductStrip key={section.section} section={section} />
      ))}
      <OfferBanners />
    </div>
  )
}

function SearchBar() {
  const navigation = useNavigation()
  return (
    <div class="flex h-50 items-center gap-8 px-20">
      <ScopeDropDown class="w-120" />
      <button
        type="button"
        class="relative flex h-30 min-w-0 grow items-center rounded-5 border border-quiet/50 text-heading hit-slop-8"
        onClick={() => navigation.push(() => <BaskettaSearch />)}
      >
        <img src="assets/images/fullApps/basketta/search-home.svg" alt="" class="mx-8 size-16" />
        <span class="truncate">Search for product</span>
      </button>
    </div>
  )
}

/** Returns a function that opens the products of a category or section. */
function useProductList() {
  const navigation = useNavigation()
  return (title: string) => navigation.push(() => <BaskettaProductList title={title} />)
}

function ProductStrip({ section: { section, productList } }: { section: Section }) {
  const navigation = useNavigation()
  const openList = useProductList()
  return (
    <section>
      <div class="flex items-center justify-between px-20">
        <h2 class="title-medium font-bold">{section}</h2>
        <button
          type="button"
          aria-label={`View all ${section}`}
          class="ink body-small -me-8 rounded-4 px-8 py-14 text-primary"
          onClick={() => openList(section)}
        >
          View all
        </button>
      </div>
      <div class="scroll-x flex h-[max(25dvh,200px)] gap-10 px-20">
        {productList.map((product) => (
          <ProductCard
            key={product.name}
            product={product}
            class="w-[40vw] max-w-220 shrink-0 landscape:max-w-160"
            onTap={() => navigation.push(() => <BaskettaProductDetail product={product} />)}
          />
        ))}
      </div>
    </section>
  )
}

/** Each banner opens the category with the same index in `catList`. */
const offers = [
  { image: 'banner_a', alt: 'Pink guava is back, 20% off' },
  { image: 'banner_b', alt: 'Juicy pears by the kilo, 15% off' },
  { image: 'banner_c', alt: 'Go nuts for coconuts, 30% off' },
]

function OfferBanners() {
  const openList = useProductList()
  return (
    <div class="grid gap-20 px-20 py-20 min-[600px]:grid-cols-3 min-[600px]:gap-10">
      {offers.map(({ image, alt }, index) => (
        <button
          key={alt}
          type="button"
          class="ink rounded-10"
          onClick={() => openList(catList[index]?.title ?? '')}
        >
          <Picture
            name={image}
            alt={alt}
            class="h-[calc(100dvh/5.5)] w-full min-[600px]:aspect-[2.24] min-[600px]:h-auto"
          />
        </button>
      ))}
    </div>
  )
}
