import '../loomstead.css'
import { useRouteArgs } from '@/toolkit/pages/navigation'
import { DetailActivity } from './DetailActivity'
import { exploreList, type Product } from './products'

/** A product's page for other demos to open. The route's argument is the product's index in `exploreList`. */
export function ExploredProduct() {
  const index = useRouteArgs<number>() ?? 0
  return <DetailActivity product={exploreList[index] as Product} />
}
