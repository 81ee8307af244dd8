import { expect, test } from '@/toolkit/testing/phone'

test('a pizza flies from its card to the pan, gets its size and toppings, and goes to the cart', async ({
  phone,
}) => {
  const cart = phone.page.getByLabel('Pizzas in the cart')
  await phone.open('/animations/pizzaOrderAnimation')
  await phone.wait(5000)
  await phone.tap('Italian')
  await expect(phone.page.locator('.flights > *')).toHaveCount(1)
  await phone.wait(3000)
  await phone.tap('L')
  await phone.wait(800)
  await phone.sees('$ 20', '0/3') // the tap was ignored, because the page was still appearing

  await phone.tap('L')
  await phone.wait(100)
  await phone.tap('S')
  await phone.wait(550)
  await phone.sees('$ 15')

  for (const topping of ['Olive', 'Chilli', 'Garlic']) await phone.tap(topping)
  await phone.swipe([300, 800], [200, 800])
  await phone.wait(400)
  await phone.tap('Onion')
  await phone.sees('3/3')
  await phone.tap('Garlic')
  await phone.sees('2/3')

  await phone.swipe([300, 300], [150, 300])
  await phone.wait(60)
  await phone.swipe([300, 300], [150, 300])
  await phone.wait(900)
  await phone.sees('Hot And Sauce', '$ 17', '0/3')

  await phone.tap('Add to cart')
  await phone.wait(200)
  await phone.tap('Buy Now')
  await phone.wait(1500)
  await phone.sees('Hot And Sauce')
  await expect(cart).toHaveText('0')

  await phone.tapTwice('Add to cart')
  await phone.wait(2000)
  await phone.sees('Nonveg Pizza', '$ 25')
  await expect(cart).toHaveText('1')
  for (const next of ['Paneer Pizza', 'Nonveg Pizza']) {
    await phone.tap('Add to cart')
    await phone.wait(2000)
    await phone.sees(next)
  }

  await phone.back()
  await phone.sees('Tasty Food')
})

for (const [width, height] of [
  [360, 640],
  [740, 360],
] as const)
  test(`at ${width} x ${height}, the toppings overlap neither the buttons nor their own count`, async ({
    phone,
  }) => {
    await phone.page.setViewportSize({ width, height })
    await phone.open('/animations/pizzaOrderAnimation')
    await phone.wait(5000)
    await phone.tap('Italian')
    await phone.wait(5000)
    const edgesOf = async (name: string) => {
      const { y = 0, height = 0 } = (await phone.find(name).boundingBox()) ?? {}
      return { top: y, bottom: y + height }
    }
    const topping = await edgesOf('Chilli')
    expect(topping.bottom).toBeLessThan((await edgesOf('Add to cart')).top)
    // The picture's edge is transparent, so an overlap of up to 2 px is fine.
    expect(topping.top + 2).toBeGreaterThan((await edgesOf('0/3')).bottom)
  })
