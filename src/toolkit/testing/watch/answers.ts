import type { Page, Request } from '@playwright/test'

/**
 * Tells which pictures, clips and sounds get no answer from the server. What a walk itself keeps from coming does not
 * count, nor does what the app has stopped asking for, or a file that is called "missing".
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
