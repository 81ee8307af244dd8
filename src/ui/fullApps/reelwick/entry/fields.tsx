import MailIcon from '~icons/ic/baseline-email'
import LockIcon from '~icons/ic/baseline-lock'
import PersonIcon from '~icons/ic/round-person'
import { LineField } from '../shared/LineField'

// Whatever is typed here is taken: nothing reads it.
export const UserName = () => <LineField hint="User Name" trailing={<PersonIcon />} />
export const FullName = () => <LineField hint="Full Name" trailing={<PersonIcon />} />
export const Email = () => <LineField hint="Phone or Email" trailing={<MailIcon />} />
export const Password = ({ hint = 'Password' }: { hint?: string }) => (
  <LineField hint={hint} trailing={<LockIcon />} mark="•" />
)
