import './nftApp.css'
import { NestedApp } from '@/toolkit/pages/NestedApp'
import { OnBoardingScreen } from './entry/OnBoardingScreen'

/** An application of its own: the phone's back closes it whole, only its own arrows lead from page to page. */
export const NFTApp = () => (
  <NestedApp
    routes={(name) => ({ name, page: () => <OnBoardingScreen /> })}
    first="/"
    back="whole"
    lang="en-US"
  />
)
