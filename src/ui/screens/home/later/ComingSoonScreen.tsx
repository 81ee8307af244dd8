import { BackButton } from '@/toolkit/controls/BackButton'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import type { FullApp } from '../catalogue'
import { GlowBelow } from '../widgets/GlowBelow'
import './later.css'

/** In place of a complete app that is not there yet. */
export function ComingSoonScreen({ app }: { app: FullApp }) {
  useStatusBar('light')
  const navigation = useNavigation()
  return (
    <div class="catalogue absolute inset-0">
      <main class="flex size-full flex-col bg-linear-to-b from-primary to-primary-container pt-(--top-inset) text-white">
        <BackButton class="m-4 shrink-0" />
        <div class="m-auto flex flex-col items-center px-40 pb-60 text-center">
          <div class="relative size-140">
            <GlowBelow class="h-[60%] shadow-[0_40px_30px_5px_#00000080]" />
            <div class="relative size-full rounded-35 bg-background p-32">
              <img src={app.imageUrl} alt="" class="size-full object-contain" />
            </div>
          </div>
          <h1 class="pt-50 text-center text-28/34 font-semibold">{app.appTitle}</h1>
          <p class="pt-10 text-center text-16/24">
            Coming soon
            <br />
            Its {app.totalScreens}+ screens are in the making.
          </p>
          <button
            type="button"
            class="ink mt-36 h-48 rounded-24 bg-background px-28 text-16 font-semibold text-primary"
            onClick={() => navigation.pop()}
          >
            See the other apps
          </button>
        </div>
      </main>
    </div>
  )
}
