import type { BreakingNewsModel, News } from '../news/News'

/**
 * The headline and text of an article. In a paragraph of several lines, the first line is a heading. If two or more
 * lines follow it, they are bullet points.
 */
export function Story({ item, size }: { item: News | BreakingNewsModel; size: number }) {
  return (
    <>
      <h1 class="mt-10 text-18/25 font-semibold">{item.title}</h1>
      <div class="mt-10 space-y-[1.2em] leading-[1.55]" style={{ fontSize: `${size}px` }}>
        {item.description.split('\n\n').map((paragraph) => (
          <Paragraph key={paragraph} lines={paragraph.split('\n')} />
        ))}
      </div>
    </>
  )
}

function Paragraph({ lines }: { lines: readonly string[] }) {
  const [first, ...rest] = lines
  if (!rest.length) return <p class="opacity-90">{first}</p>
  return (
    <section>
      <h2 class="font-semibold">{first}</h2>
      {rest.length === 1 ? (
        <p class="opacity-90">{rest}</p>
      ) : (
        <ul class="mt-[0.3em] list-disc space-y-[0.3em] ps-[1.2em] marker:text-primary">
          {rest.map((point) => (
            <li key={point} class="opacity-90">
              {point}
            </li>
          ))}
        </ul>
      )}
    </section>
  )
}
