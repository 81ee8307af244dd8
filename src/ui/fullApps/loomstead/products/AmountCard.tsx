import CloseIcon from '~icons/ic/round-close'
import { ProductRow } from './ProductRow'
import type { ProductLine } from './products'
import { Stepper } from './Stepper'

/** A product and how many of it. The cross is there to be seen: nothing takes a product out of its list. */
export const AmountCard = ({ line, onStep }: { line: ProductLine; onStep?: () => void }) => (
  <article class="relative flex items-center gap-14 rounded-10 bg-white px-14 py-10 soft-shadow">
    <ProductRow product={line}>
      <div class="-mb-8">
        <Stepper qty={line.qty} onStep={onStep} />
      </div>
    </ProductRow>
    <button
      type="button"
      aria-label={`Remove ${line.name}`}
      class="ink absolute end-6 top-6 flex size-24 items-center justify-center rounded-8 bg-background text-16 text-quiet"
    >
      <CloseIcon />
    </button>
  </article>
)
