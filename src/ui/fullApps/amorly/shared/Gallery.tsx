import { Photo } from './Photo'
import { galleryList } from './pictures'

export function Gallery() {
  return (
    <div class="grid grid-cols-3">
      {galleryList.map((picture) => (
        <div key={picture} class="grid aspect-square p-10">
          <Photo name={picture} class="size-full rounded-10" />
        </div>
      ))}
    </div>
  )
}
