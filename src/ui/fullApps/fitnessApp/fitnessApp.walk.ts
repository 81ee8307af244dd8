import { readFile } from 'node:fs/promises'
import { expect, type Phone, test } from '@/toolkit/testing/phone'

const FITNESS = '/fullApps/fitnessApp'

/** Waits until the splash and welcome screens have passed, then opens the first question. */
async function begin(phone: Phone) {
  await phone.open(FITNESS)
  await phone.wait(3800)
  await phone.go('Next')
}

/** Opens the home page: goes through all questions without answering them, and signs in. */
async function enter(phone: Phone) {
  await begin(phone)
  await phone.go('Continue')
  for (const _ of ['age', 'weight', 'height', 'goal', 'level', 'profile']) await phone.go('Next')
  await phone.go('Sign In With Password')
  await phone.go('Sign In')
  await phone.wait(500)
}

const expectPressed = (phone: Phone, button: string) =>
  expect(phone.find(button)).toHaveAttribute('aria-pressed', 'true')

/** Waits until a text appears. Clips load in real time, but the app renders only while the fake clock advances. */
const waitForText = (phone: Phone, text: string) =>
  expect(async () => {
    await phone.wait(16)
    expect(await phone.find(text).count()).toBe(1)
  }).toPass({ intervals: [20], timeout: 10_000 })

/** Returns the seconds left of an exercise. The countdown follows the clip, so it runs in real time. */
const secondsLeft = async (phone: Phone) => Number(await phone.top.getByLabel('Time left').innerText())

/** Simulates that the user switches to another app or browser tab, or back to this one. */
const setHidden = (phone: Phone, hidden: boolean) =>
  phone.page.evaluate((hidden) => {
    Object.defineProperty(document, 'hidden', { value: hidden, configurable: true })
    document.dispatchEvent(new Event('visibilitychange'))
  }, hidden)

test('splash and welcome screen open the next page only once, not after going back', async ({ phone }) => {
  await phone.open(FITNESS)
  await phone.wait(1500)
  await phone.sees('Welcome To')
  await phone.wait(2300)
  await phone.sees('find the right workout for what you need.', 'Next')
  await phone.back()
  await phone.wait(3000)
  await phone.sees('Welcome To')
  await phone.back()
  await phone.wait(3000)
  await expect(phone.top.getByAltText('Fitness')).toBeVisible()
  await phone.back()
  await phone.wait(3000)
  await phone.seesCatalogue()
})

test('a wheel spins on after a swipe, and going back shows every answer again', async ({ phone }) => {
  await begin(phone)
  await phone.tap('female')
  await phone.tapTwice('Continue')
  await phone.wait(600)
  const wheel = phone.top.getByRole('spinbutton')
  await expect(wheel).toHaveAttribute('aria-valuetext', '22')
  await phone.swipe([206, 500], [206, 400])
  await phone.wait(1600)
  const selectedAge = (await wheel.getAttribute('aria-valuetext')) ?? ''
  expect(Number(selectedAge), 'the wheel spins on after the finger was lifted').toBeGreaterThan(26)
  await phone.go('Next')
  await phone.tap('kg')
  await expect(phone.top.getByRole('spinbutton')).toHaveAttribute('aria-valuetext', '22')
  await phone.go('Back')
  await expect(phone.top.getByRole('spinbutton')).toHaveAttribute('aria-valuetext', selectedAge)
  await phone.go('Back')
  await expectPressed(phone, 'female')
})

