export interface FullApp {
  appTitle: string
  route: string
  totalScreens: string
  imageUrl: string
}

const fullApp = (appTitle: string, route: string, totalScreens: string, logo: string): FullApp => ({
  appTitle,
  route,
  totalScreens,
  imageUrl: `assets/images/fullApps/${logo}`,
})

export const fullApps: readonly FullApp[] = [
  fullApp('NFT App', 'fullApps/nftApp', '20', 'nft/logo_color.svg'), // sic: no leading slash
  fullApp('Hotel Booking App', '/fullApps/hotelBooking', '25', 'hotelBookingApp/fullAppLogo.svg'),
  fullApp('Music App', '/fullApps/musicApp', '12', 'music/mainlogo.svg'),
  fullApp('Fitness App', '/fullApps/fitnessApp', '20', 'fitness/splash.svg'),
  fullApp('Modern News App', '/fullApps/modernNews', '15', 'modernNews/splash_Icon.png'),
  fullApp('Quiz App', '/fullApps/vodoDod', '10', 'vododod/appicon.svg'),
  fullApp('Job Search App', '/fullApps/vocantaApp', '20', 'vocantaApp/jobs_greenlogo.svg'),
  fullApp('Doctor Search App', '/fullApps/doctorLive', '43', 'doctorapp/logo/logo.svg'),
  fullApp('Property App', '/fullApps/nestora', '22', 'nestora/logo.svg'),
  fullApp('Furniture App', '/fullApps/loomstead', '20', 'loomstead/app_logo.svg'),
  fullApp('Taxi App', '/fullApps/cabrova', '20', 'cabrova/appicon.svg'),
  fullApp('Meditation App', '/fullApps/meditationApp', '20', 'meditationApp/meditationLogo.svg'),
  fullApp('Salon App', '/fullApps/lustrelle', '20', 'lustrelle/svgimg/logo.svg'),
  fullApp('Travel App', '/fullApps/roamara', '18', 'roamara/appLogo.png'),
  fullApp('Dating App', '/fullApps/amorly', '18', 'amorly/datinglogo.svg'),
  fullApp('Movie App', '/fullApps/reelwick', '20', 'reelwick/svg/logo.svg'),
  fullApp('Grocery App', '/fullApps/basketta', '25', 'basketta/appLogo.svg'),
  fullApp('Food App', '/fullApps/platewise', '30', 'platewise/appLogo.svg'),
  fullApp('Crypto App', '/fullApps/vaultiq', '40', 'vaultiq/tessivo.svg'),
  fullApp('E-commerce App', '/fullApps/plumora', '22', 'plumora/appLogo.svg'),
  fullApp('Learning App', '/fullApps/lexora', '22', 'lexora/appLogo.svg'),
  fullApp('News App', '/fullApps/newsApp', '30', 'newsapp/appLogo.svg'),
]

export interface MenuEntry {
  title: string
  route: string
}

export const animatedScreens: readonly MenuEntry[] = [
  { title: 'Sign-in Form Animation', route: '/animations/signInForm' },
  { title: 'Music Animation', route: '/animations/musicAnimation' },
  { title: 'Shopping Animation', route: '/animations/shoppingAnimation' },
  { title: 'Fitness Animation', route: '/animations/fitnessAnimation' },
  { title: 'Movie Animation', route: '/animations/movieAnimation' },
  { title: 'Travel Animation', route: '/animations/travelAnimation' },
  { title: 'Recipe Animation', route: '/animations/recipeAnimation' },
  { title: 'Pizza Animation', route: '/animations/pizzaOrderAnimation' },
  { title: 'Toy Order Animation', route: '/animations/toyStoreAnimation' },
]

export const snippets: readonly MenuEntry[] = [
  { title: 'Dialogs', route: '/fullApps/dialogs' },
  { title: 'Pagination', route: '/fullApps/pagination' },
  { title: 'Bottom Navs', route: '/fullApps/bottomNavs' },
  { title: 'Search Bars', route: '/fullApps/searchBars' },
  { title: 'Menu Bars', route: '/fullApps/menuBars' },
  { title: 'Buttons - 1', route: '/fullApps/buttons_1' },
  { title: 'Buttons - 2', route: '/fullApps/buttons_2' },
]

export const games: readonly MenuEntry[] = [
  { title: 'Snack', route: '/games/snack' }, // sic
  { title: 'Card', route: '/games/cardGame' },
  { title: 'Brick Breaker', route: '/games/brickBreaker' },
  { title: 'Flappy Ball', route: '/games/flappyGame' },
]

/** Returns the title of the demo that a route opens, as the catalogue shows it. */
export function titleOf(route: string) {
  const app = fullApps.find((app) => app.route === route)
  return (
    app?.appTitle ?? [...animatedScreens, ...snippets, ...games].find((entry) => entry.route === route)?.title
  )
}
