import { useEffect } from 'preact/hooks'
import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import './basketta.css'
import { cart, firstCart } from './cart/cart'
import { BaskettaOnboarding } from './entry/BaskettaOnboarding'
import { favorites } from './products/favorites'
import { products } from './products/products'
import { Logo } from './shared/Logo'
import { Picture } from './shared/pictures'

export function BaskettaSplash() {
  useStatusBar('light', '--fresh')
  useSplash(1000, () => <BaskettaOnboarding />)
  // Each visit of the shop begins with the same cart and the same favourites.
  useEffect(() => {
    cart.value = firstCart
    favorites.value = products
  }, [])
  return (
    <main class="baskettagradient flex size-full items-center justify-center">
      <Logo />
      {/* The next page opens with it: there is time to fetch it. */}
      <Picture name="intro_1" class="invisible absolute size-1" />
    </main>
  )
}
