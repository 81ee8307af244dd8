import { useSignal } from '@preact/signals'
import type { ComponentChild, ComponentChildren } from 'preact'
import { Field, type FieldProps } from '@/toolkit/controls/Field'
import { PasswordField } from '@/toolkit/controls/password/PasswordField'
import OpenEyeIcon from '~icons/ic/outline-visibility'
import StruckEyeIcon from '~icons/ic/outline-visibility-off'
import { PressFace } from '../shared/PressFace'

interface SlabProps {
  /** Classes for margins, width and `--rim`: how much wider the outline is than the field or button in front of it. */
  class?: string
  children: ComponentChildren
}

/** Gives a field or button a 3D look: an outline behind it shows below its bottom edge and beside its trailing edge. */
const Slab = ({ class: className = 'ms-20 me-15', children }: SlabProps) => (
  <div class={`relative h-[calc(9.8*var(--h))] [--rim:5px] ${className}`}>
    <div class="absolute inset-x-0 top-[calc(3*var(--h))] h-[calc(6.8*var(--h))] rounded-10 border-2 border-black" />
    {children}
  </div>
)

const faceClass =
  'absolute start-0 end-(--rim) top-[calc(2*var(--h))] h-[calc(7*var(--h))] rounded-10 border-2 border-black'

/** A text field whose text isn't used anywhere. */
export function SlabField(props: Pick<FieldProps, 'hint' | 'type'>) {
  const text = useSignal('')
  return (
    <Slab>
      <div class={`${faceClass} bg-background transition-colors focus-within:bg-white`}>
        <Field {...props} {...fieldStyles} value={text} />
      </div>
    </Slab>
  )
}

export function SlabPasswordField({ hint, eyeClass }: { hint: string; eyeClass: string }) {
  const text = useSignal('')
  return (
    <Slab>
      <div class={`${faceClass} bg-background transition-colors focus-within:bg-white`}>
        <PasswordField
          {...fieldStyles}
          value={text}
          hint={hint}
          eyeClass={`-me-2 ${eyeClass}`}
          eye={(hides) => (hides ? <OpenEyeIcon /> : <StruckEyeIcon />)}
        />
      </div>
    </Slab>
  )
}

const fieldStyles = {
  class: 'h-[calc(7*var(--h)-4px)] ps-10',
  inputClass: 'h-full text-16 text-(--outline) placeholder:text-grey',
}

interface SlabButtonProps {
  color: string
  onPressed: () => void
  class?: string
  children: ComponentChild
}

export function SlabButton({ color, onPressed, class: className, children }: SlabButtonProps) {
  return (
    <Slab class={className}>
      <PressFace
        pressOffset={['var(--rim)', '0.9 * var(--h)']}
        onPressed={onPressed}
        color={color}
        class={`${faceClass} flex items-center justify-center gap-10 text-18 text-black`}
      >
        {children}
      </PressFace>
    </Slab>
  )
}
