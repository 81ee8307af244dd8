import './vodoDod.css'
import { NestedApp } from '@/toolkit/pages/NestedApp'
import { SplashPage } from './entry/SplashPage'

/** An application of its own, which the phone's back closes whole: only its own arrows lead from page to page. */
export function MainQuiz() {
  return (
    <NestedApp
      routes={(name) => ({ name, page: () => <SplashPage /> })}
      first="/"
      back="whole"
      lang="en-US"
    />
  )
}
