import { useSignal } from '@preact/signals'
import { SlidingRow } from '@/toolkit/controls/SlidingRow'
import BinIcon from '~icons/ic/baseline-delete'
import ShareIcon from '~icons/ic/baseline-share'
import { Cases } from './Cases'

const loaves = ['Rye', 'Wheat', 'Spelt', 'Oat', 'Barley']

/** Rows that reveal action buttons when swiped to the right, and are removed when swiped to the left. */
export function RowCases() {
  const remaining = useSignal(loaves)
  const message = useSignal('nothing yet')
  return (
    <Cases>
      <p>Told: {message}</p>
      {remaining.value.map((loaf) => (
        <SlidingRow
          key={loaf}
          start={['Share', 'Keep'].map((action) => (
            <button
              key={action}
              type="button"
              aria-label={`${action} ${loaf}`}
              class="ink flex grow items-center justify-center text-24 text-primary"
              onClick={() => (message.value = `${action} ${loaf}`)}
            >
              <ShareIcon />
            </button>
          ))}
          removeLabel={`Remove ${loaf}`}
          end={
            <span class="flex size-full items-center justify-end rounded-8 bg-error pe-20 text-white">
              <BinIcon class="text-24" />
            </span>
          }
          onRemove={() => {
            if (loaf === 'Oat') message.value = 'Oat stays'
            else remaining.value = remaining.value.filter((other) => other !== loaf)
          }}
        >
          <button
            type="button"
            class="h-80 w-full rounded-8 border border-black/10 bg-background px-16 text-16"
            onClick={() => (message.value = `Tapped ${loaf}`)}
          >
            {loaf}
          </button>
        </SlidingRow>
      ))}
      <p>That is all</p>
    </Cases>
  )
}
