import { holds } from '@/toolkit/texts/holds'
import { catList } from '../products/categories'
import { ProductCard } from '../products/ProductCard'
import { products, sections } from '../products/products'
import { CategoryCell } from './CategoryCell'
import { curStatus } from './searchScope'

/** What has these words in its name, within the chosen scope. */
export function SearchResults({ words }: { words: string }) {
  const fits = (name: string) => holds(name, words)
  const found =
    curStatus.value === 'Categories'
      ? catList
          .filter(({ title }) => fits(title))
          .map((category) => <CategoryCell key={category.title} category={category} />)
      : productsIn(curStatus.value, fits).map((product) => (
          <ProductCard key={product.name} product={product} class="aspect-4/5 min-w-0" />
        ))
  if (!found.length) return <p class="py-20 text-center text-quiet">Nothing found</p>
  return <div class="product-columns grid gap-10">{found}</div>
}

/** All that is sold, each product once. */
const allProducts = [...products, ...sections.flatMap(({ productList }) => productList)].filter(
  ({ name }, place, all) => all.findIndex((other) => other.name === name) === place,
)

const productsIn = (scope: string, fits: (name: string) => boolean) =>
  scope === 'Sections'
    ? sections.filter(({ section }) => fits(section)).flatMap(({ productList }) => productList)
    : allProducts.filter(({ name }) => fits(name))
