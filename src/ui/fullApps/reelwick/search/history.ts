import { signal } from '@preact/signals'
import { genres } from '../movies/genres'

/** What has been searched for, the latest first. */
export const history = signal<readonly string[]>(genres)

export const remember = (text: string) => {
  history.value = [text, ...history.value.filter((other) => other !== text)].slice(0, 10)
}
