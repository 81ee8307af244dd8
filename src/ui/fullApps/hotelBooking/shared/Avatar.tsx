import { imagePath } from './RoundedImageView'

export function Avatar() {
  return (
    <div class="relative mx-auto flex size-120 short:size-90 items-center justify-center rounded-full bg-primary-container">
      <img src={`${imagePath}avatar.png`} alt="" class="size-70 short:size-52" />
      <span class="absolute end-0 bottom-0 flex size-30 items-center justify-center rounded-full bg-primary">
        <img src={`${imagePath}ic_edit.svg`} alt="" class="size-15" />
      </span>
    </div>
  )
}
