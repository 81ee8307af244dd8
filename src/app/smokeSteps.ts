/**
 * The steps that the end-to-end tests in Firefox and WebKit take in each app: the buttons to tap, starting on the app's
 * first page, and the text that has to appear afterwards. Of an app that isn't listed here, only the first page is
 * tested. On Linux, WebKit can freeze on a page with a video clip, so the steps avoid such pages.
 */
export const smokeSteps: Readonly<Record<string, { taps: readonly string[]; sees: string }>> = {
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
