import { Photo } from './Photo'
import { galleryList } from './pictures'

export const Gallery = () => (
  <div class="grid grid-cols-3">
    {galleryList.map((picture) => (
      <div key={picture.url} class="aspect-square p-10">
        <Photo of={picture} class="size-full rounded-10" />
      </div>
    ))}
  </div>
)
