import { IconButton } from '@/toolkit/controls/IconButton'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import MoreIcon from '~icons/ic/baseline-more-vert'
import SearchIcon from '~icons/ic/baseline-search'
import { MainActivity } from '../home/MainActivity'
import { PageBar } from '../shared/PageBar'
import { Avatar } from '../shared/Photo'
import { ChatActivity } from './ChatActivity'
import { type MessageModel, messageList } from './messages'

export function MessageActivity() {
  const navigation = useNavigation()
  return (
    <Screen
      appBar={
        <PageBar
          title="Message"
          onBack={() => navigation.replace(() => <MainActivity />)}
          actions={
            <>
              <IconButton label="Search">
                <SearchIcon />
              </IconButton>
              <IconButton label="More" class="-ms-8">
                <MoreIcon />
              </IconButton>
            </>
          }
        />
      }
    >
      <div class="scroll-y size-full">
        <div class="px-column-10 pt-10 pb-40">
          {messageList.map((message) => (
            <ConversationRow
              key={message.name}
              message={message}
              onTap={() =>
                navigation.push(() => <ChatActivity name={message.name} picture={message.picture} />)
              }
            />
          ))}
        </div>
      </div>
    </Screen>
  )
}

const PRESENCE = { on: 'bg-[#60aa00]', off: 'bg-on-secondary', not: 'invisible' }

const ConversationRow = ({ message, onTap }: { message: MessageModel; onTap: () => void }) => (
  <button
    type="button"
    class="ink mb-10 flex w-full items-center gap-15 rounded-10 bg-white p-15"
    onClick={onTap}
  >
    <span class="relative">
      <Avatar name={message.picture} />
      <span
        class={`absolute end-1 top-5 size-10 rounded-full ring-2 ring-white ${PRESENCE[message.online]}`}
      />
    </span>
    <span class="grow">
      <strong class="mb-5 block text-16/20">{message.name}</strong>
      <span class="block text-14/18 text-on-secondary">{message.text}</span>
    </span>
    <span class="flex flex-col items-end gap-5">
      <span
        class={`flex size-20 items-center justify-center rounded-full bg-primary text-10 text-white ${message.unread === '0' ? 'invisible' : ''}`}
      >
        {message.unread}
      </span>
      <span class="text-14/18 text-on-secondary">{message.time}</span>
    </span>
  </button>
)
