import './vodoDod.css'
import { NestedApp } from '@/toolkit/pages/NestedApp'
import { SplashPage } from './entry/SplashPage'

/**
 * An app within the app. The system back button or gesture closes all of it, from any page. Only the arrow buttons on
 * its pages go back by one page.
 */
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
