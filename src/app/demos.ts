import type { ComponentType } from 'preact'

/** A demo's entry view, fetched when it is first opened. */
export interface Demo {
  load: () => Promise<ComponentType>
  /** The folder of its pictures, where that has another name than the demo. */
  pictures?: string
}

/** Every demo by the route that opens it: the one place that knows them all. It comes once the catalogue is there. */
export const demos: Record<string, Demo> = {
  '/animation/addToCartAnimation': {
    load: () =>
      import('@/ui/animatedScreens/addToCartAnimation/AddToCartAnimationHome').then(
        (file) => file.AddToCartAnimationHome,
      ),
  },
  '/animations/musicAnimation': {
    load: () =>
      import('@/ui/animatedScreens/musicAnimation/MusicPlayerUxScreen').then(
        (file) => file.MusicPlayerUxScreen,
      ),
  },
  '/animations/shoppingAnimation': {
    load: () =>
      import('@/ui/animatedScreens/shoppingAnimation/ShoppingHomeScreen').then(
        (file) => file.ShoppingHomeScreen,
      ),
  },
  '/games/flappyGame': {
    load: () => import('@/ui/games/flappyGame/FlappyBallScreen').then((file) => file.FlappyBallScreen),
  },
  '/games/cardGame': {
    load: () => import('@/ui/games/cardGame/CardGameScreen').then((file) => file.CardGameScreen),
    pictures: 'card',
  },
  '/games/brickBreaker': {
    load: () => import('@/ui/games/brickBreaker/BrickBreakerScreen').then((file) => file.BrickBreakerScreen),
  },
  '/games/snack': {
    load: () => import('@/ui/games/snack/SnackGameScreen').then((file) => file.SnackGameScreen),
  },
  '/animations/fitnessAnimation': {
    load: () =>
      import('@/ui/animatedScreens/fitnessAnimation/FitnessHomeScreen').then(
        (file) => file.FitnessHomeScreen,
      ),
  },
  '/animations/pizzaOrderAnimation': {
    load: () =>
      import('@/ui/animatedScreens/pizzaOrderAnimation/PizzaHomeScreen').then((file) => file.PizzaHomeScreen),
    pictures: 'pizzOrderAnimation',
  },
  '/animations/travelAnimation': {
    load: () =>
      import('@/ui/animatedScreens/travelAnimation/TravelHomeScreen').then((file) => file.TravelHomeScreen),
  },
  '/animations/recipeAnimation': {
    load: () =>
      import('@/ui/animatedScreens/recipeAnimation/RecipeAnimationScreen').then(
        (file) => file.RecipeAnimationScreen,
      ),
  },
  '/animations/movieAnimation': {
    load: () =>
      import('@/ui/animatedScreens/movieAnimation/MovieCharactersScreen').then(
        (file) => file.MovieCharactersScreen,
      ),
  },
  'fullApps/nftApp': {
    load: () => import('@/ui/fullApps/nftApp/NFTApp').then((file) => file.NFTApp),
    pictures: 'nft',
  },
  '/fullApps/plumora': {
    load: () => import('@/ui/fullApps/plumora/PlumoraSplash').then((file) => file.PlumoraSplash),
  },
  '/fullApps/basketta': {
    load: () => import('@/ui/fullApps/basketta/BaskettaSplash').then((file) => file.BaskettaSplash),
  },
  '/fullApps/cabrova': {
    load: () => import('@/ui/fullApps/cabrova/CabrovaSplashScreen').then((file) => file.CabrovaSplashScreen),
  },
  '/fullApps/hotelBooking': {
    load: () => import('@/ui/fullApps/hotelBooking/HotelBookingApp').then((file) => file.HotelBookingApp),
    pictures: 'hotelBookingApp',
  },
  '/fullApps/platewise': {
    load: () =>
      import('@/ui/fullApps/platewise/PlatewiseSplashScreen').then((file) => file.PlatewiseSplashScreen),
  },
  '/fullApps/loomstead': {
    load: () => import('@/ui/fullApps/loomstead/FurnitureAppSplash').then((file) => file.FurnitureAppSplash),
  },
  // Not in the catalogue: the meditation app opens it.
  '/exploredProduct/loomstead': {
    load: () =>
      import('@/ui/fullApps/loomstead/products/ExploredProduct').then((file) => file.ExploredProduct),
  },
  '/fullApps/fitnessApp': {
    load: () => import('@/ui/fullApps/fitnessApp/Fitnessmain').then((file) => file.Fitnessmain),
    pictures: 'fitness',
  },
  '/fullApps/vaultiq': {
    load: () => import('@/ui/fullApps/vaultiq/CryptoSplashScreen').then((file) => file.CryptoSplashScreen),
  },
  '/fullApps/reelwick': {
    load: () => import('@/ui/fullApps/reelwick/MovieAppSplash').then((file) => file.MovieAppSplash),
  },
  '/fullApps/amorly': {
    load: () => import('@/ui/fullApps/amorly/DatingAppSplash').then((file) => file.DatingAppSplash),
  },
  '/fullApps/bottomNavs': {
    load: () => import('@/ui/snippets/bottomNavs/BottomNavsScreen').then((file) => file.BottomNavsScreen),
  },
  '/fullApps/searchBars': {
    load: () => import('@/ui/snippets/searchBars/SearchBarScreen').then((file) => file.SearchBarScreen),
  },
  '/fullApps/menuBars': {
    load: () => import('@/ui/snippets/menuBars/MenuBarsScreen').then((file) => file.MenuBarsScreen),
  },
  '/fullApps/buttons_1': {
    load: () => import('@/ui/snippets/buttons_1/ButtonsScreen_1').then((file) => file.ButtonsScreen_1),
  },
  '/fullApps/buttons_2': {
    load: () => import('@/ui/snippets/buttons_2/ButtonsScreen_2').then((file) => file.ButtonsScreen_2),
  },
  '/fullApps/dialogs': {
    load: () => import('@/ui/snippets/dialogs/DialogsScreen').then((file) => file.DialogsScreen),
  },
  '/fullApps/pagination': {
    load: () => import('@/ui/snippets/pagination/PaginationScreen').then((file) => file.PaginationScreen),
  },
  '/animations/toyStoreAnimation': {
    load: () =>
      import('@/ui/animatedScreens/toyStoreAnimation/ToyStoreHome').then((file) => file.ToyStoreHome),
  },
  '/animations/signInForm': {
    load: () =>
      import('@/ui/animatedScreens/signInForm/SignInFormScreen').then((file) => file.SignInFormScreen),
  },
  '/fullApps/vocantaApp': {
    load: () => import('@/ui/fullApps/vocantaApp/MyApp').then((file) => file.MyApp),
  },
  '/fullApps/doctorLive': {
    load: () => import('@/ui/fullApps/doctorLive/DoctorSplashScreen').then((file) => file.DoctorSplashScreen),
    pictures: 'doctorapp',
  },
  '/fullApps/vodoDod': {
    load: () => import('@/ui/fullApps/vodoDod/MainQuiz').then((file) => file.MainQuiz),
    pictures: 'vododod',
  },
  '/fullApps/modernNews': {
    load: () => import('@/ui/fullApps/modernNews/NewsAppNewMain').then((file) => file.NewsAppNewMain),
  },
  '/fullApps/musicApp': {
    load: () => import('@/ui/fullApps/musicApp/MusicSplashScreen').then((file) => file.MusicSplashScreen),
    pictures: 'music',
  },
  '/fullApps/nestora': {
    load: () => import('@/ui/fullApps/nestora/KavriSplashScreen').then((file) => file.KavriSplashScreen),
  },
  '/fullApps/lustrelle': {
    load: () => import('@/ui/fullApps/lustrelle/SalonSplashScreen').then((file) => file.SalonSplashScreen),
  },
  '/fullApps/newsApp': {
    load: () => import('@/ui/fullApps/newsApp/NewsApp').then((file) => file.NewsApp),
    pictures: 'newsapp',
  },
  '/fullApps/meditationApp': {
    load: () =>
      import('@/ui/fullApps/meditationApp/MeditationIntroductionActivity').then(
        (file) => file.MeditationIntroductionActivity,
      ),
  },
  '/fullApps/lexora': {
    load: () => import('@/ui/fullApps/lexora/LexoraSplashScreen').then((file) => file.LexoraSplashScreen),
  },
  '/fullApps/roamara': {
    load: () => import('@/ui/fullApps/roamara/TravelAppSplash').then((file) => file.TravelAppSplash),
  },
}
