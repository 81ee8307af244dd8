import { useSignal } from '@preact/signals'
import type { ComponentType } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { PressButton } from '@/toolkit/controls/PressButton'
import { AppBar, Screen } from '@/toolkit/controls/Screen'
import { platform } from '@/toolkit/device/platform'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import PlaceIcon from '~icons/ic/baseline-place'
import PowerIcon from '~icons/ic/baseline-power-settings-new'
import CartIcon from '~icons/ic/outline-shopping-cart'
import { CartListPage } from '../cart/CartListPage'
import { DrawerScaffold } from '../drawer/DrawerScaffold'
import { type MenuController, useMenuController } from '../drawer/menuController'
import { type Menuitem, SideDrawer } from '../drawer/SideDrawer'
import { LoginHomePage } from '../entry/LoginHomePage'
import { NotificationList } from '../notifications/NotificationList'
import { OrderList } from '../orders/OrderList'
import { orderlist } from '../orders/orders'
import { AddressList } from '../profile/AddressList'
import { FavouriteList } from '../profile/FavouriteList'
import { TermsConditionActivity } from '../profile/TermsConditionActivity'
import { UserInfoPage } from '../profile/UserInfoPage'
import { RestaurantList } from '../restaurants/RestaurantList'
import { pictureFiles } from '../shared/pictures'
import { HomeScreenPage } from './HomeScreenPage'

/** Opens the main page and closes all other pages, even the catalogue. Going back then opens the catalogue anew. */
export const goToMainPage = (navigation: Navigation) => navigation.replaceAbove('', () => <MainHomePage />)

const menu: readonly (Menuitem & { opens: ComponentType })[] = [
  { id: 0, title: 'My Profile', icon: 'myprofile_icon', opens: () => <UserInfoPage /> },
  { id: 5, title: 'Restaurants', icon: 'restaurant_dropdown', opens: () => <RestaurantList /> },
  { id: 1, title: 'My Orders', icon: 'myorder_icon', opens: () => <OrderList /> },
  { id: 2, title: 'Delivery Address', icon: 'deliveryaddress_icon', opens: () => <AddressList /> },
  { id: 3, title: 'Notifications', icon: 'notification_dropdown', opens: () => <NotificationList /> },
  { id: 4, title: 'Favourite', icon: 'Favourite_dropdown', opens: () => <FavouriteList /> },
  { id: 6, title: 'Terms And Condition', icon: 'terms_dropdown', opens: () => <TermsConditionActivity /> },
  { id: 7, title: 'Privacy Policy', icon: 'privacypolicy_dropdown', opens: () => <TermsConditionActivity /> },
]

/** Returns the first pictures of the profile, the cart and the orders, for `data-preload`. */
const nextPictures = () =>
  pictureFiles('profile', inCart.image, ...orderlist.map(({ restaurant }) => restaurant.image))

/** The app's main page: the restaurants, with a drawer behind them that leads to the other pages. */
export function MainHomePage() {
  const navigation = useNavigation()
  const controller = useMenuController()
  const selectedMenuId = useSignal(0)
  const openSpecifiPage = (id: number) => {
    selectedMenuId.value = id
    const entry = menu.find((other) => other.id === id)
    if (entry) navigation.push(() => <entry.opens />)
  }
  return (
    <DrawerScaffold
      controller={controller}
      preload={nextPictures()}
      sideDrawer={
        <SideDrawer
          controller={controller}
          menu={menu}
          selectedId={selectedMenuId.value}
          onItemSelected={openSpecifiPage}
          header={<DrawerHeader />}
          footer={<Logout />}
        />
      }
    >
      <Screen appBar={<TopBar controller={controller} />} class="safe-sides bg-background">
        <HomeScreenPage />
      </Screen>
    </DrawerScaffold>
  )
}

const TopBar = ({ controller }: { controller: MenuController }) => (
  <AppBar
    // `before:` extends the yellow rail to the top of the screen. `after:` fades out content scrolling under the bar.
    class="bg-background text-black before:absolute before:start-[calc(-1*var(--start-inset))] before:top-0 before:-bottom-1 before:w-[calc(56px+var(--start-inset))] before:bg-(--yellow) after:pointer-events-none after:absolute after:start-56 after:end-0 after:top-full after:h-8 after:bg-linear-to-b after:from-background [&>div]:ps-0"
    leading={
      <button
        type="button"
        aria-label="Menu"
        class="ink flex size-56 shrink-0 items-center justify-center text-on-yellow"
        onClick={controller.toggle}
      >
        <TintedIcon src="assets/images/fullApps/platewise/drawer.svg" class="size-26" />
      </button>
    }
    title={
      <>
        <span class="block text-24/27 font-normal text-primary">Hi, Corwin</span>
        <span class="block text-14/18 font-normal">
          <span class="text-on-secondary">
            <PlaceIcon class="-ms-2 -mt-2 inline" /> Deliver to:
          </span>{' '}
          Brooklyn
        </span>
      </>
    }
    actions={<CartButton />}
  />
)

/** The dish that is in the cart when the cart is opened from this page. */
const inCart = {
  name: 'Fresh Pasta and Risotto',
  price: 50,
  desc: 'peeled tomatoes, mozzarella salad,...',
  image: 'Detail_11',
}

function CartButton() {
  const navigation = useNavigation()
  return (
    <PressButton
      label="Cart"
      class="relative me-12 flex size-48 items-center justify-center text-26 text-on-secondary"
      onPress={() => navigation.push(() => <CartListPage item={inCart} />)}
    >
      <CartIcon />
      <span class="absolute end-3 top-3 flex size-18 items-center justify-center rounded-full bg-primary text-12 font-bold text-white">
        1
      </span>
    </PressButton>
  )
}

const DrawerHeader = () => (
  <>
    {platform() === 'ios' && <LeaveButton />}
    <span class="mb-10 flex size-80 sideways:mb-0 sideways:size-56 items-center justify-center rounded-full bg-secondary">
      <img src="assets/images/fullApps/platewise/splash_logo.png" alt="" class="w-3/4" />
    </span>
    <p class="text-18 text-black">
      abc
      <span class="block text-14 text-on-secondary">abc@platewise.example</span>
    </p>
  </>
)

/** A back button that leads to the catalogue. Shown only on iOS, which has no system back button. */
function LeaveButton() {
  const navigation = useNavigation()
  return <BackButton class="-ms-12 text-black" onTap={() => navigation.replaceAbove('', '/')} />
}

function Logout() {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      class="ink sunny flex items-center gap-10 rounded-full p-6 pe-20 shadow-[0_3px_10px_4px_#00000029]"
      onClick={() => navigation.replace(() => <LoginHomePage />)}
    >
      <span class="flex size-30 items-center justify-center rounded-full bg-secondary text-20 text-primary">
        <PowerIcon />
      </span>
      LOGOUT
    </button>
  )
}
