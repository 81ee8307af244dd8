import { text } from '../language/texts'
import { BackBox, NewsPage } from '../shared/NewsPage'

/** The pages that only contain a text, such as the privacy policy. Each value is the text key of the page's title. */
export type TextPage = 'contact_us' | 'about_us' | 'term_cond' | 'privacy_policy'

export function PrivacyPolicy({ title }: { title: TextPage }) {
  return (
    <NewsPage title={text(title)} leading={<BackBox />}>
      <div class="scroll-y size-full px-20 pt-15 pb-[calc(30px+var(--bottom-inset))]">
        <div class="mx-auto max-w-600 space-y-25">
          {text(`${title}_text`)
            .split('\n\n')
            .map((section) => {
              const [heading, ...body] = section.split('\n')
              return (
                <section key={heading}>
                  <h2 class="title-medium mb-6 font-semibold">{heading}</h2>
                  <p class="text-15/24 opacity-85">{body}</p>
                </section>
              )
            })}
        </div>
      </div>
    </NewsPage>
  )
}
