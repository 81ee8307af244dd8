import { useSignal } from '@preact/signals'
import { serviceList } from '../shared/DataConfig'
import { Picture } from '../shared/pictures'
import { SvgImg } from '../shared/SvgImg'

export function ServiceChoices() {
  const selectedId = useSignal(1)
  return (
    <div class="scroll-x flex gap-15 px-column-20 py-12">
      {serviceList.map(({ id, img, title }) => (
        <button
          key={id}
          type="button"
          aria-pressed={id === selectedId.value}
          class="flex h-55 w-150 shrink-0 items-center justify-center gap-15 rounded-30 title-medium font-bold tracking-[0.5px] text-primary outer-decoration-service transition-shadow duration-300 aria-pressed:new-inner-decoration"
          onClick={() => {
            selectedId.value = id
          }}
        >
          <SvgImg name={img} />
          {title}
        </button>
      ))}
    </div>
  )
}

const serviceimagelist: readonly string[] = [
  'style_3',
  'style_4',
  'style_6',
  'style_7',
  'style_8',
  'style_9',
  'style_1',
  'style_2',
  'style_5',
]

export function ServicePictures() {
  return (
    <section tabIndex={0} aria-label="Choose Service" class="scroll-x flex gap-15 px-column-20 py-12">
      {serviceimagelist.map((picture) => (
        <div key={picture} class="shrink-0 rounded-10 p-3 outer-decoration">
          <Picture name={picture} class="size-95 rounded-10" />
        </div>
      ))}
    </section>
  )
}
