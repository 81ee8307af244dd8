import { useSignal } from '@preact/signals'
import { Field, type FieldProps } from '@/toolkit/controls/Field'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { MainButton, PageBar } from '../shared/parts'
import { AddressList } from './AddressList'
import { addresslist } from './addresses'

/** A form for a new address. It replaces the address list. "Add" opens the list again, with the new address on top. */
export function AddNewAddress() {
  const navigation = useNavigation()
  const address = useSignal('')
  const add = () => {
    addresslist.value = [{ address: address.value }, ...addresslist.value]
    navigation.replace(() => <AddressList />)
  }
  return (
    <Screen appBar={<PageBar title="Add Address" />} class="bg-background">
      <div class="scroll-y flex size-full flex-col gap-14 px-column-16 py-16 pb-[calc(16px+var(--bottom-inset))]">
        <p class="rounded-10 border border-primary px-16 py-14 text-black">Autofill Address by Search ?</p>
        <AddressField value={address} hint="Address" lines={1} class="sheet min-h-60 px-16 py-10" />
        <AddressField hint="Lattitude" keyboard="decimal" /> {/* sic */}
        <AddressField hint="Longitude" keyboard="decimal" />
        <AddressField hint="Apartment" />
        <AddressField hint="Intercom" />
        <AddressField hint="Floor" />
        <AddressField hint="Entry" />
        <MainButton class="mt-10 h-67" onPress={add}>
          Add
        </MainButton>
      </div>
    </Screen>
  )
}

const AddressField = (field: FieldProps) => (
  <Field
    class="sheet h-60 px-16"
    inputClass="text-16 text-black"
    hintClass="translate-y-8 text-16 text-on-secondary peer-[:focus,:not(:placeholder-shown)]:translate-y-0 peer-[:focus,:not(:placeholder-shown)]:scale-75"
    floats
    {...field}
  />
)
