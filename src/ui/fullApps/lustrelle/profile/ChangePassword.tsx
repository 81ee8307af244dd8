import LockIcon from '~icons/ic/baseline-lock'
import { InputField } from '../shared/fields'
import { RoundBackBar } from '../shared/RoundBackBar'
import { WideButton } from '../shared/WideButton'

/** Display only: what is typed here isn't used, and "Update" does nothing. */
export function ChangePassword() {
  return (
    <main class="flex size-full flex-col">
      <RoundBackBar>
        <h1 class="section-title">Change Password</h1>
      </RoundBackBar>
      <div class="scroll-y min-h-0 grow px-column-20 pt-10 pb-20">
        {['Old Password', 'New Password', 'Confirm New Password'].map((hint) => (
          <div key={hint} class="pt-25">
            <InputField
              hint={hint}
              passwordChar="•"
              leading={<LockIcon class="me-4 text-24 text-primary" />}
            />
          </div>
        ))}
        <div class="stays pt-35">
          <WideButton>Update</WideButton>
        </div>
      </div>
    </main>
  )
}
