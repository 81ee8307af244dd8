import { Screen } from '@/toolkit/controls/Screen'
import AlarmIcon from '~icons/ic/baseline-access-alarm'
import { hurricane } from '../shared/articles'
import { NewsAppBar } from '../shared/NewsAppBar'
import { Picture } from '../shared/pictures'

const commentlist = [
  { name: 'Harbex01', time: '1 hour ago', imageUrl: 'comment1' },
  { name: 'Harbex02', time: '2 hour ago', imageUrl: 'comment2' }, // sic
  { name: 'Harbex03', time: '3 hour ago', imageUrl: 'comment3' }, // sic
  { name: 'Harbex04', time: '1 day ago', imageUrl: 'comment4' },
  { name: 'Harbex05', time: '5 days ago', imageUrl: 'comment5' },
  { name: 'Harbex06', time: '1 week ago', imageUrl: 'comment6' },
] as const

/** A list of comments, all with the same text. */
export function CommentList() {
  return (
    <Screen appBar={<NewsAppBar title="Comments" />}>
      <ul class="scroll-y flex size-full flex-col gap-20 px-column-15 pt-15 pb-[calc(15px+var(--bottom-inset))]">
        {commentlist.map(({ name, time, imageUrl }) => (
          <li key={name} class="shrink-0 rounded-8 bg-white p-10 shadow-[4px_4px_10px_#7d8ceb4d]">
            <div class="flex items-center gap-10">
              <Picture name={imageUrl} class="size-60 rounded-full" />
              <div>
                <h2 class="title-medium font-bold">{name}</h2>
                <p class="body-small flex items-center gap-4">
                  <AlarmIcon class="text-15 text-on-background" />
                  {time}
                </p>
              </div>
            </div>
            <p class="pt-8">{hurricane.desc}</p>
          </li>
        ))}
      </ul>
    </Screen>
  )
}
