import { user } from '../shared/user'

const summary =
  'A resume summary is a 1-5 sentence introduction at the top of your resume that highlights your most relevant career experience, skills, and achievements. If you have many career highlights, the professional summary for your resume will be longer.'

export function Resume() {
  return (
    <article class="mx-column-20 mb-20 min-h-[35dvh] rounded-20 bg-on-primary pb-20">
      <div class="flex justify-between px-20 pt-10">
        <Tag>CV</Tag>
        <div class="text-center">
          <h3 class="text-12 font-bold">{user.fullName}</h3>
          <p class="text-10 text-secondary/60">UX Designer</p>
        </div>
        <Tag>PDF</Tag>
      </div>
      <p class="px-10 pt-10 text-12 text-secondary/60">
        {summary}
        {summary} {/* sic, twice */}
      </p>
    </article>
  )
}

const Tag = ({ children }: { children: string }) => (
  <span class="h-20 w-40 rounded-12 bg-(--verified) text-center text-14/20 text-black/54">{children}</span>
)
