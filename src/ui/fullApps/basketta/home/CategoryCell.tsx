import { useNavigation } from '@/toolkit/pages/navigation'
import { BaskettaProductList } from '../products/BaskettaProductList'
import type { Category } from '../products/categories'
import { Picture } from '../shared/pictures'

interface CategoryCellProps {
  category: Category
  titleClass?: string
}

/** A category in a grid; a tap opens its products. */
export function CategoryCell({ category, titleClass = '' }: CategoryCellProps) {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      class="ink min-w-0 rounded-10 px-5 [--ink:var(--primary)]"
      onClick={() => navigation.push(() => <BaskettaProductList title={category.title} />)}
    >
      <Picture name={category.picture} class="mb-5 aspect-square w-full rounded-10" />
      <span class={`-mx-5 block truncate text-center text-heading ${titleClass}`}>{category.title}</span>
    </button>
  )
}
