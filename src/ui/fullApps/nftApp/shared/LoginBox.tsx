import { useSignal } from '@preact/signals'
import type { ComponentType } from 'preact'
import { Field } from '@/toolkit/controls/Field'
import PersonIcon from '~icons/ic/outline-account-circle'
import MailIcon from '~icons/ic/outline-email'
import LockIcon from '~icons/ic/outline-lock'
import EyeIcon from '~icons/ic/outline-visibility'

interface LoginBoxProps {
  /** A class for the space above the box, such as `pt-[3dvh]`. */
  topMargin?: string
  circleColor: string
  iconColor: string
  hint: string
  isPassword?: boolean
  icon: ComponentType
}

export const email = {
  hint: 'Email Address',
  circleColor: '#ebd9ee',
  iconColor: '#c576d7',
  icon: MailIcon,
}
export const password = {
  hint: 'Password',
  circleColor: '#dfe9fe',
  iconColor: '#89a9fc',
  icon: LockIcon,
  isPassword: true,
}
export const fullName = {
  hint: 'Full Name',
  circleColor: '#fce7d0',
  iconColor: '#efb88a',
  icon: PersonIcon,
}

/** A text field whose text isn't used anywhere else. The eye icon is display only: a password stays hidden. */
export function LoginBox({ topMargin = '', isPassword, icon: Icon, ...box }: LoginBoxProps) {
  return (
    <div class={`shrink-0 px-(--side) ${topMargin}`}>
      <Field
        value={useSignal('')}
        hint={box.hint}
        passwordChar={isPassword ? '•' : undefined}
        class="h-[8dvh] min-h-48 gap-20 rounded-10 bg-on-background px-10"
        inputClass="text-16 text-secondary placeholder:text-secondary/60"
        leading={
          <span
            class="rounded-full p-8 text-22"
            style={{ background: box.circleColor, color: box.iconColor }}
          >
            <Icon />
          </span>
        }
        trailing={isPassword && <EyeIcon class="text-24 text-on-secondary" />}
      />
    </div>
  )
}
