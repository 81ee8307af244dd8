import { useComputed } from '@preact/signals'
import type { ComponentChild, ComponentChildren } from 'preact'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import { Picture } from '../shared/pictures'
import type { MenuController } from './menuController'

export interface Menuitem {
  id: number
  title: string
  icon: string
}

interface SideDrawerProps {
  controller: MenuController
  menu: readonly Menuitem[]
  selectedId: number
  /** Called when an entry is tapped. The drawer then closes automatically. */
  onItemSelected: (id: number) => void
  header: ComponentChild
  footer: ComponentChildren
}

/** The drawer behind the page. Its entries slide up one by one when it opens, and down together when it closes. */
export function SideDrawer({
  controller,
  menu,
  selectedId,
  onItemSelected,
  header,
  footer,
}: SideDrawerProps) {
  const { state } = controller
  const shown = useComputed(() => state.value === 'opening' || state.value === 'open')
  return (
    <div class="safe-sides relative flex size-full flex-col pt-(--top-inset) [--row:clamp(44px,7dvh,58px)] pb-(--bottom-inset)">
      <Picture
        name="drawer"
        class="absolute! end-[calc(-1*var(--end-inset))] top-1/2 h-[66dvh] w-[28vw] -translate-y-1/2 rounded-s-[20px] opacity-60"
      />
      <header class="shrink-0 ps-20 pt-[clamp(28px,6dvh,56px)] pb-20 sideways:flex sideways:h-84 sideways:items-center sideways:gap-16 sideways:py-0">
        {header}
      </header>
      <nav class="scroll-y relative min-h-0 grow">
        {menu.map((entry, index) => (
          <AnimatedMenuListItem key={entry.id} index={index} count={menu.length} shown={shown.value}>
            <MenuListItem
              entry={entry}
              selected={entry.id === selectedId}
              onTap={() => {
                onItemSelected(entry.id)
                controller.close()
              }}
            />
          </AnimatedMenuListItem>
        ))}
        <ItemSelector
          index={shown.value ? menu.findIndex(({ id }) => id === selectedId) : menu.length}
          shown={shown.value}
        />
      </nav>
      <footer class="shrink-0 p-20 sideways:absolute sideways:start-[40vw] sideways:top-(--top-inset)">
        {footer}
      </footer>
    </div>
  )
}

interface AnimatedMenuListItemProps {
  index: number
  count: number
  shown: boolean
  children: ComponentChild
}

const AnimatedMenuListItem = ({ index, count, shown, children }: AnimatedMenuListItemProps) => (
  <div
    class={`transition-[translate,opacity] ease-out motion-reduce:transition-none ${shown ? '' : 'translate-y-200 opacity-0'}`}
    style={shown ? entranceTiming(index, count) : 'transition-duration:600ms'}
  >
    {children}
  </div>
)

/**
 * Returns the duration and the delay of an entry's animation. Each entry starts a little after the one above it. In
 * total, the animation of the list takes 150 ms per entry.
 */
function entranceTiming(index: number, count: number) {
  const [step, length] = [0.15, 0.5]
  const unit = (count * 150) / ((count - 1) * step + length)
  return `transition-duration:${Math.round(length * unit)}ms;transition-delay:${Math.round(index * step * unit)}ms`
}

interface MenuListItemProps {
  entry: Menuitem
  selected: boolean
  onTap: () => void
}

const MenuListItem = ({ entry: { title, icon }, selected, onTap }: MenuListItemProps) => (
  <button
    type="button"
    aria-current={selected || undefined}
    class={`title-medium ink flex h-(--row) w-[calc(100vw-80px)] items-center gap-12 ps-20 ${selected ? 'text-primary' : 'text-black'}`}
    onClick={onTap}
  >
    <TintedIcon src={`assets/images/fullApps/platewise/${icon}.svg`} class="size-26" />
    {title}
  </button>
)

/** The bar beside the selected entry. When the drawer opens, the bar slides to that entry from the end of the list. */
const ItemSelector = ({ index, shown }: { index: number; shown: boolean }) => (
  <span
    class={`absolute start-0 top-0 h-(--row) w-5 rounded-e-[5px] bg-primary transition-[translate,opacity] duration-250 ease-linear motion-reduce:transition-none ${shown ? '' : 'opacity-0'}`}
    style={`translate:0 calc(${index} * var(--row))`}
  />
)
