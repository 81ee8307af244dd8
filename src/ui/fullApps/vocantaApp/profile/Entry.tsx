import { RoundPicture } from '../shared/RoundPicture'

interface EntryProps {
  picture: string
  title: string
  /** The user's employer or school. */
  organisation: string
  location: string
  period: string
}

export function Entry({ picture, title, organisation, location, period }: EntryProps) {
  return (
    <article class="mx-column-20 flex h-[10dvh] min-h-70 items-center gap-10 rounded-20 bg-on-primary px-10 text-10">
      <RoundPicture name={picture} />
      <div class="space-y-5">
        <h3 class="text-12 font-bold">{title}</h3>
        <p class="text-secondary/60">{organisation}</p>
      </div>
      <div class="ms-auto space-y-5 text-end">
        <p>{location}</p>
        <p class="text-secondary/60">{period}</p>
      </div>
    </article>
  )
}
