import { Icon, MilkButton, preloadIcons } from '../shared/buttons'
import { Picture } from '../shared/pictures'
import { GlassBoxFull } from './GlassBoxFull'
import { MenuAndNotifications } from './MenuAndNotifications'

const menu = [
  { label: 'Purchases', icon: 'purchase' },
  { label: 'Scan', icon: 'scan' },
  { label: 'Settings', icon: 'settings' },
  { label: 'Payment', icon: 'payment' },
  { label: 'Terms', icon: 'terms' },
  { label: 'Logout', icon: 'logout' },
]

preloadIcons(['camera', ...menu.map(({ icon }) => icon)])

export function ProfileActivity() {
  return (
    <GlassBoxFull>
      <MenuAndNotifications />
      <div class="flex min-h-full flex-col sideways:flex-row">
        <div class="flex h-[max(300px,100dvh/2.2)] shrink-0 flex-col items-center pt-[calc(100dvh/8.6+1dvh)] sideways:h-auto sideways:w-1/2 sideways:justify-center sideways:pt-0 sideways:pb-60">
          <Portrait />
          <h1 class="pt-[max(16px,16.8dvh-120px)] text-center text-35/42">Maren Calloway</h1>
          <p class="pt-[max(2px,6.3dvh-42px)] text-center text-18/24 text-on-background/75">
            Downtown Toronto, Ontario, Canada
          </p>
        </div>
        <div class="glass-box-curve bg-white/20 grid grow grid-cols-3 content-start justify-items-center gap-y-20 px-column-10 pt-40 pb-[calc(110px+var(--bottom-inset))] sideways:px-20 sideways:pt-85 sideways:pb-60">
          {menu.map(({ label, icon }) => (
            <div key={label} class="flex flex-col items-center gap-8 text-15 font-medium">
              <MilkButton label={label} class="size-[clamp(60px,100dvh/12,80px)]">
                <Icon name={icon} class="size-30" />
              </MilkButton>
              <span aria-hidden="true">{label}</span>
            </div>
          ))}
        </div>
      </div>
    </GlassBoxFull>
  )
}

const Portrait = () => (
  <div class="relative size-120 shrink-0 rounded-full bg-white/50 p-5">
    <Picture name="profile" alt="Maren Calloway" class="size-full rounded-full" />
    <div class="absolute -end-20 -bottom-12">
      <MilkButton label="Change picture">
        <Icon name="camera" class="size-24" />
      </MilkButton>
    </div>
  </div>
)
