import { PlumPage, PlumSheet } from '../shared/PlumPage'

export type TermsTitle = 'Terms And Condition' | 'Privacy Policy'

export function TermsConditionActivity({ title }: { title: TermsTitle }) {
  return (
    <PlumPage title={title}>
      <PlumSheet class="bg-[#f1f1f1] p-30 text-center">{title} test data</PlumSheet>
    </PlumPage>
  )
}
