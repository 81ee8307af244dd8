import { expect, type Phone, test } from '@/toolkit/testing/phone'

const card = (phone: Phone, place: string) => phone.top.getByRole('button', { name: new RegExp(`^${place}`) })
const openedCard = (phone: Phone) =>
  phone.top.getByRole('button', { name: /^(Show the story|Next place)$/, includeHidden: true })
const clips = (phone: Phone) => phone.top.locator('video')
/**
 * Checks which clips are playing: India's, New Zealand's, and the opened card's. A clip starts in the first frame after
 * its picture has loaded. Pictures load in real time, so this checks again after each frame until the clips are as
 * expected.
 */
const expectPlaying = (phone: Phone, ...expected: boolean[]) =>
  expect
    .poll(async () => {
      await phone.wait(16)
      return clips(phone).evaluateAll((all) => all.map((clip) => !(clip as HTMLVideoElement).paused))
    })
    .toEqual(expected)

/** Waits until the opened card's clip is playing, then skips to its end. */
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

/** Taps the part of the opened card that its details don't cover. */
const tapOpened = async (phone: Phone) => {
  await phone.page.touchscreen.tap(206, 200)
  await phone.wait(600)
}
const swipeCards = (phone: Phone, from: number, to: number) =>
  phone.swipe([from, 500], [to, 500]).then(() => phone.wait(500))

async function openDetails(phone: Phone) {
  await phone.tap(card(phone, 'Mumbai Park'))
  await phone.wait(1600)
}

test('taps open the details and then the story, and back closes them one by one', async ({ phone }) => {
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
  await expect(opened, 'the story starts the clip from the beginning').toHaveJSProperty('currentTime', 0)
  await phone.misses('Borivali, Mumbai')
  for (const place of ['Delhi Park', 'Bhuj Park', 'Mumbai Park', 'Delhi Park']) {
    await tapOpened(phone)
    await expect(openedCard(phone)).toContainText(place)
  }
  await playToEnd(phone)
  await expect(openedCard(phone), 'the end of a clip leads to the next place, too').toContainText('Bhuj Park')

  await phone.back(600)
  await phone.sees('Borivali, Mumbai')
  await phone.back(1100)
  await phone.misses('Borivali, Mumbai')
  await expectPlaying(phone, true, false, false)

  await swipeCards(phone, 350, 100)
  await expectPlaying(phone, false, true, false)
  await swipeCards(phone, 100, 350)
  await expect(card(phone, 'Bhuj Park'), 'each country keeps its current place').toBeVisible()
  await phone.go('Back')
  await phone.expectPages(1)
})

test('on quick taps, a card opens once, closes undisturbed, and can open again', async ({ phone }) => {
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

test('if the clips fail to load, the screen shows pictures instead and still works', async ({ phone }) => {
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
