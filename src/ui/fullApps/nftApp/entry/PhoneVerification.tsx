import { useRef } from 'preact/hooks'
import { digits } from '@/toolkit/controls/Field'
import { useNavigation } from '@/toolkit/pages/navigation'
import { WideButton } from '../shared/buttons'
import { CloseButton, FormPage } from './FormPage'

export function PhoneVerification() {
  const navigation = useNavigation()
  return (
    <FormPage head={<CloseButton />} title="Verify!" text="Check your email and enter code">
      <CodeBoxes />
      <WideButton class="pt-[23dvh]" onTap={() => navigation.popUntil('loginPage')}>
        Continue
      </WideButton>
    </FormPage>
  )
}

/** A digit each; a filled one passes the focus on, and the last one puts the keyboard away. */
function CodeBoxes() {
  const boxes = useRef<HTMLDivElement>(null)
  const edit = (input: HTMLInputElement, place: number) => {
    input.value = digits(input.value).slice(0, 1)
    if (!input.value) return
    const next = boxes.current?.querySelectorAll('input')[place + 1]
    if (next) next.focus()
    else input.blur()
  }
  return (
    <div ref={boxes} class="flex justify-between px-(--side) pt-[6dvh]">
      {[0, 1, 2, 3].map((place) => (
        <input
          key={place}
          class="h-58 w-62 rounded-10 bg-on-background text-center text-18 font-bold text-secondary outline-none placeholder:text-primary/30"
          placeholder="0"
          aria-label={`Digit ${place + 1}`}
          inputMode="numeric"
          autoComplete="off"
          onBeforeInput={(event) => {
            // A filled box takes no second digit, unless the first one is selected.
            const { value, selectionStart, selectionEnd } = event.currentTarget
            if (event.data && value && selectionStart === selectionEnd) event.preventDefault()
          }}
          onInput={(event) => edit(event.currentTarget, place)}
        />
      ))}
    </div>
  )
}
