export const getImagePath = (name: string) => `assets/images/fullApps/vododod/${name}`

interface RoundPictureProps {
  name: string
  /** Its place; the picture is the largest circle in it. */
  class: string
  ringClass?: string
}

export const RoundPicture = ({ name, class: className, ringClass = 'border' }: RoundPictureProps) => (
  <span class={`@container-size flex shrink-0 items-center justify-center ${className}`}>
    <img
      src={getImagePath(name)}
      alt=""
      class={`size-[min(100cqw,100cqh)] rounded-full object-cover ${ringClass}`}
    />
  </span>
)
