import type { ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import { ItemCard } from '../products/ItemCard'
import { PlumoraCategoryAll } from '../products/PlumoraCategoryAll'
import { PlumoraStaggeredList } from '../products/PlumoraStaggeredList'
import {
  categoryList,
  type GalleryProduct,
  listUrl,
  mensFashion,
  topBrands,
  walkInStyle,
  womensFashion,
} from '../products/products'
import { StaggeredGrid } from '../products/StaggeredGrid'
import { Picture } from '../shared/pictures'
import { CarouselWithIndicator } from './CarouselWithIndicator'

export function PlumoraHomeTab() {
  return (
    <div class="scroll-y size-full pb-15">
      <CarouselWithIndicator />
      <Categories />
      <div class="px-15">
        <Section title="Most popular">
          <ProductGrid products={mensFashion} />
        </Section>
        <Section title="Top Brands">
          <TopBrands />
        </Section>
        <Section title="Women's Fashion">
          <ProductGrid products={womensFashion} />
        </Section>
        <Section title="Collections">
          <Collections />
        </Section>
        <Section title="Top Brand Collection">
          <StaggeredGrid tiles={listUrl} />
        </Section>
      </div>
    </div>
  )
}

/** Returns a function that opens the page with all products, without a transition. */
function useAllProducts() {
  const navigation = useNavigation()
  return () => navigation.push(() => <PlumoraStaggeredList />, { animation: 'none', duration: 1000 })
}

function Categories() {
  const navigation = useNavigation()
  const openAllProducts = useAllProducts()
  return (
    <>
      <Heading
        title="Categories"
        onSeeAll={() => navigation.push(() => <PlumoraCategoryAll />)}
        class="px-15"
      />
      <div class="scroll-x flex h-100 px-7">
        {categoryList.slice(0, 10).map(({ img, title }) => (
          <button
            key={title}
            type="button"
            class="ink shrink-0 rounded-8 p-8 text-center"
            onClick={openAllProducts}
          >
            <img src={img} alt="" class="my-5 size-50 rounded-full object-cover" />
            <span class="block w-50 truncate text-12">{title}</span>
          </button>
        ))}
      </div>
    </>
  )
}

interface HeadingProps {
  title: string
  onSeeAll: () => void
  class?: string
}

const Heading = ({ title, onSeeAll, class: className = '' }: HeadingProps) => (
  <div class={`flex items-center justify-between py-10 ${className}`}>
    <h2 class="title-large">{title}</h2>
    <button
      type="button"
      class="ink -my-6 rounded-4 px-8 py-14 text-12 [--ink:var(--primary)]"
      onClick={onSeeAll}
    >
      See All
    </button>
  </div>
)

function Section({ title, children }: { title: string; children: ComponentChildren }) {
  const openAllProducts = useAllProducts()
  return (
    <section>
      <Heading title={title} onSeeAll={openAllProducts} />
      {children}
    </section>
  )
}

const ProductGrid = ({ products }: { products: readonly GalleryProduct[] }) => (
  <div class="grid grid-cols-[repeat(auto-fill,minmax(max(25%,min(50%,170px)),1fr))] pt-5">
    {products.slice(0, 4).map((product) => (
      <ItemCard key={product.picture} product={product} />
    ))}
  </div>
)

function TopBrands() {
  const openAllProducts = useAllProducts()
  return (
    <div class="scroll-x -mx-15 flex gap-8 px-15">
      {topBrands.map((brand) => (
        <button
          key={brand.name}
          type="button"
          class="ink h-[min(100vw/3.5,172px)] w-[min(25vw,150px)] shrink-0 rounded-10"
          onClick={openAllProducts}
        >
          <Picture name={brand.picture} class="size-full" />
          <span class="absolute inset-0 flex items-end justify-center bg-black/40 pb-10 text-18 font-bold text-white">
            {brand.name}
          </span>
        </button>
      ))}
    </div>
  )
}

function Collections() {
  const navigation = useNavigation()
  return (
    <div class="scroll-x -mx-15 flex gap-8 px-15 pb-8">
      {walkInStyle.map((product) => (
        <button
          key={product.picture}
          type="button"
          aria-label={product.name}
          class="ink h-[min(100vw/3,210px)] w-[min(100vw/2.8,225px)] shrink-0 rounded-10"
          // Opens the products in place of the home page, so going back leads to the page before the home page.
          onClick={() => navigation.replace(() => <PlumoraStaggeredList />)}
        >
          <Picture name={product.picture} class="size-full" />
        </button>
      ))}
    </div>
  )
}
