import './nftApp.css'
import { NestedApp } from '@/toolkit/pages/NestedApp'
import { OnBoardingScreen } from './entry/OnBoardingScreen'
import { getImagePath } from './shared/images'

// The catalogue prefetches this file while the browser is idle. This line then loads the first page's picture, too.
new Image().src = getImagePath('image_a.jpg')

/**
 * A nested app with its own pages. The system back button or gesture closes the whole app; only the arrows on its pages
 * lead back to the previous page.
 */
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
