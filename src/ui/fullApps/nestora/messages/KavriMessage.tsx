import { useNavigation } from '@/toolkit/pages/navigation'
import { PanelPage } from '../shared/PanelPage'
import { Picture } from '../shared/pictures'
import { SearchPill } from '../shared/SearchPill'
import { KavriChat } from './KavriChat'
import { type KavriMessageModel, messageList } from './messages'

export function KavriMessage() {
  return (
    <PanelPage
      title="Messages"
      below={
        <SearchPill
          hint="Search"
          class="mx-[max(7vw,50%-240px)] mb-[max(16px,12dvh-48px)] sideways:mb-10 shrink-0"
        />
      }
      class="scroll-y px-column-25 pt-20 pb-(--bar-room) sideways:pt-10"
    >
      <ul>
        {messageList.map((message) => (
          <li key={message.title} class="border-line not-first:border-t">
            <MessageRow message={message} />
          </li>
        ))}
      </ul>
    </PanelPage>
  )
}

function MessageRow({ message }: { message: KavriMessageModel }) {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      class="ink -mx-10 flex min-h-72 w-[calc(100%+20px)] items-center gap-14 rounded-10 px-10"
      onClick={() => navigation.push(() => <KavriChat title={message.title} image={message.image} />)}
    >
      <Picture name={message.image} class="size-38 shrink-0 rounded-10" />
      <span class="min-w-0 grow">
        <span class="block text-12/18 font-medium">{message.title}</span>
        <span class="block truncate text-10/16 text-muted">{message.subTitle}</span>
      </span>
      <span class="flex flex-col items-center gap-5 text-10 text-muted">
        {message.time}
        {message.hasMessage && (
          <span class="flex size-20 items-center justify-center rounded-full bg-black text-white">1</span>
        )}
      </span>
    </button>
  )
}
