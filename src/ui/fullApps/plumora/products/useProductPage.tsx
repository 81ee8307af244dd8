import { useNavigation } from '@/toolkit/pages/navigation'
import { PlumoraProductDetail } from './PlumoraProductDetail'
import type { GalleryProduct } from './products'

/** Opens a product's page, which is simply there, without a movement. */
export function useProductPage(product: GalleryProduct) {
  const navigation = useNavigation()
  return () =>
    navigation.push(() => <PlumoraProductDetail product={product} />, {
      look: 'none',
      duration: 1000,
      reverseDuration: 800,
    })
}
