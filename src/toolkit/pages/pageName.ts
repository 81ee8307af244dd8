import { useLayoutEffect } from 'preact/hooks'
import { usePage } from './navigation'

let lastHeading = 0

/** Calls a page by its heading, whatever becomes of that; one without is called as the browser's tab is. */
export function takeName(page: Element) {
  const headings = [...page.querySelectorAll('h1:not([inert] *, [aria-hidden=true] *)')]
  const heading = headings.find((one) => one.textContent)
  if (heading) heading.id ||= `heading-${++lastHeading}`
  page.setAttribute('role', 'group')
  page.setAttribute('aria-label', document.title)
  page.setAttribute('aria-labelledby', heading?.id ?? '')
}

/** A covered page would still be found, named and empty. */
export function dropName(page: Element) {
  for (const attribute of ['role', 'aria-label', 'aria-labelledby']) page.removeAttribute(attribute)
}

/** Another heading may have come into view in the page around `part`. */
export function renamePage(part: Element) {
  const page = part.closest('.page, .overlay')
  if (page?.role) takeName(page)
}

/** Does so for the component's own page whenever `shown` changes. */
export function useRenamePage(shown: unknown) {
  const { entry } = usePage()
  useLayoutEffect(() => {
    if (entry.frame) renamePage(entry.frame)
  }, [shown])
}
