import type { ComponentType } from 'preact'

/** A demo's entry view, fetched when it is first opened. */
export interface Demo {
  load: () => Promise<ComponentType>
  /** The class that carries its colours. */
  skin?: string
  /** The folder of its pictures, where that has another name than the skin. */
  pictures?: string
}

/** Every demo by the name that opens it: the one place that knows them all. */
export const demos: Record<string, Demo> = {
  '/animation/addToCartAnimation': {
    load: () =>
      import('@/ui/animatedScreens/addToCartAnimation/AddToCartAnimationHome').then(
        (file) => file.AddToCartAnimationHome,
      ),
    skin: 'addToCartAnimation',
  },
  '/animations/musicAnimation': {
    load: () =>
      import('@/ui/animatedScreens/musicAnimation/MusicPlayerUxScreen').then(
        (file) => file.MusicPlayerUxScreen,
      ),
    skin: 'musicAnimation',
  },
  '/animations/shoppingAnimation': {
    load: () =>
      import('@/ui/animatedScreens/shoppingAnimation/ShoppingHomeScreen').then(
        (file) => file.ShoppingHomeScreen,
      ),
    skin: 'shoppingAnimation',
  },
  '/games/flappyGame': {
    load: () => import('@/ui/games/flappyBall/FlappyBallScreen').then((file) => file.FlappyBallScreen),
    skin: 'flappyBall',
  },
  '/games/cardGame': {
    load: () => import('@/ui/games/card/CardGameScreen').then((file) => file.CardGameScreen),
    skin: 'card',
  },
  '/games/brickBreaker': {
    load: () => import('@/ui/games/brickBreaker/BrickBreakerScreen').then((file) => file.BrickBreakerScreen),
    skin: 'brickBreaker',
  },
  '/games/snack': {
    load: () => import('@/ui/games/snack/SnackGameScreen').then((file) => file.SnackGameScreen),
    skin: 'snack',
  },
  '/animations/fitnessAnimation': {
    load: () =>
      import('@/ui/animatedScreens/fitnessAnimation/FitnessHomeScreen').then(
        (file) => file.FitnessHomeScreen,
      ),
    skin: 'fitnessAnimation',
  },
  '/animations/pizzaOrderAnimation': {
    load: () =>
      import('@/ui/animatedScreens/pizzOrderAnimation/PizzaHomeScreen').then((file) => file.PizzaHomeScreen),
    skin: 'pizzOrderAnimation',
  },
  '/animations/travelAnimation': {
    load: () =>
      import('@/ui/animatedScreens/travelAnimation/TravelHomeScreen').then((file) => file.TravelHomeScreen),
    skin: 'travelAnimation',
  },
  '/animations/recipeAnimation': {
    load: () =>
      import('@/ui/animatedScreens/recipeAnimation/RecipeAnimationScreen').then(
        (file) => file.RecipeAnimationScreen,
      ),
    skin: 'recipeAnimation',
  },
  '/animations/movieAnimation': {
    load: () =>
      import('@/ui/animatedScreens/movieAnimation/MovieCharactersScreen').then(
        (file) => file.MovieCharactersScreen,
      ),
    skin: 'movieAnimation',
  },
  '/fullApps/plumora': {
    load: () => import('@/ui/fullApps/plumora/PlumoraSplash').then((file) => file.PlumoraSplash),
    skin: 'plumora',
  },
  '/fullApps/cabrova': {
    load: () => import('@/ui/fullApps/cabrova/CabrovaSplashScreen').then((file) => file.CabrovaSplashScreen),
    skin: 'cabrova',
  },
  '/fullApps/hotelBooking': {
    load: () => import('@/ui/fullApps/hotelBooking/HotelBookingApp').then((file) => file.HotelBookingApp),
    skin: 'hotelBooking',
    pictures: 'hotelBookingApp',
  },
  '/fullApps/platewise': {
    load: () =>
      import('@/ui/fullApps/platewise/PlatewiseSplashScreen').then((file) => file.PlatewiseSplashScreen),
    skin: 'platewise',
  },
  '/fullApps/loomstead': {
    load: () => import('@/ui/fullApps/loomstead/FurnitureAppSplash').then((file) => file.FurnitureAppSplash),
    skin: 'loomstead',
  },
  '/fullApps/vaultiq': {
    load: () => import('@/ui/fullApps/vaultiq/CryptoSplashScreen').then((file) => file.CryptoSplashScreen),
    skin: 'vaultiq',
  },
  '/fullApps/reelwick': {
    load: () => import('@/ui/fullApps/reelwick/MovieAppSplash').then((file) => file.MovieAppSplash),
    skin: 'reelwick',
  },
  '/fullApps/bottomNavs': {
    load: () => import('@/ui/snippets/bottomNavs/BottomNavsScreen').then((file) => file.BottomNavsScreen),
    skin: 'bottomNavs',
  },
  '/fullApps/searchBars': {
    load: () => import('@/ui/snippets/searchBars/SearchBarScreen').then((file) => file.SearchBarScreen),
    skin: 'searchBars',
  },
  '/fullApps/menuBars': {
    load: () => import('@/ui/snippets/menuBars/MenuBarsScreen').then((file) => file.MenuBarsScreen),
    skin: 'menuBars',
  },
  '/fullApps/buttons_1': {
    load: () => import('@/ui/snippets/buttons1/ButtonsScreen_1').then((file) => file.ButtonsScreen_1),
    skin: 'buttons1',
  },
  '/fullApps/buttons_2': {
    load: () => import('@/ui/snippets/buttons2/ButtonsScreen_2').then((file) => file.ButtonsScreen_2),
    skin: 'buttons2',
  },
  '/fullApps/dialogs': {
    load: () => import('@/ui/snippets/dialogs/DialogsScreen').then((file) => file.DialogsScreen),
    skin: 'dialogs',
  },
  '/fullApps/pagination': {
    load: () => import('@/ui/snippets/pagination/PaginationScreen').then((file) => file.PaginationScreen),
    skin: 'pagination',
  },
  '/animations/toyStoreAnimation': {
    load: () =>
      import('@/ui/animatedScreens/toyStoreAnimation/ToyStoreHome').then((file) => file.ToyStoreHome),
    skin: 'toyStoreAnimation',
  },
  '/animations/signInForm': {
    load: () =>
      import('@/ui/animatedScreens/signInFormAnimation/SignInFormScreen').then(
        (file) => file.SignInFormScreen,
      ),
    skin: 'signInFormAnimation',
  },
  '/fullApps/doctorLive': {
    load: () => import('@/ui/fullApps/DoctorApp/DoctorSplashScreen').then((file) => file.DoctorSplashScreen),
    skin: 'doctorApp',
    pictures: 'doctorapp',
  },
}
