import './vocantaApp.css'
import { NestedApp } from '@/toolkit/pages/NestedApp'
import { SplashPage } from './entry/SplashPage'

/** "Vocanta", an application of its own: back closes its pages one by one before it leaves the demo. */
export function MyApp() {
  return <NestedApp routes={(name) => ({ name, page: () => <SplashPage /> })} first="/" lang="en-US" />
}
