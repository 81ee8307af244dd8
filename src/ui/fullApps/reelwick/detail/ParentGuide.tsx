import type { Signal } from '@preact/signals'
import ArrowIcon from '~icons/ic/baseline-arrow-drop-up'

const parentGuideLineList = [
  { name: 'Restricted', flag: '1' },
  { name: 'General Audiences', flag: '0' },
  { name: 'Family comedy', flag: '1' },
  { name: 'Violence and gore: Mild', flag: '0' },
  { name: 'Alcohol, drugs and smoking: Mild', flag: '0' },
  { name: 'Frightening and intense scenes: Mild', flag: '0' },
]

/** Shows the whole guide, or only four lines of it while the description above it is `expanded`. */
export function ParentGuide({ expanded }: { expanded: Signal<boolean> }) {
  return (
    <div class="flex flex-col gap-6">
      <h4 class="text-15">Content Rating</h4>
      <p class="text-14 text-secondary">View contant advisory {/* sic */}</p>
      <ul
        class={`flex flex-col justify-evenly overflow-hidden transition-[height] ${expanded.value ? 'h-180' : 'h-250'}`}
      >
        {parentGuideLineList.slice(0, expanded.value ? 4 : undefined).map(({ name, flag }) => (
          <li key={name} class="flex items-center gap-12 text-15">
            <span class={`size-14 ${flag === '0' ? 'bg-primary' : 'bg-[#4caf50]'}`} />
            {name}
          </li>
        ))}
      </ul>
      <button
        type="button"
        aria-label={expanded.value ? 'Show the whole guide' : 'Shorten the guide'}
        class="ink flex size-48 items-center justify-center self-center rounded-full text-36"
        onClick={() => {
          expanded.value = !expanded.value
        }}
      >
        <ArrowIcon class={`transition ${expanded.value ? 'rotate-180' : ''}`} />
      </button>
    </div>
  )
}
