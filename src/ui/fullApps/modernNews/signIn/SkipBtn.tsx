import { IconTap } from '../shared/Icon'

export function SkipBtn({ onTap }: { onTap: () => void }) {
  return (
    <IconTap
      icon="skip_icon.svg"
      label="skip icon"
      class="h-44 w-43 rounded-15 bg-surface shadow-[0_0.3px_2px_0.1px_#5c5c5c66]"
      iconClass="size-20 rtl:-scale-x-100"
      onTap={onTap}
    />
  )
}