test('the questions lead through a new account to the home page', async ({ phone }) => {
  await begin(phone)
  await phone.sees('Tell about your self', 'male', 'female')
  await phone.go('Continue')
  await phone.sees('How Old Are You?', 'Age')
  await phone.go('Next')
  const answers = {
    'What is Your Weight?': 'kg',
    'What is Your Height': 'ft',
    'What is your Goal?': 'Gain Weight',
    'Physical Activity Level?': 'Advanced',
  }
  for (const [question, answer] of Object.entries(answers)) {
    await phone.sees(question)
    await phone.tap(answer)
    await expectPressed(phone, answer)
    await phone.go('Next')
  }
  await phone.sees('Fill Your Profile', 'Full name', 'Mobile number')
  await phone.go('Next')
  await phone.sees("Let's You In", 'Contine With Google')
  await phone.go('Sign Up')
  await phone.sees('Create Your Account', 'Email', 'Password', 'Remeber Me', 'or continue with')
  await phone.go('Sign Up')
  await phone.sees('Morning, Amara')
})

test('each tab opens its page, and each link on it leads to the next one', async ({ phone }) => {
  await enter(phone)
  const tabs = {
    Home: ['Featured Workout', 'Bookmarked Mountain Pose', 'Workout level', 'Downward Facing Dog'],
    Discover: ['Search', 'InterMediate', 'Downward Facing Dog'],
    Insights: ['Vigrel', 'Mar 2 Mon', '950', 'bpm', 'Finishied Workouts', 'Side plank'],
    Profile: ['Amara Holt', 'amara.holt@example.com', 'Security', 'Help', 'Dark Theme'],
  }
  const links: Record<string, Record<string, string[]>> = {
    Home: {
      Notifications: ['NotiFaction', 'Today', 'New Workout is Available!'],
      Bookmarks: ['My Bookmark', 'Camel Pose'],
      'See All': ['Workout Level', 'Intermediate', 'Downward Facing Dog'],
    },
    Discover: { Search: ['Serch', 'Advanced', 'Recent', 'Yoga Exercise'] },
    Profile: {
      PRO: ['Be Premium', '12 month', 'Subscribe'],
      'Edit Profile': ['middle name', 'Mobile number', 'Update'],
    },
  }
  for (const [tab, texts] of Object.entries(tabs)) {
    await phone.tap(tab)
    await phone.wait(900)
    await phone.sees(...texts)
    for (const [link, nextTexts] of Object.entries(links[tab] ?? {})) {
      await phone.go(link)
      await phone.sees(...nextTexts)
      await phone.back()
    }
  }
  await expect(phone.top.getByRole('switch', { name: 'Dark Theme' })).toBeVisible()
})

test('on the "Discover" tab, the selected level decides which workouts are listed', async ({ phone }) => {
  await enter(phone)
  await phone.tap('Discover')
  await phone.wait(900)
  await phone.misses('Tree Pose')
  await phone.tap('Advanced')
  await phone.sees('Tree Pose')
})

test('one of the premium plans can be selected', async ({ phone }) => {
  await phone.begin(FITNESS, 'BuyPrime')
  await phone.tap('1 month')
  await phone.tap('6 month')
  await expect(phone.top.getByRole('button', { pressed: true })).toContainText('6 month')
})

test('a tap on a bookmarked workout asks whether to remove it', async ({ phone }) => {
  await phone.begin(FITNESS, 'BookmarkScreen')
  await phone.wait(1000)
  await phone.go('Camel Pose')
  await phone.sees('Remove From Bookmrk?', 'Camel Pose')
  await phone.go('Back')
  await phone.sees('My Bookmark')
})

test('the entrance animation plays when a tab opens, not on return to a covered page', async ({ phone }) => {
  await enter(phone)
  const title = phone.top.getByText('Workout level').locator('..')
  await phone.tap('Advanced')
  await phone.go('Tree Pose')
  await phone.sees('advanced', '20 min', '6 Workouts')
  await phone.back(100)
  await expectPressed(phone, 'Advanced')
  await expect(title).not.toHaveAttribute('style', /transform/)

  await phone.tap('Insights')
  await phone.sees('Vigrel')
  await phone.tap('Home')
  await expect(title).toHaveAttribute('style', /transform/)
  await phone.wait(900)
  await expectPressed(phone, 'Beginner')
  await phone.back()
  await phone.sees("Let's You In")
})

