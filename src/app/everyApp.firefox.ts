import { test } from '@/toolkit/testing/firefox'
import { expect } from '@/toolkit/testing/phone'
import { fullApps } from '@/ui/screens/home/catalogue'
import { nameOf } from './nameOf'

/**
 * What a user taps from an app's first page on, and the words that tell that it led somewhere. Of an app that is not
 * named here the first page is looked at.
 */
const ways: Readonly<Record<string, { taps: readonly string[]; sees: string }>> = {
  'NFT App': { taps: ['Sign in', 'Sign in'], sees: 'Secure Your NFT!' },
  'Hotel Booking App': { taps: ['Skip', 'Continue with Google'], sees: 'Hello, Nora' },
  'Music App': { taps: ['Log In', 'Continue'], sees: 'Popular Playlist' },
  'Fitness App': { taps: ['Next', 'Continue'], sees: 'How Old Are You?' },
  'Modern News App': { taps: [], sees: 'Always Up to Date' },
  'Quiz App': { taps: ['Continue with Google', 'start'], sees: 'Category' },
  'Job Search App': { taps: ['Next'], sees: 'Forgot Password?' },
  'Doctor Search App': { taps: ['Skip', 'Sign In'], sees: 'Sign in to your account' },
  'Property App': { taps: ['Next', 'Next', 'Get Started'], sees: 'Forgot Password?' },
  'Furniture App': { taps: ['Next', 'Next', 'Next'], sees: 'Login' },
  'Taxi App': { taps: ["Let's Get Started", 'Next', 'Next', 'Next'], sees: 'Welcome Back!' },
  'Meditation App': { taps: ['Get Started', 'Start', 'Sign in', 'Get Started'], sees: 'Hi\nCorwin Dale' },
  'Salon App': { taps: ['Sign In'], sees: 'Find Specialist' },
  'Travel App': { taps: ['Skip', 'Login'], sees: 'Welcome' },
  'Dating App': { taps: ['Login with Phone Number'], sees: '+91' },
  'Movie App': { taps: ['Sign in', 'Sign in'], sees: 'Recommend' },
  'Grocery App': { taps: ['Next', 'Next', 'Next'], sees: 'Sign up with apple' },
  'Food App': { taps: ['Next', 'Next', 'Next', 'Start with email', 'Sign In'], sees: 'Login' },
  'Crypto App': { taps: ['Next', 'Next', 'Next', 'Get Started', 'LOGIN'], sees: 'Recent Transactions' },
  'E-commerce App': { taps: [], sees: 'Choose Your Products' },
  'Learning App': { taps: ['Next'], sees: 'Anytime, Anywhere' },
  'News App': { taps: ['Get Started'], sees: 'Forgot Password ?' },
}

test('the catalogue leads to an app and back', async ({ phone }) => {
  await phone.open()
  await phone.wait(6500)
  await phone.go('News App')
  await phone.wait(6500)
  await phone.sees('Get Started')
  await phone.back()
  await phone.go('Games')
  await phone.wait(1000)
  await phone.sees('Brick Breaker')
})

test('a mouse that drags a picture turns its page, and does not carry the picture off', async ({ phone }) => {
  await phone.open('/fullApps/pagination')
  await phone.wait(500)
  await phone.swipe([350, 200], [80, 200])
  await phone.wait(500)
  await expect(phone.top.getByRole('textbox')).toHaveValue('2')
})

for (const { appTitle, route } of fullApps)
  test(appTitle, async ({ phone }) => {
    await phone.open(route)
    // Splashes lead on by themselves.
    await phone.wait(6500)
    const way = ways[appTitle]
    if (!way) return expect(phone.top.and(phone.page.locator(`.${nameOf(route)}`))).not.toBeEmpty()
    for (const word of way.taps) {
      await phone.tap(word)
      await phone.wait(2500)
    }
    await phone.sees(way.sees)
  })
