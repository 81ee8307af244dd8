import { useSignal } from '@preact/signals'
import { useRef } from 'preact/hooks'
import { useNavigation } from '@/toolkit/pages/navigation'
import { showMenu } from '@/toolkit/pages/overlays'

const routes = ['Bhuj-Mundra', 'Jamnagar-Rajkot', 'Surat-Mumbai', 'Vadodara-Bharuch']

/** A button that shows the destination. A tap opens a menu of destinations. */
export function Search() {
  const navigation = useNavigation()
  const field = useRef<HTMLButtonElement>(null)
  const destination = useSignal('')
  const choose = async () => {
    if (!field.current) return
    const choices = routes.map((route) => ({ value: route, label: route }))
    const chosen = await showMenu(navigation, field.current, choices, { label: 'Where to?' })
    if (chosen) destination.value = chosen
  }
  return (
    <button
      ref={field}
      type="button"
      aria-haspopup="menu"
      class="ink mx-35 mt-15 mb-7 short:mt-8 short:mb-0 flex h-[max(48px,6dvh)] w-[calc(100%-70px)] sideways:mx-20 sideways:w-[calc(100%-40px)] items-center gap-12 rounded-10 bg-[#f6f6f6] px-16 text-16"
      onClick={choose}
    >
      <span class="size-13 shrink-0 rounded-full bg-primary" />
      <span class={`grow truncate ${destination.value ? 'text-black' : 'text-[#6b6b6b]'}`}>
        {destination.value || 'Where to?'}
      </span>
      <img src="assets/images/fullApps/cabrova/search.svg" alt="" class="size-20" />
    </button>
  )
}
