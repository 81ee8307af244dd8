import { catList } from '../products/categories'
import { CategoryCell } from './CategoryCell'

export function BaskettaAllCat() {
  return (
    <div class="scroll-y grid size-full auto-rows-max grid-cols-3 content-start gap-y-15 px-15 py-20 min-[600px]:grid-cols-5">
      {catList.map((category) => (
        <CategoryCell key={category.title} category={category} />
      ))}
    </div>
  )
}
