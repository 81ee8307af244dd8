import { useNavigation } from '@/toolkit/pages/navigation'
import { TermsConditionActivity, type TermsTitle } from './TermsConditionActivity'

/** A link that opens the page called `title`. */
export function TermsLink({ title, class: className = '' }: { title: TermsTitle; class?: string }) {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      class={`-my-8 py-8 text-primary-container ${className}`}
      onClick={() => navigation.push(() => <TermsConditionActivity title={title} />)}
    >
      {title}
    </button>
  )
}
