import { useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { MainActivity } from '../home/MainActivity'
import { filmColumns } from '../movies/MovieRow'
import { checkInternet } from '../shared/checkInternet'
import { NoConnection } from '../shared/EmptyPage'
import { PageBar } from '../shared/PageBar'

const NO_INTERNET = 'assets/images/fullApps/reelwick/svg/no_internet.svg'

/** Preloads the picture for "No internet Connection", because it can't be loaded once the device is offline. */
export function PreloadNoInternet() {
  return <img src={NO_INTERNET} alt="" hidden />
}

/** A tab with a list that is only shown if the device is online. The back arrow opens a new `MainActivity`. */
export function OnlinePage({ title, children }: { title: string; children: ComponentChildren }) {
  const navigation = useNavigation()
  const isNetworkAvailable = useSignal(checkInternet())
  const networkCheck = () => {
    isNetworkAvailable.value = checkInternet()
  }
  return (
    <Screen appBar={<PageBar title={title} onBack={() => navigation.replace(() => <MainActivity />)} />}>
      {isNetworkAvailable.value ? (
        <ul class={`scroll-y size-full pb-20 ${filmColumns}`}>{children}</ul>
      ) : (
        <NoConnection picture={NO_INTERNET} button="Try again" onTap={networkCheck} />
      )}
    </Screen>
  )
}
