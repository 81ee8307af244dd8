import { IconButton } from '@/toolkit/controls/IconButton'
import { AppBar } from '@/toolkit/controls/Screen'
import { useDrawer } from '@/toolkit/pages/drawer'
import { useNavigation } from '@/toolkit/pages/navigation'
import AccountIcon from '~icons/ic/baseline-account-circle'
import MenuIcon from '~icons/ic/baseline-menu'
import CartIcon from '~icons/ic/round-shopping-cart'
import { cartLines } from '../cart/cartLines'
import { PlumoraCart } from '../cart/PlumoraCart'
import { PlumoraProfile } from '../profile/PlumoraProfile'
import { pictureFiles } from '../shared/pictures'
import { PlumoraDrawer } from './PlumoraDrawer'

export function PlumoraAppBar() {
  const navigation = useNavigation()
  const openDrawer = useDrawer(() => <PlumoraDrawer pageNavigation={navigation} />)
  return (
    <div data-preload={pictureFiles('profile', ...cartLines)}>
      <AppBar
        centered
        class="bg-white text-(--icon-grey) elevation-2"
        title={<span class="font-open-sans text-[#333]">Plumora</span>}
        leading={
          <IconButton label="Menu" onTap={openDrawer}>
            <MenuIcon />
          </IconButton>
        }
        actions={
          <>
            <IconButton label="Cart" class="text-26" onTap={() => navigation.push(() => <PlumoraCart />)}>
              <CartIcon />
            </IconButton>
            <IconButton
              label="Profile"
              class="text-26"
              onTap={() => navigation.push(() => <PlumoraProfile />)}
            >
              <AccountIcon />
            </IconButton>
          </>
        }
      />
    </div>
  )
}
