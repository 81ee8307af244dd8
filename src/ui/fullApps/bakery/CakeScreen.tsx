import { useSignal } from '@preact/signals'
import { BackButton } from '@/toolkit/controls/BackButton'
import { Field, required } from '@/toolkit/controls/Field'
import { useForm } from '@/toolkit/controls/form'
import { AppBar, Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import type { Cake } from './cakes'

/** Shows a cake and takes an order for it. Closes with the customer's name as the page's result. */
export function CakeScreen({ cake }: { cake: Cake }) {
  const navigation = useNavigation()
  const form = useForm()
  const name = useSignal('')
  const order = () => {
    if (form.validate()) navigation.pop(name.value)
  }
  return (
    <Screen appBar={<AppBar title={cake.name} leading={<BackButton />} />}>
      <div class="scroll-y flex size-full flex-col gap-20 p-20">
        <img src={cake.picture} alt={cake.name} class="mx-auto w-300" data-shared={cake.name} />
        <Field
          form={form}
          value={name}
          hint="Your name"
          check={required('Who is it for?')}
          onSubmit={order}
          class="h-52 rounded-full bg-surface px-20"
        />
        <button
          type="button"
          class="ink rounded-full bg-primary py-14 text-center text-16 font-medium text-white"
          onClick={order}
        >
          Order for {cake.price.toFixed(2)}
        </button>
      </div>
    </Screen>
  )
}
