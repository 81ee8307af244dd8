import { expect, type Phone, test } from '@/toolkit/testing/phone'

/** Drags the card in the middle a little way down; its track opens 500 ms later. */
const dragDown = (phone: Phone) => phone.swipe([206, 400], [206, 410], { steps: 1 })
const nextCard = async (phone: Phone) => {
  await phone.swipe([300, 400], [100, 400])
  await phone.wait(400)
}
const picture = (phone: Phone) => phone.top.getByRole('button', { name: /^About/ })
const trackName = (phone: Phone) => phone.top.getByRole('heading')

test.beforeEach(async ({ phone }) => {
  await phone.open('/animations/musicAnimation')
  await phone.wait(500)
})

test('a track grows from its card and flips to its album, and back undoes both', async ({ phone }) => {
  const card = phone.find('Tracks').getByRole('button').first()
  await dragDown(phone)
  await phone.wait(450)
  await expect(picture(phone)).toBeHidden()
  // The last touch event may arrive a few frames late, so wait for the first frame with the picture.
  while (!(await picture(phone).isVisible())) await phone.wait(16)
  for (const [closed, opened] of [
    [card, phone.top.locator('section').last()],
    [card.locator('img'), picture(phone)],
  ] as const) {
    const [from, to] = [await closed.boundingBox(), await opened.boundingBox()]
    for (const side of ['x', 'y', 'width'] as const) expect(to?.[side]).toBeCloseTo(from?.[side] ?? 0, 0)
  }

  await phone.wait(1200)
  await phone.sees('Glass Hearts', '00:05')
  await phone.tap('About Afterglow')
  await phone.wait(900)
  await expect(picture(phone)).toBeHidden()
  await phone.back(1000)
  await expect(picture(phone)).toBeVisible()
  await phone.tap('Back')
  await phone.wait(1250)
  await expect(picture(phone)).toBeVisible()
  await phone.wait(100)
  await expect(picture(phone)).toBeHidden()
  await phone.expectPages(2)
  await phone.back()
  await phone.expectPages(1)
})

test('after going back during a flip, the next track opens with its picture', async ({ phone }) => {
  await dragDown(phone)
  await phone.wait(600)
  await phone.tap('About Afterglow')
  await phone.back(100)
  await phone.back(2000)
  await expect(picture(phone)).toBeHidden()

  await nextCard(phone)
  await dragDown(phone)
  await phone.wait(800)
  await expect(picture(phone), 'the picture, not the album').toBeVisible()
  await expect(trackName(phone)).toHaveText('Paper Moons')
  await expect(trackName(phone).locator('..')).toHaveCSS('opacity', '0')
  await phone.wait(1000)
  await expect(trackName(phone).locator('..')).toHaveCSS('opacity', '1')
})

test('only the card that rests in the middle opens', async ({ phone }) => {
  await phone.swipe([395, 300], [395, 400])
  await phone.wait(800)
  await expect(picture(phone), 'after a drag on the card beside it').toBeHidden()

  await dragDown(phone)
  await nextCard(phone)
  await phone.wait(800)
  await expect(picture(phone), 'after the card was swiped away while it moved down').toBeHidden()
  await dragDown(phone)
  await phone.wait(600)
  await expect(trackName(phone)).toHaveText('Paper Moons')
})

test('Enter opens the card in the middle, which gets the focus back afterwards', async ({ phone }) => {
  const { keyboard } = phone.page
  const card = phone.find('Tracks').getByRole('button', { name: 'Paper Moons' })
  await phone.find('Tracks').focus()
  await keyboard.press('Tab')
  await keyboard.press('ArrowRight')
  await phone.wait(400)
  await expect(card).toBeFocused()
  await keyboard.press('Enter')
  await phone.wait(450)
  await expect(picture(phone), 'the cards move down first').toBeHidden()
  await phone.wait(1200)
  await expect(trackName(phone)).toHaveText('Paper Moons')
  await keyboard.press('Tab')
  await expect(phone.find('Back')).toBeFocused()
  await keyboard.press('Enter')
  await phone.wait(2000)
  await expect(card).toBeFocused()
})
