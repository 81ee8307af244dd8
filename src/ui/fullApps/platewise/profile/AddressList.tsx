import { IconButton } from '@/toolkit/controls/IconButton'
import { Screen } from '@/toolkit/controls/Screen'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'
import DeleteIcon from '~icons/ic/baseline-delete'
import PlaceIcon from '~icons/ic/baseline-place'
import { ButtonBar, MainButton, PageBar } from '../shared/parts'
import { AddNewAddress } from './AddNewAddress'
import { type Address, addresslist } from './addresses'

export function AddressList() {
  const navigation = useNavigation()
  const deleteAddress = async (address: Address) => {
    if (await askToDelete(navigation))
      addresslist.value = addresslist.value.filter((other) => other !== address)
  }
  return (
    <Screen
      appBar={<PageBar title="Delivery Address" />}
      bottomBar={
        <ButtonBar>
          <MainButton onPress={() => navigation.replace(() => <AddNewAddress />)}>Add New Address</MainButton>
        </ButtonBar>
      }
      class="bg-background"
    >
      <ul class="scroll-y size-full divide-y divide-black/10 px-column-16 pt-8">
        {addresslist.value.map((address, index) => (
          <li key={index} class="flex min-h-64 items-center gap-14 py-6 text-16 text-black">
            <PlaceIcon class="shrink-0 text-24 text-primary" />
            <span class="min-w-0 grow whitespace-pre-wrap break-words [unicode-bidi:plaintext]">
              {address.address}
            </span>
            <IconButton label="Delete" class="-me-10 text-primary" onTap={() => deleteAddress(address)}>
              <DeleteIcon />
            </IconButton>
          </li>
        ))}
      </ul>
    </Screen>
  )
}

const askToDelete = (navigation: Navigation) =>
  showDialog<boolean>(navigation, () => <DeleteDialog />, {
    label: 'Delete',
    class: 'bg-white rounded-20 border border-primary elevation-24',
  })

function DeleteDialog() {
  const navigation = useNavigation()
  return (
    <div class="p-24 pb-10">
      <h2 class="title-large text-black">Delete</h2>
      <p class="pt-12 pb-16 text-16 text-black/70">Are you sure, you want to Delete this ?</p>
      <div class="flex justify-end gap-8 font-bold text-primary">
        <button type="button" class="ink h-44 rounded-8 px-14" onClick={() => navigation.pop(false)}>
          Cancel
        </button>
        <button type="button" class="ink h-44 rounded-8 px-14" onClick={() => navigation.pop(true)}>
          Delete
        </button>
      </div>
    </div>
  )
}
