import { useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { Switch } from '@/toolkit/controls/choices'
import { Screen } from '@/toolkit/controls/Screen'
import { useController } from '@/toolkit/motion/controller'
import { Entrance } from '@/toolkit/motion/Entrance'
import { AppBar, Line, SlideAnimation } from '../DoctorDesignConfig'

/** A setting and whether it is on. */
interface CommonModel {
  name: string
  check: boolean
}

// The switches only move themselves.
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
        <Switch
          on={on.value}
          label={name}
          onChange={(isOn) => {
            on.value = isOn
          }}
        />
      </div>
      <Line class="mt-6" />
    </div>
  )
}

/** A page whose rows rise and fade in together. */
export function RisingList({ title, children }: { title: string; children: ComponentChildren }) {
  const slide = useController(500)
  return (
    <Screen appBar={<AppBar title={title} />}>
      <div class="scroll-y size-full px-[6vw] pb-20">
        <Entrance delay={100}>
          <SlideAnimation slideDirection="fromBottom" animationController={slide}>
            {children}
          </SlideAnimation>
        </Entrance>
      </div>
    </Screen>
  )
}
