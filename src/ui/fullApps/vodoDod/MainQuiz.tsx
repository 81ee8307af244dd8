import './vodoDod.css'
import { BackGuard } from '@/toolkit/pages/BackGuard'
import { NestedApp } from '@/toolkit/pages/NestedApp'
import { useNavigation } from '@/toolkit/pages/navigation'
import { SplashPage } from './entry/SplashPage'

/** An application of its own, which the phone's back closes whole: only its own arrows lead from page to page. */
export const MainQuiz = () => (
  <NestedApp
    routes={(name) => ({ name, page: () => <SplashPage /> })}
    first="/"
    back="whole"
    lang="en-US"
    above={() => <EdgeSwipe />}
  />
)

/** Leaves as back does. By itself it would uncover the page below, in the end a splash that leads nowhere. */
function EdgeSwipe() {
  const navigation = useNavigation()
  const leave = () => {
    navigation.outer?.back()
    return false
  }
  return <BackGuard onBack={leave}>{null}</BackGuard>
}