test('a session runs from "Get Ready!" through exercise and rest to its end', async ({ phone }) => {
  await enter(phone)
  await phone.go('Warrior')
  await phone.sees('6 Workouts', 'Workout Activity', 'warrior 1', 'SCORPION POSE')
  await phone.go('START')
  await phone.sees(' Get Ready!')
  await setHidden(phone, true)
  await phone.wait(8000)
  await phone.sees(' Get Ready!')
  await setHidden(phone, false)
  await phone.wait(5000)
  await waitForText(phone, 'warrior 1')
  await phone.back()
  await phone.sees('START')

  await phone.go('See All')
  await phone.go('START')
  await phone.sees(' Get Ready!')
  await phone.back()
  // The list of all exercises labels each with the workout's name.
  await phone.go(phone.find('Warrior', 3))
  await waitForText(phone, 'CRANE POSE')
  await phone.back()
  await phone.back()
  await phone.go('CRANE POSE')
  await waitForText(phone, 'skip')
  const beforeRest = await secondsLeft(phone)
  await phone.tapTwice('skip')
  await phone.wait(500)
  await phone.sees('TAKE A REST', 'Next Movement(4/6)', 'SPLIT POSE')
  await phone.wait(12_000)
  await phone.sees('00:00')
  // The exercise's clip was paused during the rest, and continues from the same position.
  await expect(phone.page.locator('video')).toHaveJSProperty('paused', true)
  await phone.back()
  expect(beforeRest - (await secondsLeft(phone))).toBeLessThan(12)
  await expect(phone.top.locator('video')).toHaveJSProperty('paused', false)
  await phone.go('skip')
  await phone.go('skip Rest')
  await waitForText(phone, 'skip')
  await phone.go('skip')
  await phone.go('Play SCORPION POSE')
  await waitForText(phone, 'skip')
  await phone.go('skip')
  await phone.sees('Congratulations!', '340')
  await phone.wait(1000)
  await phone.go('Home')
  await phone.sees('Morning, Amara')
  await phone.back()
  await phone.sees('Congratulations!')
})

test('countdown and progress bar pause whenever the clip does, whatever the cause', async ({ phone }) => {
  // Simulate a poor connection: the start of the clip loads at once, the rest only after `sendRest()`.
  let sendRest = () => {}
  const rest = new Promise<void>((resolve) => {
    sendRest = resolve
  })
  await phone.page.route('**/video.mp4', async (route) => {
    const start = Number(/\d+/.exec(route.request().headers().range ?? '')?.[0] ?? 0)
    if (start) await rest
    const file = await readFile('public/assets/images/fullApps/fitness/video.mp4')
    const body = file.subarray(start, start ? undefined : 200_000)
    const range = `bytes ${start}-${start + body.length - 1}/${file.length}`
    const headers = { 'content-type': 'video/mp4', 'accept-ranges': 'bytes', 'content-range': range }
    await route.fulfill({ status: 206, headers, body }).catch(() => {})
  })
  const bar = phone.top.getByLabel('Position')
  const expectPaused = async () => {
    const before = [await secondsLeft(phone), await bar.getAttribute('aria-valuetext')]
    await phone.wait(8000)
    expect([await secondsLeft(phone), await bar.getAttribute('aria-valuetext')]).toEqual(before)
  }
  const expectRunning = async () => {
    const before = await secondsLeft(phone)
    await expect(async () => {
      await phone.wait(100)
      expect(await secondsLeft(phone)).toBeLessThan(before)
    }).toPass({ intervals: [50], timeout: 10_000 })
  }
  await enter(phone)
  await phone.go('Warrior')
  // Simulate a phone in power-saving mode, which blocks autoplay: the first `play()` is rejected.
  await phone.page.evaluate(() => {
    const { play } = HTMLMediaElement.prototype
    HTMLMediaElement.prototype.play = () => {
      HTMLMediaElement.prototype.play = play
      return Promise.reject(new DOMException('Not touched', 'NotAllowedError'))
    }
  })
  await phone.go('warrior 1')
  await waitForText(phone, 'skip')
  await expectPaused()
  await phone.tap('warrior 1')
  await expectRunning()
  await setHidden(phone, true)
  await phone.wait(50)
  await expect(phone.top.locator('video')).toHaveJSProperty('paused', true)
  await expectPaused()
  await setHidden(phone, false)
  await expectRunning()
  await waitForText(phone, 'Loading')
  await expectPaused()
  sendRest()
  await expectRunning()
  await phone.misses('Loading')
})

