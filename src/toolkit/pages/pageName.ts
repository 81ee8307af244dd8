import { useLayoutEffect } from 'preact/hooks'
import { usePage } from './navigation'

let lastHeading = 0

/**
 * Gives a page its heading as accessible name, which follows later changes of the heading's text. A page without a
 * heading is named like the browser tab.
 */
export function setPageName(page: Element) {
  const headings = [...page.querySelectorAll('h1:not([inert] *, [aria-hidden=true] *)')]
  const heading = headings.find((h1) => h1.textContent)
  if (heading) heading.id ||= `heading-${++lastHeading}`
  page.setAttribute('role', 'group')
  page.setAttribute('aria-label', document.title)
  page.setAttribute('aria-labelledby', heading?.id ?? '')
}

/** Removes the name of a covered page. Screen readers would otherwise still find that page, named but empty. */
export function removePageName(page: Element) {
  for (const attribute of ['role', 'aria-label', 'aria-labelledby']) page.removeAttribute(attribute)
}

/** Updates the name of the page that contains `part`, in case another heading is visible now. */
export function updatePageName(part: Element) {
  const page = part.closest('.page, .overlay')
  if (page?.role) setPageName(page)
}

/** Updates the name of the component's page whenever `shown` changes. */
export function useUpdatePageName(shown: unknown) {
  const { entry } = usePage()
  useLayoutEffect(() => {
    if (entry.element) updatePageName(entry.element)
  }, [shown])
}
