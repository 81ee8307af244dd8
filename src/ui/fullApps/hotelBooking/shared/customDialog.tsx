import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'
import { AppButton } from './AppButton'
import { ShieldAnimation } from './ShieldAnimation'

interface CustomDialogProps {
  title: string
  message: string
  buttonText: string
  /** Called when the button is tapped. Has to close the dialog, for example with `dialog.pop()`. */
  onPressed: (dialog: Navigation) => void
}

/** Shows a dialog that reports a success. */
export const showCustomDialog = (navigation: Navigation, props: CustomDialogProps) =>
  showDialog(navigation, () => <CustomDialog {...props} />, {
    dismissible: false,
    label: props.title,
    class: 'scroll-y w-[min(100vw-100px,400px)] rounded-30 bg-white p-20',
    moves: slideThrough(),
    duration: 300,
  })

/** Returns a value for `showDialog`'s option `moves`: the dialog slides in from the right and out to the left. */
function slideThrough() {
  let hasOpened = false
  return (progress: number) => {
    hasOpened ||= progress === 1
    const offset = hasOpened ? progress - 1 : 1 - progress
    return `opacity:${progress};transform:translateX(${offset * 100}%)`
  }
}

function CustomDialog({ title, message, buttonText, onPressed }: CustomDialogProps) {
  const navigation = useNavigation()
  return (
    <div class="flex flex-col items-center text-center">
      <ShieldAnimation class="size-[min(50vw,30dvh,260px)]" />
      <h2 class="mb-20 text-20/26 font-bold text-primary">{title}</h2>
      <p class="mb-20">{message}</p>
      <AppButton text={buttonText} onTap={() => onPressed(navigation)} />
    </div>
  )
}
