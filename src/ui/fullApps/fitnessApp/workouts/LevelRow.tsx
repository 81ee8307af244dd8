import type { Signal } from '@preact/signals'
import type { Level } from './workouts'

interface LevelRowProps {
  selectedLevel: Signal<Level>
  /** The label of the middle button. Its spelling differs between pages. */
  middle?: 'InterMediate' | 'Intermediate'
  /** The text colour of the unselected levels. */
  class?: string
}

export function LevelRow({
  selectedLevel,
  middle = 'InterMediate',
  class: className = 'text-primary',
}: LevelRowProps) {
  return (
    <div class={`-mx-5 flex ${className}`}>
      {['Beginner', middle, 'Advanced'].map((label, index) => (
        <button
          key={label}
          type="button"
          aria-pressed={selectedLevel.value === index + 1}
          class="ink m-5 h-40 min-w-0 grow basis-0 rounded-20 border border-primary text-center text-[clamp(12px,3.4vw,14px)] transition-colors aria-pressed:bg-primary aria-pressed:text-white"
          onClick={() => {
            selectedLevel.value = (index + 1) as Level
          }}
        >
          {label}
        </button>
      ))}
    </div>
  )
}
