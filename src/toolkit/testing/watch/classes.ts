/**
 * Runs in the page. Returns the classes that no style sheet defines. Without this check, a demo whose style sheet is
 * missing would pass, since all its texts and buttons are there.
 */
export function unknownClasses(screen: Element) {
  const cssOf = (sheet: CSSStyleSheet) => {
    try {
      return [...sheet.cssRules].map((rule) => rule.cssText).join('\n')
    } catch {
      return '' // The style sheet was not loaded.
    }
  }
  const styles = [...document.styleSheets].map(cssOf).join('\n')
  const classes = new Set([...screen.querySelectorAll('*')].flatMap((element) => [...element.classList]))
  // The map library also uses classes that only its script needs.
  return [...classes].filter(
    (name) => !name.startsWith('maplibregl-') && !styles.includes(`.${CSS.escape(name)}`),
  )
}
