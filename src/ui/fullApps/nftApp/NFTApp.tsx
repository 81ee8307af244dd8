import './nftApp.css'
import { NestedApp } from '@/toolkit/pages/NestedApp'
import { OnBoardingScreen } from './entry/OnBoardingScreen'
import { getImagePath } from './shared/images'

// The catalogue fetches this file while it rests. The first picture comes with it, so that the first page opens whole.
new Image().src = getImagePath('image_a.jpg')

/** An application of its own: the phone's back closes it whole, only its own arrows lead from page to page. */
export function NFTApp() {
  return (
    <NestedApp
      routes={(name) => ({ name, page: () => <OnBoardingScreen /> })}
      first="/"
      back="whole"
      lang="en-US"
    />
  )
}
