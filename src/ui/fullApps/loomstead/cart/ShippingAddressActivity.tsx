import { useSignal } from '@preact/signals'
import { Field, type FieldProps } from '@/toolkit/controls/Field'
import { IconButton } from '@/toolkit/controls/IconButton'
import { Screen } from '@/toolkit/controls/Screen'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import PinIcon from '~icons/ic/round-location-on'
import { useEntrance } from '../shared/entrance'
import { MainButton } from '../shared/MainButton'
import { BackArrow, PageBar } from '../shared/PageBar'
import { Picture } from '../shared/pictures'
import { TagChip } from '../shared/TagChip'

/** A page with a map and an address form over it. Nothing is saved: "Save Address" just closes the page. */
export function ShippingAddressActivity() {
  const entrance = useEntrance(11)
  return (
    <Screen appBar={<PageBar title="Shipping Address" leading={<BackArrow entrance={entrance} />} />}>
      <Picture name="map" alt="Map" class="edge-to-edge h-full" />
      <div class="absolute inset-0 flex flex-col">
        <div class="flex grow items-center justify-center">
          <IconButton label="Location" class="size-72">
            <img src="assets/images/fullApps/loomstead/gps.svg" alt="" class="size-56" />
          </IconButton>
        </div>
        <IconButton label="Current location" class="m-16 self-end bg-white soft-shadow">
          <img src="assets/images/fullApps/loomstead/current_loc.svg" alt="" class="size-24" />
        </IconButton>
        <SlideAnimation {...entrance.slide(2, 'fromBottom')}>
          <AddressForm />
        </SlideAnimation>
      </div>
    </Screen>
  )
}

function AddressForm() {
  const navigation = useNavigation()
  const selectedAddress = useSignal('Home')
  return (
    <form
      class="edge-to-edge safe-sides scroll-y flex h-[calc(100dvh/2.2)] flex-col gap-[1.7dvh] rounded-t-30 bg-white px-column-20 pt-[2dvh] pb-[calc(16px+var(--bottom-inset))] soft-shadow"
      onSubmit={(event) => event.preventDefault()}
    >
      <UnderlinedField hint="Select Location" value={useSignal('Select Location')} />
      <UnderlinedField
        hint="Your Location"
        value={useSignal('72 Markham Apt, Ontario, CA')}
        leading={<PinIcon class="text-22 text-accent" />}
        trailing={<span class="text-12 text-accent">Change</span>}
      />
      <p class="text-14 text-quiet">Tag this location for later</p>
      <div class="grid grid-cols-3 gap-12">
        {['Home', 'Work', 'Other'].map((tag) => (
          <TagChip key={tag} tag={tag} chosen={selectedAddress} />
        ))}
      </div>
      <MainButton class="mt-auto rounded-10" onTap={() => navigation.pop()}>
        Save Address
      </MainButton>
    </form>
  )
}

const UnderlinedField = (field: FieldProps) => (
  <Field
    {...field}
    floats
    nextOnEnter
    class="h-54 border-b border-secondary focus-within:border-primary"
    inputClass="text-16 text-heading"
  />
)
