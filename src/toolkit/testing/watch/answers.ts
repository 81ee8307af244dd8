import type { Page, Request } from '@playwright/test'

/**
 * Returns a set that collects the pictures, fonts, clips and sounds that the server fails to deliver. Requests that the
 * test blocks or the app cancels don't count, nor do files with "missing" in their path.
 */
export function watchAnswers(page: Page) {
  const unanswered = new Set<string>()
  const note = (request: Request, why: string) => {
    const { pathname } = new URL(request.url())
    const isShown = ['image', 'media', 'font'].includes(request.resourceType())
    if ((isShown || /\/(assets|remote)\//.test(pathname)) && !pathname.includes('missing'))
      unanswered.add(`${pathname}: ${why}`)
  }
  page.on('response', (response) => {
    if (response.status() >= 400) note(response.request(), `${response.status()}`)
  })
  page.on('requestfailed', (request) => {
    const why = request.failure()?.errorText ?? ''
    if (!/ERR_(FAILED|ABORTED|INTERNET_DISCONNECTED)/.test(why)) note(request, why)
  })
  return unanswered
}
