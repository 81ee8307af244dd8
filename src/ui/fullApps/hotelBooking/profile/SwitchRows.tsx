import { useSignal } from '@preact/signals'
import { Switch } from '@/toolkit/controls/choices'

/** A switch for each label, all off at first. */
export function SwitchRows({ labels }: { labels: readonly string[] }) {
  return (
    <div class="space-y-20">
      {labels.map((label) => (
        <SwitchRow key={label} label={label} />
      ))}
    </div>
  )
}

/** A label with a switch. A tap anywhere on the row toggles the switch. */
const SwitchRow = ({ label }: { label: string }) => (
  // biome-ignore lint/a11y/noLabelWithoutControl: the `Switch` is the control
  <label class="flex cursor-pointer items-center justify-between">
    {label}
    <Switch
      on={useSignal(false)}
      label={label}
      class="text-primary [--thumb:var(--on-secondary)] [--track:var(--primary-container)]"
      offClass="bg-secondary"
    />
  </label>
)
