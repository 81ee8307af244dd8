import { StaggeredCard } from './ItemCard'
import type { CollectionTile } from './products'

/** Two columns of tiles that keep their own heights; each tile goes where there is more room. */
export function StaggeredGrid({ tiles }: { tiles: readonly CollectionTile[] }) {
  const columns: [CollectionTile[], CollectionTile[]] = [[], []]
  const heights = [0, 0]
  for (const tile of tiles) {
    const shorter = (heights[0] ?? 0) <= (heights[1] ?? 0) ? 0 : 1
    columns[shorter].push(tile)
    heights[shorter] = (heights[shorter] ?? 0) + (tile.name ? 1.2 : 1)
  }
  return (
    <div class="grid grid-cols-2 items-start">
      {columns.map((column, place) => (
        <div key={place}>
          {column.map((tile) => (
            <StaggeredCard key={tile.img} tile={tile} />
          ))}
        </div>
      ))}
    </div>
  )
}
