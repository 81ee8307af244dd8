const own = document.title

/** Lets the browser's tab tell which demo is open. */
export function nameTab(demo?: string) {
  document.title = demo ? `${demo} - ${own}` : own
}
