import { useLayoutEffect } from 'preact/hooks'
import { usePage } from './navigation'

let lastHeading = 0

/**
 * Sets a page's accessible name to its heading, or to the document's title if it has none. The name refers to the
 * heading's element, so it follows later changes of the text.
 */
export function setPageName(page: Element) {
  const headings = [...page.querySelectorAll('h1:not([inert] *, [aria-hidden=true] *)')]
  const heading = headings.find((h1) => h1.textContent)
  if (heading) heading.id ||= `heading-${++lastHeading}`
  page.setAttribute('role', 'group')
  page.setAttribute('aria-label', document.title)
  page.setAttribute('aria-labelledby', heading?.id ?? '')
}

/**
 * Removes the accessible name of a covered page. With a name, screen readers would still find the page, although its
 * content is hidden.
 */
export function removePageName(page: Element) {
  for (const attribute of ['role', 'aria-label', 'aria-labelledby']) page.removeAttribute(attribute)
}

/** Updates the name of the page that contains `part`, in case another heading is visible now. */
export function updatePageName(part: Element) {
  const page = part.closest('.page, .overlay')
  if (page?.role) setPageName(page)
}

/** Updates the name of the component's page whenever `shown` changes, such as the index of the visible tab. */
export function useUpdatePageName(shown: unknown) {
  const { entry } = usePage()
  useLayoutEffect(() => {
    if (entry.element) updatePageName(entry.element)
  }, [shown])
}
