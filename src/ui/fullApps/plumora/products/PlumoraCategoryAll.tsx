import { Screen } from '@/toolkit/controls/Screen'
import { PageBar } from '../shared/PageBar'
import { categoryList } from './products'

export function PlumoraCategoryAll() {
  return (
    <Screen appBar={<PageBar title="All Categories" />}>
      <div class="scroll-y grid max-h-full grid-cols-4 px-column-20 py-20">
        {categoryList.map(({ img, title }) => (
          <button
            key={title}
            type="button"
            class="ink aspect-4/5 rounded-8 text-center text-12/16 text-black"
          >
            <img src={img} alt="" class="mx-auto mb-10 size-50 rounded-full object-cover" />
            <span class="line-clamp-2">{title}</span>
          </button>
        ))}
      </div>
    </Screen>
  )
}
