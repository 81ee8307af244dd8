import { expect, type Phone, test } from '@/toolkit/testing/phone'

const card = (phone: Phone, place: string) => phone.top.getByRole('button', { name: new RegExp(`^${place}`) })
const openedCard = (phone: Phone) =>
  phone.top.getByRole('button', { name: /^(Show the story|Next place)$/, includeHidden: true })
const clips = (phone: Phone) => phone.top.locator('video')
/**
 * India's card, New Zealand's, and the opened one. Clips run in real time, but start with a frame: their picture, which
 * comes first, may take longer than all that the walk has waited.
 */
const expectPlaying = (phone: Phone, ...expected: boolean[]) =>
  expect
    .poll(async () => {
      await phone.wait(16)
      return clips(phone).evaluateAll((all) => all.map((clip) => !(clip as HTMLVideoElement).paused))
    })
    .toEqual(expected)

/** Lets the opened card's clip start, and takes it to its end. */
async function playToEnd(phone: Phone) {
  await clips(phone)
    .last()
    .evaluate(async (clip: HTMLVideoElement) => {
      while (clip.currentTime === 0) await new Promise((next) => clip.requestVideoFrameCallback(next))
      const ended = new Promise((next) => clip.addEventListener('ended', next))
      clip.currentTime = clip.duration - 0.1
      await ended
    })
  await phone.wait(50)
}

/** The part of the opened card that its details leave free. */
const tapOpened = async (phone: Phone) => {
  await phone.page.touchscreen.tap(206, 200)
  await phone.wait(600)
}
const page = (phone: Phone, from: number, to: number) =>
  phone.swipe([from, 500], [to, 500]).then(() => phone.wait(500))

async function openDetails(phone: Phone) {
  await phone.tap(card(phone, 'Mumbai Park'))
  await phone.wait(1600)
}

test('from the row over the details to the story, and back step by step', async ({ phone }) => {
  await phone.open('/animations/travelAnimation')
  await phone.wait(500)
  await phone.misses('Borivali, Mumbai')
  await expectPlaying(phone, true, false, false)

  await openDetails(phone)
  await phone.sees('Borivali, Mumbai', 'Book now')
  await expectPlaying(phone, false, false, true)
  await phone.tap('Reviews')
  await expect(phone.find('Reviews')).toHaveAttribute('aria-pressed', 'true')

  const opened = clips(phone).last()
  await opened.evaluate((clip: HTMLVideoElement) => {
    clip.pause()
    clip.currentTime = clip.duration - 0.1
  })
  await tapOpened(phone)
  await expect(opened, 'the story begins at its start').toHaveJSProperty('currentTime', 0)
  await phone.misses('Borivali, Mumbai')
  for (const place of ['Delhi Park', 'Bhuj Park', 'Mumbai Park', 'Delhi Park']) {
    await tapOpened(phone)
    await expect(openedCard(phone)).toContainText(place)
  }
  await playToEnd(phone)
  await expect(openedCard(phone), 'the end of a clip leads on as well').toContainText('Bhuj Park')

  await phone.back(600)
  await phone.sees('Borivali, Mumbai')
  await phone.back(1100)
  await phone.misses('Borivali, Mumbai')
  await expectPlaying(phone, true, false, false)

  await page(phone, 350, 100)
  await phone.sees('Auckland Zoo')
  await expectPlaying(phone, false, true, false)
  await page(phone, 100, 350)
  await expect(card(phone, 'Bhuj Park'), 'each country is found as it was left').toBeVisible()
  await phone.go('Back')
  await phone.expectPages(1)
})

test('quick fingers: a card opens once, closes undisturbed, and opens again', async ({ phone }) => {
  await phone.open('/animations/travelAnimation')
  await phone.wait(500)
  await phone.tapTwice(card(phone, 'Mumbai Park'))
  await phone.wait(1600)
  await phone.page.touchscreen.tap(206, 200)
  await phone.wait(200)
  await phone.back(600)
  await phone.sees('Borivali, Mumbai')

  await phone.back(300)
  await tapOpened(phone)
  await phone.wait(500)
  await openDetails(phone)
  await phone.sees('Borivali, Mumbai')
  await expect(openedCard(phone)).toHaveAccessibleName('Show the story')

  await phone.back(1100)
  await phone.tap(card(phone, 'Mumbai Park'))
  await phone.wait(300)
  await phone.back()
  await phone.expectPages(1)
})

test('without its clips the screen shows pictures, and works all the same', async ({ phone }) => {
  await phone.page.route('**/*.mp4', (request) => request.abort())
  await phone.open('/animations/travelAnimation')
  await phone.wait(500)
  await openDetails(phone)
  await tapOpened(phone)
  await tapOpened(phone)
  await expect(openedCard(phone)).toContainText('Delhi Park')
  await expect(clips(phone).last()).toHaveAttribute('poster', /04\.jpg$/)
  await phone.back(600)
  await phone.back(1100)
  await expect(card(phone, 'Delhi Park')).toBeVisible()
})
