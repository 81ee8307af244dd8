import { useSignal } from '@preact/signals'
import MailIcon from '~icons/ic/baseline-email'
import LockIcon from '~icons/ic/baseline-lock'
import PersonIcon from '~icons/ic/round-person'
import { LineField } from '../LineField'

// Whatever is typed here is taken: nothing reads it.
export const UserName = () => <LineField value={useSignal('')} hint="User Name" trailing={<PersonIcon />} />
export const FullName = () => <LineField value={useSignal('')} hint="Full Name" trailing={<PersonIcon />} />
export const Email = () => <LineField value={useSignal('')} hint="Phone or Email" trailing={<MailIcon />} />
export const Password = ({ hint = 'Password' }: { hint?: string }) => (
  <LineField value={useSignal('')} hint={hint} trailing={<LockIcon />} mark="•" />
)
