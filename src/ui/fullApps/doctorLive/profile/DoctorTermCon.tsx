import { Screen } from '@/toolkit/controls/Screen'
import { AppBar } from '../shared/DoctorDesignConfig'

/** The terms or the privacy policy. Both pages have the same text. */
export function DoctorTermCon({ kind }: { kind: 'term' | 'privacy' }) {
  return (
    <Screen appBar={<AppBar title={kind === 'term' ? 'Terms and Condition' : 'Privacy Policy'} />}>
      <p class="scroll-y size-full px-[6vw] pt-12 pb-20 leading-22 text-on-background">
        Lorem Ipsum is simply dummy text of the printing and typesetting industry. Lorem Ipsum has been the
        industry's standard dummy text ever since the 1500s, when an unknown printer took a galley of type and
        scrambled it to make a type specimen book. It has survived not only five centuries, but also the leap
        into electronic typesetting, remaining essentially unchanged. It is a long established fact that a
        reader will be distracted by the readable content of a page when looking at its layout. The point of
        using Lorem Ipsum is that it has a more-or-less normal distribution of letters, as opposed to using
        'Content here, content here', making it look like readable English. Many desktop publishing packages
        and web page editors now use Lorem Ipsum as their default model text, and a search for 'lorem ipsum'
        will uncover many web sites still in their infancy. Various versions have evolved over the years,
        sometimes by accident, sometimes on purpose (injected humour and the like). Contrary to popular
        belief, Lorem Ipsum is not simply random text. It has roots in a piece of classical Latin literature,
        which makes it over 2000 years old. There are many variations of passages of Lorem Ipsum available,
        but the majority have suffered alteration in some form, by injected humour, or randomised words which
        don't look even slightly believable. If you are going to use a passage of Lorem Ipsum, you need to be
        sure there isn't anything embarrassing hidden in the middle of text. All the generators on the web
        tend to repeat chunks as necessary. They use a handful of model sentences, which look reasonable
        enough to be read here.
      </p>
    </Screen>
  )
}
