/** Runs in the page. A demo without its style sheet still has all its texts and buttons, and would pass. */
export function unknownClasses(screen: Element) {
  const textOf = (sheet: CSSStyleSheet) => {
    try {
      return [...sheet.cssRules].map((rule) => rule.cssText).join('\n')
    } catch {
      return '' // It never came.
    }
  }
  const styles = [...document.styleSheets].map(textOf).join('\n')
  const worn = new Set([...screen.querySelectorAll('*')].flatMap((part) => [...part.classList]))
  // The map also wears some that only its own script looks for.
  return [...worn].filter(
    (name) => !name.startsWith('maplibregl-') && !styles.includes(`.${CSS.escape(name)}`),
  )
}
