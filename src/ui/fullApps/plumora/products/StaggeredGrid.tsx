import { screenSize } from '@/toolkit/device/screen'
import { StaggeredCard } from './ItemCard'
import type { CollectionTile } from './products'

/**
 * A masonry layout: tiles keep their own heights, and each one is added to the shortest column. There are two columns,
 * or more on wide screens.
 */
export function StaggeredGrid({ tiles }: { tiles: readonly CollectionTile[] }) {
  const count = Math.max(2, Math.round(screenSize.value.width / 260))
  const columns = Array.from({ length: count }, () => ({ tiles: [] as CollectionTile[], height: 0 }))
  for (const tile of tiles) {
    const shortest = columns.reduce((best, column) => (column.height < best.height ? column : best))
    shortest.tiles.push(tile)
    shortest.height += tile.name ? 1.2 : 1
  }
  return (
    <div class="flex items-start">
      {columns.map((column, index) => (
        <div key={index} class="min-w-0 grow basis-0">
          {column.tiles.map((tile) => (
            <StaggeredCard key={tile.picture} tile={tile} />
          ))}
        </div>
      ))}
    </div>
  )
}
