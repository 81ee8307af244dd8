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
  // What scripts look for, not styles.
  const isMark = (name: string) => /^(drawer|maplibregl-.*)$/.test(name)
  return [...worn].filter((name) => !isMark(name) && !styles.includes(`.${CSS.escape(name)}`))
}
