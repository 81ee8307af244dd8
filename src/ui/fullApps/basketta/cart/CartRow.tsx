import type { ComponentChildren } from 'preact'
import { SlidingRow } from '@/toolkit/controls/SlidingRow'
import AddIcon from '~icons/ic/baseline-add'
import BinIcon from '~icons/ic/baseline-delete'
import RemoveIcon from '~icons/ic/baseline-remove'
import { Picture } from '../shared/pictures'
import type { CartLine } from './cartLines'

interface CartRowProps {
  line: CartLine
  onCount: (count: number) => void
  onRemove: () => void
}

/** A line of the cart. A swipe to the left removes it (to the right in right-to-left layouts). */
export function CartRow({ line, onCount, onRemove }: CartRowProps) {
  return (
    <SlidingRow
      removeLabel={`Remove ${line.name}`}
      onRemove={onRemove}
      end={
        <span class="absolute inset-x-0 inset-y-4 mx-column-20 flex items-center justify-end rounded-5 bg-grey pe-20 text-24 text-white">
          <BinIcon />
        </span>
      }
    >
      <article class="px-column-20 py-4">
        <div class="flex gap-12 rounded-10 bg-white p-8 faint-lift">
          <Picture name={line.picture} class="size-80 shrink-0 rounded-10" />
          <div class="flex min-w-0 grow flex-col justify-between">
            <p class="text-offer">{line.qty}</p>
            <h2 class="title-medium line-clamp-2 font-bold text-quiet">{line.name}</h2>
            <div class="flex items-center justify-between">
              <Stepper line={line} onCount={onCount} />
              <p>
                <bdi class="title-medium text-primary">${line.descprice}</bdi>{' '}
                <s class="title-small text-muted">${line.price}</s>
              </p>
            </div>
          </div>
        </div>
      </article>
    </SlidingRow>
  )
}

/** Two buttons to change a product's count. The count can't drop below 1: the user removes a product by swiping. */
const Stepper = ({ line, onCount }: Omit<CartRowProps, 'onRemove'>) => (
  <span class="flex items-center gap-10">
    <StepButton label={`Less ${line.name}`} onTap={() => onCount(Math.max(1, line.count - 1))}>
      <RemoveIcon />
    </StepButton>
    <output class="min-w-8 text-center">{line.count}</output>
    <StepButton label={`More ${line.name}`} onTap={() => onCount(line.count + 1)}>
      <AddIcon />
    </StepButton>
  </span>
)

interface StepButtonProps {
  label: string
  onTap: () => void
  children: ComponentChildren
}

const StepButton = ({ label, onTap, children }: StepButtonProps) => (
  <button
    type="button"
    aria-label={label}
    class="relative rounded-5 bg-primary/20 p-3 text-14 text-primary hit-slop-10"
    onClick={onTap}
  >
    {children}
  </button>
)
