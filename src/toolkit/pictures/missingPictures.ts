import { topPage } from '@/toolkit/pages/focus'
import { showSnackBar } from '@/toolkit/pages/snackBars'

/** The placeholder: a picture icon in a grey that suits every background. At the size of a whole page, it is empty. */
const PLACEHOLDER = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" fill="#8a90a0"><style>@media(min-width:300px) and (min-height:400px){path{display:none}}</style><svg x="25%" y="25%" width="50%" height="50%" viewBox="0 0 24 24"><path d="M21 5v14H3V5zm0-2H3a2 2 0 0 0-2 2v14c0 1.1.9 2 2 2h18a2 2 0 0 0 2-2V5a2 2 0 0 0-2-2m-6.9 8.9-3 3.8L9 13.1 6 17h12z"/></svg></svg>',
)}`

/**
 * Replaces each of the app's own pictures that can't be loaded with a placeholder, shows one snack bar that says why,
 * and loads the pictures again when the device is back online.
 */
export function startMissingPictures() {
  let isUserNotified = false
  addEventListener(
    'error',
    ({ target }) => {
      // Remote pictures show their own error icon.
      if (!(target instanceof HTMLImageElement) || target.dataset.remote || target.src === PLACEHOLDER) return
      // Marked on the element instead of kept in a list, which would hold pictures of closed pages in memory.
      target.dataset.missing = target.src
      target.src = PLACEHOLDER
      // No message for pictures on a covered page, or on a page that has its own message about being offline.
      const page = target.closest('.page, .overlay')
      if (isUserNotified || page !== topPage() || page?.querySelector('[data-says-offline]')) return
      isUserNotified = true
      showSnackBar(
        navigator.onLine
          ? 'Some pictures could not be loaded.'
          : 'You are offline: some pictures will come with the connection.',
      )
    },
    true,
  )
  addEventListener('online', () => {
    isUserNotified = false
    for (const picture of document.querySelectorAll<HTMLImageElement>('img[data-missing]')) {
      const { missing = '' } = picture.dataset
      delete picture.dataset.missing
      if (picture.src === PLACEHOLDER) picture.src = missing
    }
  })
}
