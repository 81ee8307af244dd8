import type { Signal } from '@preact/signals'
import type { Level } from './workouts'

interface LevelRowProps {
  selectedLevel: Signal<Level>
  /** The middle button's text is written in two ways. */
  middle?: 'InterMediate' | 'Intermediate'
  /** The colour of the letters that are not chosen. */
  class?: string
}

export function LevelRow({
  selectedLevel,
  middle = 'InterMediate',
  class: className = 'text-primary',
}: LevelRowProps) {
  return (
    <div class={`-mx-5 flex ${className}`}>
      {['Beginner', middle, 'Advanced'].map((label, place) => (
        <button
          key={label}
          type="button"
          aria-pressed={selectedLevel.value === place + 1}
          class="ink m-5 h-40 min-w-0 grow basis-0 rounded-20 border border-primary text-center text-[clamp(12px,3.4vw,14px)] transition-colors aria-pressed:bg-primary aria-pressed:text-white"
          onClick={() => {
            selectedLevel.value = (place + 1) as Level
          }}
        >
          {label}
        </button>
      ))}
    </div>
  )
}
