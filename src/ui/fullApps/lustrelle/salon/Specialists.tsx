import { specialistimglist } from '../shared/DataConfig'
import { Portrait } from '../shared/Portrait'

export function Specialists() {
  return (
    <section tabIndex={0} aria-label="Our Specialist" class="scroll-x flex gap-20 px-column-20 py-12">
      {specialistimglist.map((specialist) => (
        <figure key={specialist.name} class="w-76 shrink-0 text-center">
          <Portrait name={specialist.picture} class="size-70 p-3" />
          <figcaption class="truncate pt-10 text-on-secondary">{specialist.name}</figcaption>
        </figure>
      ))}
    </section>
  )
}
