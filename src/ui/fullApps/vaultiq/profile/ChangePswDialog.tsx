import { useSignal } from '@preact/signals'
import { PasswordField } from '@/toolkit/controls/password/PasswordField'
import { useNavigation } from '@/toolkit/pages/navigation'
import CloseIcon from '~icons/ic/baseline-close'

/** A dialog for a new password. Whatever is typed, both "Cancel" and "Change" only close it. */
export function ChangePswDialog() {
  const navigation = useNavigation()
  const close = () => navigation.pop()
  return (
    <div class="scroll-y max-h-[calc(100dvh-48px)] px-20 pb-20">
      <button
        type="button"
        aria-label="Close"
        class="dims float-end -me-12 flex size-48 items-center justify-center text-24 text-on-secondary"
        onClick={close}
      >
        <CloseIcon />
      </button>
      <h2 class="clear-both text-center text-20 font-bold text-primary">Change Password ?</h2>
      <div class="sideways:grid sideways:grid-cols-3 sideways:gap-x-12">
        <Password label="Enter Old Password" />
        <Password label="Enter New Password" />
        <Password label="Enter Confirm Password" />
      </div>
      <div class="flex gap-10 pt-20">
        <button
          type="button"
          class="ink h-44 grow basis-0 rounded-5 border-2 border-primary text-center font-medium text-primary"
          onClick={close}
        >
          Cancel
        </button>
        <button
          type="button"
          class="ink h-44 grow basis-0 rounded-5 border-2 border-primary bg-primary text-center font-medium text-white"
          onClick={close}
        >
          Change
        </button>
      </div>
    </div>
  )
}

function Password({ label }: { label: string }) {
  const value = useSignal('')
  return (
    <div class="space-y-5 pt-15">
      <p class="title-small font-bold text-black">{label}</p>
      <PasswordField
        value={value}
        hint={label}
        class="flex h-46 items-center rounded-5 border-[0.5px] border-on-secondary ps-12"
        inputClass="text-16 text-ellipsis placeholder:text-deep-grey"
        eyeClass="text-on-secondary"
      />
    </div>
  )
}
