import { Screen } from '@/toolkit/controls/Screen'
import { PageBar } from '../shared/PageBar'

const levels = [
  { name: 'G (All)', description: 'General viewing, suitable for all', lock: 'lock.svg' },
  { name: 'PG(+7)', description: 'Parental guidance recommended', lock: 'lock.svg' },
  { name: '15+', description: 'Suitable for 15 years and over', lock: 'lock.svg' },
  { name: 'R(+18)', description: 'Restricted content suitable for 18 years', lock: 'lock01.svg' },
]

export function ParentalControlActivity() {
  return (
    <Screen appBar={<PageBar title="Parental Control" />}>
      <div class="scroll-y size-full px-column-20 py-12">
        <p class="mb-28 text-15/22 text-secondary">
          All content you have not specifically restricted below will below will be available. {/* sic */}
        </p>
        <ol>
          {levels.map(({ name, description, lock }) => (
            <li key={name} class="group relative flex gap-16 pb-48 last:pb-0">
              {/* The vertical line from this level's lock icon to that of the next level. */}
              <span class="absolute start-27 top-56 bottom-0 w-3 bg-primary group-last:hidden" />
              <span class="flex size-56 shrink-0 items-center justify-center rounded-full bg-primary">
                <img src={`assets/images/fullApps/reelwick/svg/${lock}`} alt="" class="size-26" />
              </span>
              <span class="flex flex-col justify-center gap-2">
                <span class="text-17 font-medium">{name}</span>
                <span class="text-14 text-secondary">{description}</span>
              </span>
            </li>
          ))}
        </ol>
      </div>
    </Screen>
  )
}
