import PlusIcon from '~icons/ic/baseline-add'
import DotIcon from '~icons/ic/baseline-circle'
import { Picture } from '../shared/pictures'
import { SvgImg } from '../shared/SvgImg'

/** The description of every hairstyle, and the text of every review. */
export const HAIRSTYLE_TEXT =
  "A lob haircut is a women's hairstyle that ends between the chin and the collarbone. It suits straight and wavy hair alike, and frames every face. Ask for soft layers if your hair is thick."

const hairstyle = (name: string, title: string, discount = '') => ({
  picture: name,
  title,
  discount,
  time: '2 hour',
  price: '$50',
  desc: HAIRSTYLE_TEXT,
})

const hairstylelist = [
  hairstyle('style_1', 'U - Shape cut', '-20%'),
  hairstyle('style_2', 'Bob/Lob Cut', '-20%'),
  hairstyle('style_5', 'Medium Length Layer Cut'),
  hairstyle('style_9', 'V - Shape cut', '-20%'),
]

export function HairStyles() {
  return (
    <div class="flex flex-col gap-25 px-column-12 py-15">
      {hairstylelist.map((style) => (
        <article key={style.title} class="flex h-110 rounded-10 outer-decoration-service">
          <Picture name={style.picture} class="h-full w-120 shrink-0 rounded-s-10" />
          <div class="flex min-w-0 grow flex-col justify-between p-10 body-medium text-on-secondary">
            <div class="flex items-center justify-between gap-8">
              <h3 class="truncate text-[clamp(14px,3.9vw,16px)] leading-24 font-bold tracking-[0.5px] text-primary">
                {style.title}
              </h3>
              {style.discount && <Discount>{style.discount}</Discount>}
            </div>
            <p class="flex items-center gap-6">
              <b class="tracking-[0.5px] text-primary">{style.price}</b>
              <DotIcon class="text-7" />
              {style.time}
            </p>
            <div class="flex items-end gap-8">
              <p class="line-clamp-2 min-w-0 grow text-14/18">{style.desc}</p>
              <button
                type="button"
                aria-label={`Add ${style.title}`}
                class="dims rounded-10 p-8 text-18 text-primary new-inner-decoration"
              >
                <PlusIcon />
              </button>
            </div>
          </div>
        </article>
      ))}
    </div>
  )
}

const Discount = ({ children }: { children: string }) => (
  <span class="flex shrink-0 items-center gap-3 rounded-15 bg-(--rose) px-8 py-2 text-12 font-bold text-primary outer-decoration-service">
    <SvgImg name="discount" class="size-14" />
    {children}
  </span>
)
