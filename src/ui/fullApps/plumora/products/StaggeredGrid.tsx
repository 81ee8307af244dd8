import { screenSize } from '@/toolkit/device/screen'
import { Picture } from '../shared/pictures'
import { StaggeredCard } from './ItemCard'
import type { CollectionTile } from './products'

/** Columns of tiles that keep their own heights, two on a phone; each tile goes where there is more room. */
export function StaggeredGrid({ tiles }: { tiles: readonly CollectionTile[] }) {
  const count = Math.max(2, Math.round(screenSize.value.width / 260))
  const columns = Array.from({ length: count }, () => ({ tiles: [] as CollectionTile[], height: 0 }))
  for (const tile of tiles) {
    const shortest = columns.reduce((best, column) => (column.height < best.height ? column : best))
    shortest.tiles.push(tile)
    shortest.height += 'name' in tile ? 1.2 : 1
  }
  return (
    <div class="flex items-start">
      {columns.map((column, place) => (
        <div key={place} class="min-w-0 grow basis-0">
          {column.tiles.map((tile) =>
            'name' in tile ? (
              <StaggeredCard key={tile.picture} product={tile} />
            ) : (
              <div key={tile.picture} class="m-4 h-[calc(100dvh/3.5)] rounded-5 elevation-1">
                <Picture name={tile.picture} class="size-full rounded-5" />
              </div>
            ),
          )}
        </div>
      ))}
    </div>
  )
}
