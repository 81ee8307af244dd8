import MailIcon from '~icons/ic/baseline-email'
import LockIcon from '~icons/ic/baseline-lock'
import PersonIcon from '~icons/ic/round-person'
import { LineField } from '../shared/LineField'

// All of these fields accept any input, as their text isn't used.
export function UserName() {
  return <LineField hint="User Name" trailing={<PersonIcon />} />
}

export function FullName() {
  return <LineField hint="Full Name" trailing={<PersonIcon />} />
}

export function Email() {
  return <LineField hint="Phone or Email" trailing={<MailIcon />} />
}

export function Password({ hint = 'Password' }: { hint?: string }) {
  return <LineField hint={hint} trailing={<LockIcon />} passwordChar="•" />
}
