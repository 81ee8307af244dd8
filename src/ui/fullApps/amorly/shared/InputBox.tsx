import { Field, type FieldProps } from '@/toolkit/controls/Field'

/** How a white box for texts looks. */
export const inputBox = {
  class:
    'h-61 rounded-10 border-2 border-transparent bg-white ps-10 transition-colors focus-within:border-primary/40',
  inputClass: 'h-full w-0 text-20 font-bold placeholder:text-on-background',
}

/** A white box to write in. What is written stays there: nothing checks, keeps or sends it. */
export function InputBox({ class: className = 'mx-20', ...field }: FieldProps) {
  return <Field inputClass={inputBox.inputClass} {...field} class={`${inputBox.class} ${className}`} />
}

export function FieldLabel({ children, class: className = '' }: { children: string; class?: string }) {
  return <p class={`px-20 text-20/28 font-bold text-primary ${className}`}>{children}</p>
}
