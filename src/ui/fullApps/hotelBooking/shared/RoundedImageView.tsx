export const imagePath = 'assets/images/fullApps/hotelBookingApp/'

interface RoundedImageViewProps {
  /** File name of one of the app's pictures. */
  name: string
  /** `data-shared` tag. When the page changes, the picture flies to the one with the same tag on the other page. */
  tag?: string
  class: string
}

export function RoundedImageView({ name, tag, class: className }: RoundedImageViewProps) {
  return (
    <img
      src={`${imagePath}${name}`}
      alt=""
      data-shared={tag}
      class={`shrink-0 rounded-25 object-cover ${className}`}
    />
  )
}
