let lastHeading = 0

/** Calls a page by its heading, whatever becomes of that; one without is called as the browser's tab is. */
export function takeName(page: HTMLElement) {
  const headings = [...page.querySelectorAll('h1:not([inert] *, [aria-hidden=true] *)')]
  const heading = headings.find((one) => one.textContent)
  if (heading) heading.id ||= `heading-${++lastHeading}`
  page.setAttribute('role', 'group')
  page.setAttribute('aria-label', document.title)
  page.setAttribute('aria-labelledby', heading?.id ?? '')
}

/** A covered page would still be found, named and empty. */
export function dropName(page: HTMLElement) {
  for (const attribute of ['role', 'aria-label', 'aria-labelledby']) page.removeAttribute(attribute)
}
