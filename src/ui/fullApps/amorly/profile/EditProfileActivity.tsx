import { useSignal } from '@preact/signals'
import { Field, type FieldProps } from '@/toolkit/controls/Field'
import { IconButton } from '@/toolkit/controls/IconButton'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import CameraIcon from '~icons/ic/baseline-photo-camera'
import { PageBar } from '../shared/PageBar'
import { Avatar } from '../shared/Photo'
import { TORONTO } from '../shared/people'
import { WideButton } from '../shared/WideButton'

const fields: readonly (Pick<FieldProps, 'hint' | 'type' | 'capitals'> & { label: string; text: string })[] =
  [
    { label: 'Username', hint: 'Enter Username', text: 'Clara Winter', capitals: 'words' },
    { label: 'Email', hint: 'Enter Email', text: 'clara.winter@example.com', type: 'email' },
    { label: 'Phone Number', hint: 'Enter Phone Number', text: '+910000012345', type: 'tel' },
    { label: 'Location', hint: 'Enter Location', text: TORONTO },
    { label: 'Date of birth', hint: 'Date of birth', text: '12-12-1995' },
    { label: 'About you', hint: 'Enter About you', text: 'UI Designer' },
  ]

/** Always opens with the same texts: changes are lost when the page closes, even with "Save". */
export function EditProfileActivity() {
  const navigation = useNavigation()
  return (
    <Screen
      appBar={
        <PageBar
          title="Profile"
          actions={
            <button
              type="button"
              class="ink rounded-4 px-10 py-12 text-18/24 text-primary"
              onClick={() => navigation.pop()}
            >
              Save
            </button>
          }
        />
      }
    >
      <div class="scroll-y size-full">
        <div class="mx-auto flex min-h-full max-w-600 flex-col justify-center gap-10 py-20">
          <div class="relative mx-auto mb-40 size-100">
            <Avatar name="user" class="size-100" />
            <div class="absolute -end-14 -top-4">
              <IconButton label="Camera" class="size-44! bg-primary text-20! text-white elevation-4">
                <CameraIcon />
              </IconButton>
            </div>
          </div>
          {fields.map((field) => (
            <LabelledLine key={field.label} {...field} />
          ))}
          <div class="mt-10">
            <WideButton>Done</WideButton>
          </div>
        </div>
      </div>
    </Screen>
  )
}

function LabelledLine({ label, text, ...field }: (typeof fields)[number]) {
  const value = useSignal(text)
  return (
    <div class="px-20">
      <p class="text-18/26 text-primary">{label}</p>
      <Field
        {...field}
        label={label}
        value={value}
        class="h-44 border-b border-on-background/50 transition-colors focus-within:border-primary"
        inputClass="h-full w-0 text-15 placeholder:text-on-background"
      />
    </div>
  )
}