test('the countdown ends at zero, even for a clip shorter than a second', async ({ phone }) => {
  await phone.page.addInitScript(() => {
    Object.defineProperty(HTMLMediaElement.prototype, 'duration', { get: () => 0.4 })
  })
  await enter(phone)
  await phone.go('Warrior')
  await phone.go('warrior 1')
  await waitForText(phone, 'skip')
  await phone.wait(3000)
  await expect(phone.top.getByLabel('Time left')).toHaveText('0')
})

test('a clip that fails to load shows an error; a closed page never starts its clip', async ({ phone }) => {
  let sendClip = () => {}
  await phone.page.route('**/video.mp4', (route) => route.abort())
  await phone.page.addInitScript(() => {
    HTMLMediaElement.prototype.play = async () => {
      Object.assign(window, { hasPlayed: true })
    }
  })
  await enter(phone)
  await phone.go('Warrior')
  await phone.go('warrior 1')
  await waitForText(phone, 'This exercise could not be loaded.')
  await phone.go('Back')
  await phone.sees('START')

  await phone.page.unroute('**/video.mp4')
  await phone.page.route('**/video.mp4', async (route) => {
    await new Promise<void>((resolve) => {
      sendClip = resolve
    })
    await route.continue().catch(() => {})
  })
  await phone.go('warrior 1')
  await expect(phone.top.getByLabel('Loading')).toBeVisible()
  await phone.back(100)
  sendClip()
  await phone.wait(1000)
  await phone.sees('START')
  const hasPlayed = () => phone.page.evaluate(() => 'hasPlayed' in window)
  expect(await hasPlayed()).toBe(false)

  await phone.page.unroute('**/video.mp4')
  await phone.go('warrior 1')
  await waitForText(phone, 'skip')
  expect(await hasPlayed()).toBe(true)
})

test('going back after a logout shows the home page; setting a new password opens a new home page', async ({
  phone,
}) => {
  await enter(phone)
  await phone.tap('Profile')
  await phone.wait(900)
  await phone.go('Notification')
  await phone.sees('NotiFaction', 'New Workout is Available!')
  await phone.back()
  await phone.go('Log Out')
  await phone.sees('Are you sure you want to log out?', 'Cancle')
  await phone.go('Yes, Logout')
  await phone.sees('Login to Your Account', 'Email', 'Password', 'Remeber Me', 'or continue with')
  await phone.back()
  await phone.sees('Log Out')
  await phone.go('Log Out')
  await phone.go('Yes, Logout')
  await phone.wait(600)
  await phone.go('Forgt the password?')
  await phone.sees('To SMS', 'am****@example.com')
  await phone.go('Continue')
  await phone.sees('Code has been send to +91 76****08,')
  await phone.type('One-time code', '12345')
  await expect(phone.find('One-time code')).toHaveValue('1234')
  await phone.go('Verify')
  await phone.sees('Create Your New Password,', 'Password', 'confirm -Password')
  await phone.go('Continer')
  await phone.sees('Congratulations')
  await phone.page.touchscreen.tap(20, 400)
  await phone.wait(300)
  await phone.go('Go To HomePage')
  await phone.sees('Morning, Amara')
  await phone.back()
  await phone.sees('Create Your New Password,')
})
