/** A grey box for a few words, which nobody reads. */
export const NoteField = ({ hint }: { hint: string }) => (
  <input
    type="text"
    placeholder={hint}
    aria-label={hint.trim()}
    class="mx-[10vw] mb-16 h-[max(90px,14dvh)] shrink-0 rounded-10 bg-[#ebebeb] px-12 pb-[calc(max(90px,14dvh)-48px)] text-14 text-on-primary caret-on-primary placeholder:text-[#707070]"
  />
)
