import { useSignal } from '@preact/signals'
import { Switch } from '@/toolkit/controls/choices'

/** A switch for each label, all off at first. The whole row can be tapped. */
export function SwitchRows({ labels }: { labels: readonly string[] }) {
  const switchValues = useSignal(labels.map(() => false))
  const toggleSwitch = (index: number) => {
    switchValues.value = switchValues.value.map((on, place) => (place === index ? !on : on))
  }
  return (
    <div class="space-y-20">
      {labels.map((label, index) => (
        // biome-ignore lint/a11y/noLabelWithoutControl: the switch is one
        <label key={label} class="flex cursor-pointer items-center justify-between">
          {label}
          <Switch
            on={switchValues.value[index] ?? false}
            onChange={() => toggleSwitch(index)}
            label={label}
            class="text-primary [--thumb:var(--on-secondary)] [--track:var(--primary-container)]"
            offClass="bg-secondary"
          />
        </label>
      ))}
    </div>
  )
}
