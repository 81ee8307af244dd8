import { useEffect } from 'preact/hooks'
import { useWait } from '@/toolkit/motion/wait'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { getImagePath } from '../shared/getImagePath'
import { ShowDown } from '../shared/ShowDown'
import { LoginPage } from './LoginPage'

/** Stays open behind all other pages, but the user can't go back to it. */
export function SplashPage() {
  useStatusBar('dark', '#b6dadf')
  const navigation = useNavigation()
  const wait = useWait()
  useEffect(() => {
    wait(3000).then(() => navigation.push(() => <LoginPage />, { duration: 300 }))
  }, [])
  return (
    <main class="vodoDod-splash relative flex size-full flex-col items-center justify-center bg-[#b6dadf] font-bold">
      <ShowDown delay={500}>
        <div class="flex size-[min(40*var(--w),35dvh)] items-center justify-center rounded-full border border-black">
          <img src={getImagePath('appicon.svg')} alt="" class="size-7/10" />
        </div>
      </ShowDown>
      <ShowDown delay={600} class="mt-[calc(3*var(--h))]">
        <h1 class="app-text text-24 text-black">VodoDod</h1>
      </ShowDown>
      <ShowDown delay={700} class="mt-(--h)">
        <p class="app-text text-18">Let's play together</p>
      </ShowDown>
      <ShowDown delay={700} class="absolute bottom-[calc(5*var(--h))]">
        <p class="app-text text-18">By harbex</p>
      </ShowDown>
    </main>
  )
}
