import type { Page, Request } from '@playwright/test'

/**
 * Returns a set that collects the pictures, fonts, clips and sounds that the server fails to deliver. Requests that the
 * test blocks or the app cancels don't count, nor do files with "missing" in their path.
 */
export function watchRequests(page: Page) {
  const failedFiles = new Set<string>()
  const record = (request: Request, reason: string) => {
    const { pathname } = new URL(request.url())
    const isMediaOrFont = ['image', 'media', 'font'].includes(request.resourceType())
    if ((isMediaOrFont || /\/(assets|remote)\//.test(pathname)) && !pathname.includes('missing'))
      failedFiles.add(`${pathname}: ${reason}`)
  }
  page.on('response', (response) => {
    if (response.status() >= 400) record(response.request(), `${response.status()}`)
  })
  page.on('requestfailed', (request) => {
    const reason = request.failure()?.errorText ?? ''
    if (!/ERR_(FAILED|ABORTED|INTERNET_DISCONNECTED)/.test(reason)) record(request, reason)
  })
  return failedFiles
}
