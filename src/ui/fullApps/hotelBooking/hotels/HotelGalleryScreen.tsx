import { HotelPage } from '../shared/HotelPage'
import { RoundedImageView } from '../shared/RoundedImageView'

/** Photos of a single hotel, which are shown for all hotels. */
export const galleryPhotos = Array.from({ length: 16 }, (_, index) => `gallery_${index + 1}.jpg`)

export function HotelGalleryScreen() {
  return (
    <HotelPage title="Hotel Gallery Photos" class="px-15">
      <div class="grid grid-cols-2 gap-10 min-[700px]:grid-cols-4">
        {galleryPhotos.map((photo) => (
          <RoundedImageView key={photo} name={photo} class="aspect-square w-full" />
        ))}
      </div>
    </HotelPage>
  )
}
