import { expect, type Locator } from '@playwright/test'

/** What says of itself whether it is chosen: a tab, a filter, a heart, a box to tick. */
const CHOICE = '[role=tab], [aria-pressed], [aria-selected], [aria-checked], [aria-current]'

/** Looks at the choice that is about to be tapped, if it is one. The function returned sees whether it then looks chosen. */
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
    const now = await look().catch(() => undefined) // The page itself may be gone.
    if (!now?.isThere || now.state === before.state) return
    // Colours may take a moment to change.
    await expect
      .poll(async () => {
        const { seen, colours, others } = await look()
        return seen !== before.seen || others.some((other) => other !== colours)
      }, `"${before.name}" was chosen or given up, and the user should see it`)
      .toBe(true)
  }
}

/** Runs in the page: whether it is chosen, and what the user sees of that. */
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
    // Or a line below the chosen tab moves, or a bubble behind it.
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
    /** Those of its neighbours that are not what it is: chosen, or not. */
    others: beside.filter((one) => one.matches(choices) && stateOf(one) !== stateOf(choice)).map(coloursOf),
  }
}
