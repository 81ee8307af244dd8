import { useSignal } from '@preact/signals'
import { Switch } from '@/toolkit/controls/choices'
import { Line } from '../shared/DoctorDesignConfig'
import { RisingList } from './RisingList'

/** A setting and whether it is on. */
interface CommonModel {
  name: string
  check: boolean
}

// The switches on the three settings pages below have no effect.
export function DoctorAppearance() {
  return (
    <SwitchPage
      title="Appearance"
      rows={[
        { name: 'Dark mode', check: true },
        { name: 'Blur background', check: false },
        { name: 'Full screen mode', check: true },
      ]}
    />
  )
}

export function DoctorSecurity() {
  return (
    <SwitchPage
      title="Security"
      rows={[
        { name: 'Face ID', check: true },
        { name: 'Remember me', check: false },
        { name: 'Touch ID', check: true },
      ]}
    />
  )
}

export function NotificationPro() {
  return (
    <SwitchPage
      title="Notification"
      rows={[
        { name: 'Sound', check: false },
        { name: 'Vibrate', check: true },
        { name: 'New tips available', check: false },
        { name: 'New service available', check: false },
      ]}
    />
  )
}

const SwitchPage = ({ title, rows }: { title: string; rows: readonly CommonModel[] }) => (
  <RisingList title={title}>
    {rows.map((row) => (
      <SwitchRow key={row.name} {...row} />
    ))}
  </RisingList>
)

function SwitchRow({ name, check }: CommonModel) {
  const on = useSignal(check)
  return (
    <div class="pt-6">
      <div class="flex items-center justify-between text-16 font-semibold">
        {name}
        <Switch class="-me-8 text-primary" on={on} label={name} />
      </div>
      <Line class="mt-6" />
    </div>
  )
}
