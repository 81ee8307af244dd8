import '../loomstead.css'
import { useRouteArgs } from '@/toolkit/pages/navigation'
import { DetailActivity } from './DetailActivity'
import { exploreList, type Product } from './products'

/** The way into the shop from another app: one of the explored products, by its place. */
export function ExploredProduct() {
  const place = useRouteArgs<number>() ?? 0
  return <DetailActivity product={exploreList[place] as Product} />
}
