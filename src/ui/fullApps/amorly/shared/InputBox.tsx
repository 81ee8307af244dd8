import { Field, type FieldProps } from '@/toolkit/controls/Field'

/** The classes of an `InputBox`, also used for password fields. */
export const inputBox = {
  class:
    'h-61 rounded-10 border-2 border-transparent bg-white ps-10 transition-colors focus-within:border-primary/40',
  inputClass: 'h-full w-0 text-20 font-bold placeholder:text-on-background',
}

/** A text field in a white box. Its text is neither checked, saved nor sent. */
export function InputBox({ class: className = 'mx-20', ...field }: FieldProps) {
  return <Field inputClass={inputBox.inputClass} {...field} class={`${inputBox.class} ${className}`} />
}

export function FieldLabel({ children, class: className = '' }: { children: string; class?: string }) {
  return <p class={`px-20 text-20/28 font-bold text-primary ${className}`}>{children}</p>
}
