import type { ComponentChild, ComponentChildren } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar as Bar } from '@/toolkit/controls/Screen'
import type { AnimationControls } from '@/toolkit/motion/animation'
import { Entrance } from '@/toolkit/motion/Entrance'
import { DoctorIcon } from './DoctorIcon'
import { Turning } from './motion'

interface AppBarProps {
  title: ComponentChild
  /** `ActionSquare` buttons at the end of the bar. */
  actions?: ComponentChild
}

/** The app bar of a page with a back button. */
export function AppBar({ title, actions }: AppBarProps) {
  return (
    <Bar
      class="bg-white text-on-background"
      leading={<BackButton class="text-primary" />}
      title={title}
      actions={actions && <div class="flex gap-4 pe-[calc(6vw-9px)]">{actions}</div>}
    />
  )
}

/** The app bar of a tab, with the tab's icon before the title. */
export function TabAppBar({ icon, title, actions }: AppBarProps & { icon: string }) {
  return (
    <Bar
      class="bg-white text-on-background"
      leading={
        <span class="ms-[calc(6vw-4px)] flex size-40 shrink-0 items-center justify-center rounded-10 bg-primary text-white">
          <DoctorIcon name={icon} />
        </span>
      }
      title={title}
      actions={actions && <div class="pe-[calc(6vw-9px)]">{actions}</div>}
    />
  )
}

interface ActionSquareProps {
  /** If left out, the button is disabled and only decorative. */
  onTap?: () => void
  label: string
  children: ComponentChildren
}

/** A button with an icon on a pale square. Its touch area is larger than the square. */
export function ActionSquare({ label, onTap, children }: ActionSquareProps) {
  return (
    <button
      type="button"
      aria-label={label}
      class="flex size-48 shrink-0 items-center justify-center"
      disabled={!onTap}
      onClick={onTap}
    >
      <Square class={`size-38 text-20 ${onTap ? 'ink' : ''}`}>{children}</Square>
    </button>
  )
}

export function Square({ class: className, children }: { class: string; children: ComponentChildren }) {
  return (
    <span
      class={`flex shrink-0 items-center justify-center rounded-10 bg-primary-container text-primary ${className}`}
    >
      {children}
    </span>
  )
}

interface ButtonProps {
  onTap?: () => void
  children: ComponentChildren
  class?: string
}

/** The main button of a page. */
export function Button({ onTap, children, class: className = 'w-full max-w-480' }: ButtonProps) {
  return (
    <button
      type="button"
      class={`ink mx-auto flex h-50 items-center justify-center gap-10 rounded-30 bg-primary px-20 text-16 font-semibold text-white ${className}`}
      onClick={onTap}
    >
      {children}
    </button>
  )
}

/** The secondary button of a page. */
export function OutlinedButton({ onTap, children, class: className = 'w-full max-w-480' }: ButtonProps) {
  return (
    <button
      type="button"
      class={`ink mx-auto flex h-50 items-center justify-center gap-10 rounded-30 border-2 border-primary bg-white px-20 text-16 font-semibold text-primary ${className}`}
      onClick={onTap}
    >
      {children}
    </button>
  )
}

interface ChoiceProps {
  chosen: boolean
  onTap: () => void
  /** Accessible name, if the button's text isn't specific enough. */
  label?: string
  class: string
  idleClass?: string
  children: ComponentChildren
}

/** A pill-shaped button that is filled while it is selected. */
export function Choice({ chosen, idleClass = 'bg-white text-primary', label, ...props }: ChoiceProps) {
  return (
    <button
      type="button"
      aria-label={label}
      aria-pressed={chosen}
      class={`ink flex items-center justify-center gap-8 rounded-30 border-2 border-primary text-16 font-semibold transition-colors ${chosen ? 'bg-primary text-white' : idleClass} ${props.class}`}
      onClick={props.onTap}
    >
      {props.children}
    </button>
  )
}

/** Adds padding around the buttons at the bottom of a page. */
export function BottomButton({ children }: { children: ComponentChildren }) {
  return (
    <div class="px-[6vw] pt-8 pb-[calc(min(6vw,25px)+var(--bottom-inset))] sideways:pb-[calc(10px+var(--bottom-inset))]">
      {children}
    </div>
  )
}

/** The label of a field. It ends with an asterisk, even if the field is optional. */
export function FieldLabel({ children, class: className = 'text-black' }: Omit<ButtonProps, 'onTap'>) {
  return (
    <p class={className}>
      {children}
      <span class="text-error">*</span>
    </p>
  )
}

export function Line({ class: className = 'mt-20' }: { class?: string }) {
  return <hr class={`border-0 border-t border-[#acacac]/50 ${className}`} />
}

const statistics = [
  { icon: 'invite.svg', value: '5000+', caption: 'Patients' },
  { icon: 'user_active.svg', value: '15+', caption: 'Years experiences' },
  { icon: 'message.svg', value: '3800+', caption: 'Reviews' },
]

/** Statistics about a doctor: patients, years of experience, and reviews. */
export function DesignCard({ controller }: { controller: AnimationControls }) {
  return (
    <Entrance delay={200}>
      <dl class="mt-[3dvh] flex justify-evenly rounded-15 border border-primary py-[1.5dvh] text-center text-14 font-normal">
        {statistics.map(({ icon, value, caption }) => (
          <div key={caption} class="flex flex-col items-center gap-[0.5dvh]">
            <Turning controller={controller}>
              <Square class="size-48 rounded-full">
                <DoctorIcon name={icon} />
              </Square>
            </Turning>
            <dd class="font-bold text-primary">{value}</dd>
            <dt class="text-on-background">{caption}</dt>
          </div>
        ))}
      </dl>
    </Entrance>
  )
}
