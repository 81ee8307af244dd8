import ForwardIcon from '~icons/ic/baseline-arrow-forward-ios'
import GiftIcon from '~icons/ic/baseline-card-giftcard'
import EditIcon from '~icons/ic/baseline-edit'
import HeartIcon from '~icons/ic/baseline-favorite-border'
import LoginIcon from '~icons/ic/outline-login'
import BagIcon from '~icons/ic/outline-shopping-bag'

const rows = [
  { icon: BagIcon, color: '#9b7fbf', background: '#f4f1f9' },
  { icon: HeartIcon, color: '#d9aaca', background: '#f5e9f2' },
  { icon: GiftIcon, color: '#f59297', background: '#fce4e5' },
  { icon: EditIcon, color: '#88c5e4', background: '#e5f8ff' },
  { icon: LoginIcon, color: '#a0a0a0', background: '#f5f5f7' },
]

export function SettingPage() {
  return (
    <div class="scroll-y size-full px-(--side) pt-[calc(var(--top-inset)+40px)] pb-[calc(var(--bar)+20px)]">
      <h1 class="pb-20 text-22 font-semibold">Setting</h1>
      <ul class="card">
        {rows.map(({ icon: Icon, color, background }) => (
          <li key={color} class="flex items-center gap-10 px-10 py-15">
            <span class="rounded-10 p-5 text-24" style={{ color, background }}>
              <Icon />
            </span>
            <span class="grow font-semibold">My Bought</span>
            <ForwardIcon class="text-20" />
          </li>
        ))}
      </ul>
    </div>
  )
}
