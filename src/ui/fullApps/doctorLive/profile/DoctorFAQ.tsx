import { useSignal } from '@preact/signals'
import { Disclosure } from '@/toolkit/controls/Disclosure'
import { Screen } from '@/toolkit/controls/Screen'
import { Chips } from '../shared/Chips'
import { AppBar, Line } from '../shared/DoctorDesignConfig'

interface FAQModel {
  question: string
  answer: string
}

const placeholder =
  "Lorem Ipsum is simply dummy text of the printing and typesetting industry. Lorem Ipsum has been the industry's standard dummy text ever since the 1500s"

// The mistakes in these texts are intentional.
const questions: readonly FAQModel[] = [
  { question: 'What is Medrune?', answer: 'Medrune is greatest medical online consultation App' },
  { question: 'How to use Medrune?', answer: 'Login in Medrune then fix appointment to doctor also' },
  { question: 'Is Medrune is safe for me?', answer: 'yes' },
  { question: 'How to schedule consultation on Medrune ?', answer: placeholder },
  { question: 'How to logout from Medrune?', answer: placeholder },
  { question: 'Is there free tips to get in health in app?', answer: placeholder },
]

const categories = ['General', 'Login', 'Account', 'Doctor', 'Tips']

/** Shows the same questions in every category. Opening one gives all of them a blue border, until one is closed. */
export function DoctorFAQ() {
  const category = useSignal(0)
  const expanded = useSignal(false)
  return (
    <Screen
      appBar={
        <div class="bg-white">
          <AppBar title="FAQ" />
          <Chips chips={categories} chosen={category} label="Categories" chipClass="rounded-20 border-2" />
        </div>
      }
      class="bg-[#f7f9ff]"
    >
      <div class="scroll-y size-full py-10">
        {questions.map(({ question, answer }) => (
          <Disclosure
            key={question}
            head={question}
            onToggle={(open) => {
              expanded.value = open
            }}
            class={`mx-[6vw] my-20 overflow-hidden rounded-10 border bg-white shadow-[0_2px_14px_#3a50f014] transition-colors ${expanded.value ? 'border-primary' : 'border-white'}`}
            headClass="min-h-56 px-16 py-10 text-16 font-medium text-balance text-on-background"
            arrowClass="text-primary"
          >
            <Line class="mx-16" />
            <p class="p-16 leading-20 font-semibold text-secondary">{answer}</p>
          </Disclosure>
        ))}
      </div>
    </Screen>
  )
}
