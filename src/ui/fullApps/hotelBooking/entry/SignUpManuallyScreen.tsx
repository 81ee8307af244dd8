import { signal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import { type Gender, ProfileForm } from '../shared/ProfileForm'

/** Found as it was left, as long as the app runs. */
const selectedValue = signal<Gender>('Male')

export function SignUpManuallyScreen() {
  const navigation = useNavigation()
  return <ProfileForm gender={selectedValue} onCreate={() => navigation.replace('/homeScreen')} />
}
