import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { PageBar } from '../shared/PageBar'
import { ContactUsActivity } from './ContactUsActivity'
import { MoreListTileUI } from './MoreListTileUI'

export function HelpActivity() {
  const navigation = useNavigation()
  return (
    <Screen appBar={<PageBar title="Help" />}>
      <MoreListTileUI title="FAQ" onTap={() => navigation.push(() => <FaqActivity />)} />
      <MoreListTileUI title="Contact Us" onTap={() => navigation.push(() => <ContactUsActivity />)} />
    </Screen>
  )
}

const questions = [
  'Biggest differences vs the BOOK?',
  'Was It an extraterrestrial?',
  'What is the name of the dance that Grimble does?',
  "Was anybody of the cast and crew other than Marisol also involved in the series 'Camp Nightjar'", // sic
  'Is this a re-imagining of the TV miniseries?',
  'Who wrote the script?',
  'When does the story take place?',
  'Who did the special make-up effects for Grimble in the new film?',
  "Why do the kids keep wandering off on their own when they know they're in a dangerous situation?",
]

/** Lists only the questions, as the demo has no answers. */
function FaqActivity() {
  return (
    <Screen appBar={<PageBar title="FAQ" />}>
      <p class="scroll-y size-full px-column-20 py-12 text-16/24 whitespace-pre-line">
        {questions.join('\n\n')}
      </p>
    </Screen>
  )
}

export function LegalActivity() {
  return (
    <Screen appBar={<PageBar title="Legal" />}>
      <MoreListTileUI title="Privacy Policy" />
      <MoreListTileUI title="Terms & Conditions" />
    </Screen>
  )
}
