import { useNavigation } from '@/toolkit/pages/navigation'
import { Portrait } from '../shared/Portrait'
import { WaveScreen } from '../shared/WaveScreen'
import { ChatPage } from './ChatPage'
import { type Conversation, msgUserlist } from './conversations'

export function ChatUserListPage() {
  return (
    <WaveScreen title="Message" class="flex flex-col gap-15 px-column-15 pb-25">
      {msgUserlist.map((user) => (
        <ConversationRow key={user.name} user={user} />
      ))}
    </WaveScreen>
  )
}

function ConversationRow({ user }: { user: Conversation }) {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      class="sinks flex shrink-0 items-center gap-15 rounded-10 p-10 text-start title-medium text-on-secondary outer-decoration"
      onClick={() => navigation.push(() => <ChatPage selecteduser={user} />)}
    >
      <Portrait name={user.picture} class="size-50 p-4" />
      <span class="min-w-0 grow">
        <span class="flex items-baseline gap-5">
          <span class="grow font-bold text-primary">{user.name}</span>
          <span class="body-small">{user.time}</span>
        </span>
        <span class="flex items-center gap-5">
          <span class="grow truncate">{user.lastmsg}</span>
          {user.unreadcount > 0 && (
            <span class="rounded-10 bg-primary px-7 py-4 text-12/14 font-bold text-white">
              {user.unreadcount}
            </span>
          )}
        </span>
      </span>
    </button>
  )
}
