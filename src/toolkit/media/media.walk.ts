import { expect, type Phone, test } from '@/toolkit/testing/phone'

/** Waits in real time until the text is visible: sounds and clips ignore the test's fake clock. */
const waitForText = (phone: Phone, text: RegExp) => expect(phone.top.getByText(text)).toBeVisible()

const findThumb = async (phone: Phone) => {
  const slider = phone.top.getByRole('slider').first()
  const box = await slider.boundingBox()
  if (!box) throw new Error('No thumb')
  return { slider, x: box.x + box.width / 2, y: box.y + box.height / 2 }
}

/**
 * Makes the song's first `play()` fail, as it does in a browser before the user has touched the page. The test browser
 * would allow it, because it counts the test's own commands as touches. Returns a function that gets the song's
 * `<audio>` element, which is not part of the document.
 */
async function rejectFirstPlay(phone: Phone) {
  await phone.page.addInitScript(() => {
    const { play } = HTMLMediaElement.prototype
    HTMLMediaElement.prototype.play = function () {
      HTMLMediaElement.prototype.play = play
      Object.assign(window, { song: this })
      return Promise.reject(new DOMException('Not touched yet', 'NotAllowedError'))
    }
  })
  return () => phone.page.evaluateHandle<HTMLAudioElement>('song')
}

test('a song starts only after a tap, can be sought by touch and keyboard, and stops when it is closed', async ({
  phone,
}) => {
  const getSong = await rejectFirstPlay(phone)
  await phone.open('media', { file: 'toolkit.html' })
  await waitForText(phone, /^Clip plays at 00:0[1-7] of 00:(?!00)/)
  await waitForText(phone, /^Song rests at 00:00 of 00:30$/)

  const { slider, x, y } = await findThumb(phone)
  await phone.swipe([x, y], [206, y], { hold: true })
  await expect(slider).toHaveAttribute('aria-valuetext', '00:15')
  await waitForText(phone, /^Song rests at 00:00/)
  await phone.release()
  await waitForText(phone, /^Song rests at 00:15/)
  await slider.press('ArrowRight')
  await waitForText(phone, /^Song rests at 00:20/)

  await phone.tap('Song: play or pause')
  await waitForText(phone, /^Song plays at 00:2[1-9]/)
  await slider.press('End')
  await waitForText(phone, /^Song rests at 00:30/)
  await phone.tap('Song: play or pause')
  await waitForText(phone, /^Song plays at 00:0/)

  const song = await getSong()
  expect(await song.evaluate(({ paused }) => paused)).toBe(false)
  await phone.tap('Close or open the song')
  expect(await song.evaluate(({ paused }) => paused)).toBe(true)
  await phone.tap('Close or open the song')
  await waitForText(phone, /^Song plays at 00:0/)
})

test('a clip that failed to load plays once the connection is back', async ({ phone }) => {
  await phone.page.route('**/*.mp4', (request) => request.abort())
  await phone.open('media', { file: 'toolkit.html' })
  await waitForText(phone, /^Clip failed at 00:00 of 00:00$/)
  await phone.page.unroute('**/*.mp4')
  await phone.page.evaluate(() => dispatchEvent(new Event('online')))
  await waitForText(phone, /^Clip plays at 00:0[1-7] of 00:(?!00)/)
  await phone.tap('Clip: play or pause')
  await waitForText(phone, /^Clip rests/)
})

test("the phone's media controls show the current song, and play, pause and seek it", async ({ phone }) => {
  const getSong = await rejectFirstPlay(phone)
  await phone.page.addInitScript(() => {
    const controls: Record<string, MediaSessionActionHandler | null> = {}
    MediaSession.prototype.setActionHandler = (name, handler) => {
      controls[name] = handler
    }
    Object.assign(window, { controls })
  })
  const press = (action: MediaSessionAction, seekTime?: number) =>
    phone.page.evaluate(
      (details) => {
        const { controls } = window as unknown as {
          controls: Record<string, MediaSessionActionHandler | null>
        }
        controls[details.action]?.(details)
      },
      { action, seekTime },
    )
  const shown = () =>
    phone.page.evaluate(() => [
      navigator.mediaSession.playbackState,
      navigator.mediaSession.metadata?.title,
      navigator.mediaSession.metadata?.artist,
    ])
  await phone.open('media', { file: 'toolkit.html' })
  await waitForText(phone, /^Clip plays/)
  expect(await shown(), 'a muted clip has no media controls').toEqual(['none', undefined, undefined])

  await phone.tap('Song: play or pause')
  await expect.poll(shown).toEqual(['playing', 'A small tune', 'The toolkit'])
  await press('pause')
  await waitForText(phone, /^Song rests/)
  expect(await shown()).toEqual(['paused', 'A small tune', 'The toolkit'])
  await press('seekto', 12)
  await waitForText(phone, /^Song rests at 00:12/)
  await press('play')
  await waitForText(phone, /^Song plays/)
  await phone.tap('Close or open the song')
  expect(await shown()).toEqual(['none', undefined, undefined])
  await press('play')
  expect(await (await getSong()).evaluate(({ paused }) => paused)).toBe(true)
})
