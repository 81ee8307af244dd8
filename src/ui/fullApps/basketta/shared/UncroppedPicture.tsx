import { Picture } from './pictures'

/** Shows a whole picture in a wider box. The picture's outermost pixels are stretched to fill the sides. */
export function UncroppedPicture({ name }: { name: string }) {
  return (
    <span dir="ltr" class="relative flex size-full justify-center">
      <span class="absolute inset-y-0 left-0 w-1/2 overflow-hidden">
        <Picture name={name} class="aspect-square h-full origin-left scale-x-[60]" />
      </span>
      <span class="absolute inset-y-0 right-0 flex w-1/2 justify-end overflow-hidden">
        <Picture name={name} class="aspect-square h-full shrink-0 origin-right scale-x-[60]" />
      </span>
      <Picture name={name} class="aspect-square h-full" />
    </span>
  )
}
