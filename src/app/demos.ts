import type { ComponentType } from 'preact'

/** Loads a demo's code on first use. The imported file exports only the view that the demo begins with. */
type DemoLoader = () => Promise<Record<string, ComponentType>>

/**
 * All demos by route, including those that the catalogue doesn't list. The app imports this file dynamically, so that
 * the catalogue doesn't have to wait for it.
 */
// biome-ignore format: a demo a line
export const demos: Record<string, DemoLoader> = {
  // Not in the catalogue: this demo opens only by its URL.
  '/animation/addToCartAnimation': () => import('@/ui/animatedScreens/addToCartAnimation/AddToCartAnimationHome'),
  '/animations/musicAnimation': () => import('@/ui/animatedScreens/musicAnimation/MusicPlayerUxScreen'),
  '/animations/shoppingAnimation': () => import('@/ui/animatedScreens/shoppingAnimation/ShoppingHomeScreen'),
  '/games/flappyGame': () => import('@/ui/games/flappyGame/FlappyBallScreen'),
  '/games/cardGame': () => import('@/ui/games/cardGame/CardGameScreen'),
  '/games/brickBreaker': () => import('@/ui/games/brickBreaker/BrickBreakerScreen'),
  '/games/snack': () => import('@/ui/games/snack/SnackGameScreen'),
  '/animations/fitnessAnimation': () => import('@/ui/animatedScreens/fitnessAnimation/FitnessHomeScreen'),
  '/animations/pizzaOrderAnimation': () => import('@/ui/animatedScreens/pizzaOrderAnimation/PizzaHomeScreen'),
  '/animations/travelAnimation': () => import('@/ui/animatedScreens/travelAnimation/TravelHomeScreen'),
  '/animations/recipeAnimation': () => import('@/ui/animatedScreens/recipeAnimation/RecipeAnimationScreen'),
  '/animations/movieAnimation': () => import('@/ui/animatedScreens/movieAnimation/MovieCharactersScreen'),
  'fullApps/nftApp': () => import('@/ui/fullApps/nftApp/NFTApp'),
  '/fullApps/plumora': () => import('@/ui/fullApps/plumora/PlumoraSplash'),
  '/fullApps/basketta': () => import('@/ui/fullApps/basketta/BaskettaSplash'),
  '/fullApps/cabrova': () => import('@/ui/fullApps/cabrova/CabrovaSplashScreen'),
  '/fullApps/hotelBooking': () => import('@/ui/fullApps/hotelBooking/HotelBookingApp'),
  '/fullApps/platewise': () => import('@/ui/fullApps/platewise/PlatewiseSplashScreen'),
  '/fullApps/loomstead': () => import('@/ui/fullApps/loomstead/FurnitureAppSplash'),
  // Not in the catalogue: the meditation app opens it.
  '/exploredProduct/loomstead': () => import('@/ui/fullApps/loomstead/products/ExploredProduct'),
  '/fullApps/fitnessApp': () => import('@/ui/fullApps/fitnessApp/Fitnessmain'),
  '/fullApps/vaultiq': () => import('@/ui/fullApps/vaultiq/CryptoSplashScreen'),
  '/fullApps/reelwick': () => import('@/ui/fullApps/reelwick/MovieAppSplash'),
  '/fullApps/amorly': () => import('@/ui/fullApps/amorly/DatingAppSplash'),
  '/fullApps/bottomNavs': () => import('@/ui/snippets/bottomNavs/BottomNavsScreen'),
  '/fullApps/searchBars': () => import('@/ui/snippets/searchBars/SearchBarScreen'),
  '/fullApps/menuBars': () => import('@/ui/snippets/menuBars/MenuBarsScreen'),
  '/fullApps/buttons_1': () => import('@/ui/snippets/buttons_1/ButtonsScreen_1'),
  '/fullApps/buttons_2': () => import('@/ui/snippets/buttons_2/ButtonsScreen_2'),
  '/fullApps/dialogs': () => import('@/ui/snippets/dialogs/DialogsScreen'),
  '/fullApps/pagination': () => import('@/ui/snippets/pagination/PaginationScreen'),
  '/animations/toyStoreAnimation': () => import('@/ui/animatedScreens/toyStoreAnimation/ToyStoreHome'),
  '/animations/signInForm': () => import('@/ui/animatedScreens/signInForm/SignInFormScreen'),
  '/fullApps/vocantaApp': () => import('@/ui/fullApps/vocantaApp/MyApp'),
  '/fullApps/doctorLive': () => import('@/ui/fullApps/doctorLive/DoctorSplashScreen'),
  '/fullApps/vodoDod': () => import('@/ui/fullApps/vodoDod/MainQuiz'),
  '/fullApps/modernNews': () => import('@/ui/fullApps/modernNews/NewsAppNewMain'),
  '/fullApps/musicApp': () => import('@/ui/fullApps/musicApp/MusicSplashScreen'),
  '/fullApps/nestora': () => import('@/ui/fullApps/nestora/KavriSplashScreen'),
  '/fullApps/lustrelle': () => import('@/ui/fullApps/lustrelle/SalonSplashScreen'),
  '/fullApps/newsApp': () => import('@/ui/fullApps/newsApp/NewsApp'),
  '/fullApps/meditationApp': () => import('@/ui/fullApps/meditationApp/MeditationIntroductionActivity'),
  '/fullApps/lexora': () => import('@/ui/fullApps/lexora/LexoraSplashScreen'),
  '/fullApps/roamara': () => import('@/ui/fullApps/roamara/TravelAppSplash'),
}

/** The picture folders whose names differ from the demo's. */
export const pictureFolders: Record<string, string> = {
  '/games/cardGame': 'card',
  '/animations/pizzaOrderAnimation': 'pizzOrderAnimation',
  'fullApps/nftApp': 'nft',
  '/fullApps/hotelBooking': 'hotelBookingApp',
  '/fullApps/fitnessApp': 'fitness',
  '/fullApps/doctorLive': 'doctorapp',
  '/fullApps/vodoDod': 'vododod',
  '/fullApps/musicApp': 'music',
  '/fullApps/newsApp': 'newsapp',
}

/**
 * Maps a demo's route to the name of another demo that it links to. When the demo is cached for offline use, the linked
 * demo's pictures are cached, too.
 */
export const linkedDemos: Record<string, string> = {
  '/fullApps/meditationApp': 'loomstead',
}
