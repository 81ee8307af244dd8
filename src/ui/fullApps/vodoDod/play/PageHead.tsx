import { BackBox } from '../shared/BackBox'
import { ShowDown } from '../shared/ShowDown'

/** A back button, and the page's title in the centre. */
export function PageHead({ title, class: titleClass }: { title: string; class: string }) {
  return (
    <ShowDown delay={500} class="grid grid-cols-[1fr_auto_1fr] items-center">
      <BackBox />
      <h1 class={`app-large-text ${titleClass}`}>{title}</h1>
    </ShowDown>
  )
}
