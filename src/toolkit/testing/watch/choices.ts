import { expect, type Locator } from '@playwright/test'

/** Elements with a selected state: tabs, filters, like buttons, checkboxes. */
const CHOICE_SELECTOR = '[role=tab], [aria-pressed], [aria-selected], [aria-checked], [aria-current]'

/**
 * Records how an element looks before a tap, if it can be selected. The returned function is called after the tap, and
 * checks that a change of the selected state is visible.
 */
export async function watchChoice(tapped: Locator) {
  const handle = await tapped.evaluateHandle(
    (hit, selector) => hit.closest(selector) ?? hit.closest('label')?.control ?? hit.closest('input'),
    CHOICE_SELECTOR,
  )
  const choice = handle.asElement()
  if (!choice) return
  const read = () => choice.evaluate(readChoice, CHOICE_SELECTOR)
  const before = await read()
  return async () => {
    const now = await read().catch(() => undefined) // The tap may have opened another document.
    if (!now?.isConnected || now.state === before.state) return
    // Colours may take a moment to change.
    await expect
      .poll(async () => {
        const { look, colours, otherColours } = await read()
        return look !== before.look || otherColours.some((other) => other !== colours)
      }, `"${before.name}" has to look different when it is selected`)
      .toBe(true)
  }
}

/** Runs in the page. Returns whether the element is selected, and everything that can show this to the user. */
function readChoice(choice: Element, selector: string) {
  const properties =
    'color background-color background-image border-color outline-color box-shadow fill stroke opacity font-weight'
  const isChecked = (part: Element) => part instanceof HTMLInputElement && part.checked
  const stateOf = (element: Element) =>
    ['pressed', 'selected', 'checked', 'current']
      .map((state) => element.getAttribute(`aria-${state}`))
      .join() + isChecked(element)
  const partsOf = (element: Element) => [element, ...element.querySelectorAll(':not(.ripple)')]
  const colourOf = (part: Element) => {
    const style = getComputedStyle(part)
    return properties
      .split(' ')
      .map((name) => style.getPropertyValue(name))
      .join(' ')
  }
  const coloursOf = (element: Element) => [...new Set(partsOf(element).map(colourOf))].sort().join()

  const siblings = [...(choice.parentElement?.children ?? [])]
  const { left, top } = choice.getBoundingClientRect()
  const look = [
    ...partsOf(choice).map((part) => [
      colourOf(part),
      part.getAttribute('d') ?? part.getAttribute('src') ?? isChecked(part),
    ]),
    // The selected tab may be marked by a separate line or bubble that moves to it, so compare their positions, too.
    ...siblings
      .filter((part) => !part.matches('button, :has(button)'))
      .map((part) => part.getBoundingClientRect())
      .map((box) => [Math.round(box.left - left), Math.round(box.top - top)]),
  ]
  return {
    isConnected: choice.isConnected,
    name: choice.getAttribute('aria-label') ?? choice.textContent,
    state: stateOf(choice),
    look: look.join(),
    colours: coloursOf(choice),
    /** The colours of the neighbouring choices whose selected state is different. */
    otherColours: siblings
      .filter((sibling) => sibling.matches(selector) && stateOf(sibling) !== stateOf(choice))
      .map(coloursOf),
  }
}
