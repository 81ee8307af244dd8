import { expect, type Phone, test } from '@/toolkit/testing/phone'

/** Finds the title of a recipe's details card, even while the card is off the screen and screen readers ignore it. */
const details = (phone: Phone, recipe: string) =>
  phone.top.getByRole('heading', { name: recipe, includeHidden: true })
/** The names of the picture cards in view, the top one last. */
const stack = (phone: Phone) =>
  phone.top.locator('main > button').evaluateAll((cards) =>
    cards
      .filter((card) => {
        const { right, bottom } = card.getBoundingClientRect()
        return (
          card.ariaLabel !== 'Back' && right > 0 && bottom > 0.5 && getComputedStyle(card).opacity !== '0'
        )
      })
      .map((card) => card.ariaLabel),
  )
const tapStack = (phone: Phone) => phone.page.touchscreen.tap(206, 400)

const ALL = ['Chicken Biriyani with Jeera Rice', 'Orange basil seed drink', 'Mojito', 'Waffels']

test('cards fly in one by one, taps throw them off, and the bar rebuilds the stack', async ({ phone }) => {
  await phone.open('/animations/recipeAnimation')
  await phone.wait(400)
  expect((await stack(phone)).length).toBeLessThan(3)
  await phone.wait(1200)
  expect(await stack(phone)).toEqual(ALL)
  await expect(details(phone, 'Waffels')).toBeInViewport({ ratio: 1 })

  // Only the top card can be thrown.
  await phone.page.touchscreen.tap(206, 240)
  await phone.wait(700)
  expect(await stack(phone)).toEqual(ALL)

  await tapStack(phone)
  await phone.wait(650)
  expect(await stack(phone)).toEqual(['Chocolate brownie with Cream', ...ALL.slice(0, 3)])
  await expect(details(phone, 'Mojito')).toBeInViewport({ ratio: 1 })
  await expect(details(phone, 'Waffels')).not.toBeInViewport()

  for (let card = 0; card < 6; card++) {
    await tapStack(phone)
    await phone.wait(650)
  }
  expect(await stack(phone)).toEqual([])
  await phone.tap('Home')
  await phone.wait(1700)
  expect(await stack(phone)).toEqual(ALL)
  await expect(details(phone, 'Waffels')).toBeInViewport({ ratio: 1 })
})

test('quick taps throw two cards in a row, and restart a rebuild of the stack', async ({ phone }) => {
  await phone.open('/animations/recipeAnimation')
  await phone.wait(1700)
  await tapStack(phone)
  await phone.wait(300)
  await tapStack(phone)
  await phone.wait(650)
  await expect(details(phone, 'Orange basil seed drink')).toBeInViewport({ ratio: 1 })

  await phone.go('Search')
  await phone.tap('Profile')
  await phone.wait(600)
  expect(await stack(phone), 'the first rebuild does not speed up the second').not.toContain('Waffels')
  await phone.wait(1100)
  expect(await stack(phone)).toEqual(ALL)

  await phone.go('Back')
  await phone.expectPages(1)
})
