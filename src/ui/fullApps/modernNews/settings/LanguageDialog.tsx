import { useNavigation } from '@/toolkit/pages/navigation'
import CheckIcon from '~icons/ic/baseline-check'
import { text } from '../language/texts'
import { type LanguageCode, languageCode, languages } from '../session'

/** A tap on a language changes the whole app at once. The button at the bottom only closes the dialog. */
export function LanguageDialog() {
  const navigation = useNavigation()
  return (
    <>
      <h2 class="title-medium px-20 pt-20 pb-12 sideways:py-8">{text('choose_lan_lbl')}</h2>
      <ul class="scroll-y min-h-0 border-t border-on-background/20">
        {(Object.entries(languages) as [LanguageCode, string][]).map(([code, name]) => (
          <li key={code} class="border-b border-on-background/20">
            <button
              type="button"
              aria-pressed={code === languageCode.value}
              class="ink title-medium flex min-h-50 w-full sideways:min-h-44 items-center gap-12 px-20"
              onClick={() => {
                languageCode.value = code
              }}
            >
              <LanguageMark isChosen={code === languageCode.value} />
              <span lang={code}>{name}</span>
            </button>
          </li>
        ))}
      </ul>
      <div class="flex shrink-0 justify-end p-8 sideways:py-2">
        <button
          type="button"
          class="ink title-small rounded-5 px-14 py-10 font-semibold"
          onClick={() => navigation.pop()}
        >
          {text('save_lbl')}
        </button>
      </div>
    </>
  )
}

const LanguageMark = ({ isChosen }: { isChosen: boolean }) => (
  <span
    class={`flex size-25 items-center justify-center rounded-full border border-primary text-17 text-white transition-colors ${isChosen ? 'bg-primary' : 'bg-white'}`}
  >
    {isChosen && <CheckIcon />}
  </span>
)
