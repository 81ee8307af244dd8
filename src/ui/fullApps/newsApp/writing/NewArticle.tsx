import { DashedBorder } from '@/toolkit/controls/dashes'
import { Field } from '@/toolkit/controls/Field'
import { PressButton } from '@/toolkit/controls/PressButton'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import AddPhotosIcon from '~icons/ic/baseline-add-to-photos'
import { useOverlayHandler } from '../live/OverlayHandlerProvider'
import { NewsAppBar } from '../shared/NewsAppBar'
import { selectAttachmentMenu } from './selectAttachmentMenu'

/** A form to write an article. The text is never stored or sent. */
export function NewArticle() {
  return (
    <Screen
      appBar={
        <NewsAppBar
          title="Write Article"
          actions={
            <PressButton class="px-12 py-12" onPress={() => {}}>
              Draft
            </PressButton>
          }
        />
      }
      bottomBar={
        <button
          type="button"
          class="ink title-medium mx-auto mt-10 mb-[calc(10px+var(--bottom-inset))] block w-[calc(100%-20px)] max-w-680 rounded-10 bg-secondary py-15 text-center font-bold text-white"
        >
          Publish Now
        </button>
      }
    >
      <div class="scroll-y size-full">
        <NewArticleForm />
      </div>
    </Screen>
  )
}

function NewArticleForm() {
  const navigation = useNavigation()
  const { keepClearOf } = useOverlayHandler()
  return (
    <div class="mx-auto flex max-w-700 flex-col gap-20 px-20 py-15">
      <LabelledField label="Select Category" hint="Type Category Name" />
      <LabelledField label="Title" hint="Write a Title" lines={1} />
      <LabelledField label="Short Info" hint="Short information about Article" lines={1} />
      <LabelledField label="Write Article" hint="Start Writing your Article" lines={8} />
      <h2 class="title-medium font-bold">Add Attachment</h2>
      <button
        type="button"
        class="ink title-medium relative flex items-center gap-16 rounded-12 bg-primary/10 p-16 text-on-background"
        onClick={() => keepClearOf(selectAttachmentMenu(navigation))}
      >
        <DashedBorder dashes="8 8" corner={12} class="text-secondary" />
        <AddPhotosIcon class="text-24" />
        Add image, video and audio
      </button>
    </div>
  )
}

const LabelledField = ({ label, hint, lines }: { label: string; hint: string; lines?: number }) => (
  <div>
    <h2 class="title-medium pb-8 font-bold">{label}</h2>
    <Field
      hint={hint}
      label={label}
      lines={lines}
      class="rounded-10 bg-primary/15 px-12 py-12 focus-within:bg-primary/25"
      inputClass="text-16 text-black placeholder:text-14 placeholder:font-medium placeholder:text-on-background"
    />
  </div>
)
