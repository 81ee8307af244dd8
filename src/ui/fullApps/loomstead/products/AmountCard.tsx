import { closeGap } from '@/toolkit/controls/slidingRow/closeGap'
import CloseIcon from '~icons/ic/round-close'
import type { ProductLine } from '../cart/cart'
import { ProductRow } from './ProductRow'
import { Stepper } from './Stepper'

/** A product and how many of it. The cross takes it out of its list. */
export const AmountCard = ({ line, onRemove }: { line: ProductLine; onRemove: () => void }) => (
  <article class="relative flex items-center gap-14 rounded-10 bg-white px-14 py-10 soft-shadow">
    <ProductRow product={line}>
      <div class="-mb-8">
        <Stepper qty={line.qty} />
      </div>
    </ProductRow>
    <button
      type="button"
      aria-label={`Remove ${line.name}`}
      class="absolute -end-4 -top-4 flex size-44 cursor-pointer items-center justify-center text-16 text-quiet"
      onClick={({ currentTarget }) => {
        onRemove()
        const row = currentTarget.closest('article')?.parentElement
        if (row) closeGap(row)
      }}
    >
      <span class="ink flex size-24 items-center justify-center rounded-8 bg-background">
        <CloseIcon />
      </span>
    </button>
  </article>
)
