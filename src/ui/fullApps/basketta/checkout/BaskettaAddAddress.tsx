import { type Signal, useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { Switch } from '@/toolkit/controls/choices'
import { DropDown } from '@/toolkit/controls/DropDown'
import { digits, Field, type FieldProps } from '@/toolkit/controls/Field'
import { IconButton } from '@/toolkit/controls/IconButton'
import { Screen } from '@/toolkit/controls/Screen'
import LocateIcon from '~icons/ic/baseline-my-location'
import ChosenIcon from '~icons/ic/baseline-radio-button-checked'
import UnchosenIcon from '~icons/ic/baseline-radio-button-unchecked'
import { BaskettaAppbar } from '../shared/BaskettaAppbar'
import { BottomButton } from '../shared/PrimaryButton'

const cities = ['Ahmdabad', 'Mumbai', 'Pune', 'Delhi', 'Banglore'] // sic
const areas = ['Time Square', 'New Delhi', 'Adalaj']
const types = ['Home', 'Office', 'Other']

/** The form to add or edit an address. It always opens empty, and its "Save" button does nothing. */
export function BaskettaAddAddress() {
  const selectedCity = useSignal(cities[0] as string)
  const selectedArea = useSignal(areas[0] as string)
  return (
    <Screen appBar={<BaskettaAppbar title="Add Address" />} bottomBar={<BottomButton>Save</BottomButton>}>
      <div class="scroll-y size-full space-y-8 px-column-20 py-20">
        <CardField hint="Name" capitals="words" nextOnEnter />
        <CardField hint="Mobile Number" {...digitsOnly} nextOnEnter />
        <CardField hint="Alternative Mobile" {...digitsOnly} nextOnEnter />
        <div class="flex items-stretch gap-8">
          <div class="min-w-0 grow">
            <CardField hint="Address" capitals="sentences" nextOnEnter />
          </div>
          <Card>
            <IconButton label="Locate me" class="text-heading">
              <LocateIcon class="text-20" />
            </IconButton>
          </Card>
        </div>
        <CardDropDown hint="City" choices={cities} chosen={selectedCity} />
        <CardDropDown hint="Area" choices={areas} chosen={selectedArea} />
        <CardField hint="Pincode" {...digitsOnly} />
        <CardField hint="State" capitals="sentences" />
        <CardField hint="Country" capitals="sentences" />
        <TypeOfAddress />
        <DefaultAddress />
      </div>
    </Screen>
  )
}

const digitsOnly = { type: 'tel', keyboard: 'numeric', filter: digits } as const

const Card = ({ children }: { children: ComponentChildren }) => (
  <div class="rounded-4 bg-white faint-lift">{children}</div>
)

const CardField = (field: FieldProps) => (
  <Card>
    <Field {...field} class="h-48 px-12" inputClass="title-small text-heading placeholder:text-quiet" />
  </Card>
)

interface CardDropDownProps {
  hint: string
  choices: readonly string[]
  chosen: Signal<string>
}

const CardDropDown = ({ hint, choices, chosen }: CardDropDownProps) => (
  <Card>
    <DropDown
      hint={hint}
      choices={choices}
      chosen={chosen}
      class="title-small h-48 w-full ps-12 pe-8 text-heading"
    />
  </Card>
)

function TypeOfAddress() {
  const type = useSignal(types[0])
  return (
    <Card>
      <div class="flex" role="radiogroup" aria-label="Type of address">
        {types.map((option) => {
          const Mark = option === type.value ? ChosenIcon : UnchosenIcon
          return (
            <label
              key={option}
              class="ink title-small flex h-48 grow basis-0 cursor-pointer items-center gap-8 ps-12 text-heading"
            >
              <input
                type="radio"
                name="type-of-address"
                class="peer absolute inset-0 opacity-0"
                checked={option === type.value}
                onChange={() => {
                  type.value = option
                }}
              />
              <Mark class="text-20 peer-focus-visible:outline-2" />
              {option}
            </label>
          )
        })}
      </div>
    </Card>
  )
}

function DefaultAddress() {
  const isDefault = useSignal(false)
  return (
    <Card>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: the switch handles the keyboard */}
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: see above */}
      <div
        class="title-small flex h-48 cursor-pointer items-center justify-between ps-12 pe-4 font-bold text-quiet"
        onClick={(event) => {
          if (!(event.target as Element).closest('button')) isDefault.value = !isDefault.value
        }}
      >
        Default Address
        <Switch on={isDefault} label="Default Address" />
      </div>
    </Card>
  )
}
