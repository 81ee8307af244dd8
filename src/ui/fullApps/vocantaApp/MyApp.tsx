import './vocantaApp.css'
import { NestedApp } from '@/toolkit/pages/NestedApp'
import { SplashPage } from './entry/SplashPage'

/** A nested app named "Vocanta". Going back closes its pages one by one, then the demo. */
export function MyApp() {
  return <NestedApp routes={(name) => ({ name, page: () => <SplashPage /> })} first="/" lang="en-US" />
}
