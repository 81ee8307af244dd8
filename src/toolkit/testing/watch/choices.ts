import { expect, type Locator } from '@playwright/test'

/** Selector for elements with a selected state: tabs, filters, like buttons, checkboxes. */
const CHOICE = '[role=tab], [aria-pressed], [aria-selected], [aria-checked], [aria-current]'

/**
 * Remembers the look of the element that is about to be tapped, if it can be selected. The returned function checks
 * that a change of the selected state can be seen.
 */
export async function watchChoice(tapped: Locator) {
  const found = await tapped.evaluateHandle(
    (hit, choice) => hit.closest(choice) ?? hit.closest('label')?.control ?? hit.closest('input'),
    CHOICE,
  )
  const choice = found.asElement()
  if (!choice) return
  const look = () => choice.evaluate(lookOf, CHOICE)
  const before = await look()
  return async () => {
    const now = await look().catch(() => undefined) // The browser may have left the page.
    if (!now?.isThere || now.state === before.state) return
    // Colours may take a moment to change.
    await expect
      .poll(async () => {
        const { seen, colours, others } = await look()
        return seen !== before.seen || others.some((other) => other !== colours)
      }, `"${before.name}" has to look different when it is selected`)
      .toBe(true)
  }
}

/** Runs in the page. Returns whether the element is selected, and everything that can show this to the user. */
function lookOf(choice: Element, choices: string) {
  const paint =
    'color background-color background-image border-color outline-color box-shadow fill stroke opacity font-weight'
  const isTicked = (part: Element) => part instanceof HTMLInputElement && part.checked
  const stateOf = (one: Element) =>
    ['pressed', 'selected', 'checked', 'current'].map((state) => one.getAttribute(`aria-${state}`)).join() +
    isTicked(one)
  const partsOf = (one: Element) => [one, ...one.querySelectorAll(':not(.ripple)')]
  const colourOf = (part: Element) => {
    const style = getComputedStyle(part)
    return paint
      .split(' ')
      .map((name) => style.getPropertyValue(name))
      .join(' ')
  }
  const coloursOf = (one: Element) => [...new Set(partsOf(one).map(colourOf))].sort().join()

  const beside = [...(choice.parentElement?.children ?? [])]
  const { left, top } = choice.getBoundingClientRect()
  const seen = [
    ...partsOf(choice).map((part) => [
      colourOf(part),
      part.getAttribute('d') ?? part.getAttribute('src') ?? isTicked(part),
    ]),
    // The positions of neighbouring elements: a line below the selected tab or a bubble behind it may move instead.
    ...beside
      .filter((part) => !part.matches('button, :has(button)'))
      .map((part) => part.getBoundingClientRect())
      .map((box) => [Math.round(box.left - left), Math.round(box.top - top)]),
  ]
  return {
    isThere: choice.isConnected,
    name: choice.getAttribute('aria-label') ?? choice.textContent,
    state: stateOf(choice),
    seen: seen.join(),
    colours: coloursOf(choice),
    /** The colours of the neighbouring choices whose selected state is different. */
    others: beside.filter((one) => one.matches(choices) && stateOf(one) !== stateOf(choice)).map(coloursOf),
  }
}
