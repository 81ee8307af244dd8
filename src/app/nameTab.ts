const appTitle = document.title

/** Shows the name of the open demo in the title of the browser's tab. */
export function nameTab(demo?: string) {
  document.title = demo ? `${demo} - ${appTitle}` : appTitle
}
