import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { BigButton } from '../shared/BigButton'
import { CabrovaLoginScreen } from './CabrovaLoginScreen'

export function PasswordUpdatedSuccess() {
  useStatusBar('dark', '--primary')
  const navigation = useNavigation()
  return (
    <div class="size-full bg-primary pt-[7dvh]">
      <main class="corner edge-to-edge safe-sides flex h-full flex-col items-center justify-center gap-[5dvh] bg-white text-center text-on-primary">
        <h1 class="whitespace-pre text-32/40 font-bold">{'PASSWORD\n UPDATED'}</h1>
        <img src="assets/images/fullApps/cabrova/update_pass.svg" alt="" class="h-[22dvh]" />
        <p class="text-16">Your Password has been updated!</p>
        <BigButton dark onTap={() => navigation.replace(() => <CabrovaLoginScreen />)}>
          Login
        </BigButton>
      </main>
    </div>
  )
}
