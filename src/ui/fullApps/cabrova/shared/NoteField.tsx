import { Field } from '@/toolkit/controls/Field'

/** A grey text field for a short note. Its text isn't used. */
export function NoteField({ hint }: { hint: string }) {
  return (
    <div class="mx-(--side) mb-16 shrink-0">
      <Field
        hint={hint}
        class="h-[max(90px,14dvh)] short:h-70 items-start rounded-10 bg-[#ebebeb] px-12"
        inputClass="h-48 text-14 text-on-primary caret-on-primary placeholder:text-[#888888]"
      />
    </div>
  )
}
