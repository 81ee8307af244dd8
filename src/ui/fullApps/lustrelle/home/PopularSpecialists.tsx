import HeartIcon from '~icons/ic/baseline-favorite'
import SendIcon from '~icons/ic/baseline-send'
import { specialistimglist } from '../shared/DataConfig'
import { Picture } from '../shared/pictures'

const popular = specialistimglist.filter(({ name }) => ['Sienna', 'Elias'].includes(name))

export function PopularSpecialists() {
  return (
    <div class="flex gap-20 home-sides">
      {popular.map(({ name, picture }) => (
        <article
          key={name}
          class="flex min-w-0 flex-1 flex-col items-center rounded-10 px-8 py-12 outer-decoration-service"
        >
          <div class="relative rounded-full bg-linear-to-r from-(--pale)/50 to-white p-5">
            <Picture name={picture} class="size-80 rounded-full" />
            <span class="absolute end-0 bottom-0 rounded-12 bg-primary px-6 py-4 text-10/12 text-white">
              4.5
            </span>
          </div>
          <h3 class="pt-8 title-medium font-bold text-primary">{name}</h3>
          <p class="body-small text-on-secondary">Hairdresser</p>
          <div class="flex gap-10 pt-10 text-10">
            <button
              type="button"
              class="ink flex h-28 items-center gap-4 rounded-4 bg-primary px-8 text-white elevation-5"
            >
              <SendIcon class="text-13 rtl:-scale-x-100" />
              Chat
            </button>
            <button
              type="button"
              class="ink flex h-28 items-center gap-4 rounded-4 bg-background px-8 text-primary elevation-5"
            >
              <HeartIcon class="text-13" />
              Follow
            </button>
          </div>
        </article>
      ))}
    </div>
  )
}
