import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'
import { AlertDialog } from './AlertDialog'

/** Asks the user to confirm an action. Both buttons only close the dialog: the action is never performed. */
export const showQuestionDialog = (navigation: Navigation, title: string, question: string) =>
  showDialog(navigation, () => <Question title={title} question={question} />, {
    label: title,
    class: 'rounded-8 bg-white elevation-24',
  })

function Question({ title, question }: { title: string; question: string }) {
  const navigation = useNavigation()
  const close = () => navigation.pop()
  return (
    <AlertDialog
      title={title}
      titleClass="font-bold text-primary"
      actions={[
        { label: 'Cancel', onTap: close },
        { label: title, onTap: close },
      ]}
    >
      <p>{question}</p>
    </AlertDialog>
  )
}
