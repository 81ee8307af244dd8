// The job search app: logos of companies in one style, and toy-like people on a green background.
import { outlined } from '../lib/text.mjs'
import { marks } from './vocantaApp/marks.mjs'

const own = (name, options) => ({ path: `assets/images/fullApps/vocantaApp/${name}`, ...options })
const mark = (file) => own(file, { svg: marks[file.split('.')[0]], size: [140, 140] })
const person = (name, shows, from, size) =>
  own(`${name}.jpg`, {
    shows,
    from: `sets/people/${from}.webp`,
    crop: [0.08, 0.08, 0.84, 0.84],
    size: [size, size],
  })

const green = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400"><linearGradient id="g" x2=".3" y2="1"><stop stop-color="#35D488"/><stop offset="1" stop-color="#0A7F45"/></linearGradient><path fill="url(#g)" d="M0 0h400v400H0z"/><circle cx="200" cy="215" r="150" fill="#fff" opacity=".13"/><circle cx="200" cy="215" r="105" fill="#fff" opacity=".13"/></svg>`
/** A person, with an emoji for the page's subject beside the face. The page shows the picture in a circle. */
const scene = (letter, shows, from, emoji, side) =>
  own(`onbo_${letter}.jpg`, {
    shows,
    size: [400, 400],
    layers: [
      { svg: green },
      { cutout: `sets/people/${from}.webp`, fill: 1, at: [side === 'right' ? 22 : 78, 92, 308, 308] },
      { emoji, fill: 0.86, shadow: true, at: [side === 'right' ? 232 : 22, 216, 146, 146] },
    ],
  })

/** The app's logo in white, for the splash screen. */
const logo = `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="120" viewBox="0 0 64 64"><path fill="none" stroke="#C9F2DB" stroke-width="6" d="M22 18v-5a5 5 0 0 1 5-5h10a5 5 0 0 1 5 5v5"/><rect width="56" height="42" x="4" y="16" fill="#fff" rx="10"/><path fill="#C9F2DB" d="M4 26a10 10 0 0 1 10-10h36a10 10 0 0 1 10 10v3c-7 5-17 8-28 8S11 34 4 29z"/><rect width="12" height="12" x="26" y="30" fill="#0D9D56" rx="4"/></svg>`
const pdf = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><path fill="#F3F5FA" d="M18 14a8 8 0 0 1 8-8h34l24 24v56a8 8 0 0 1-8 8H26a8 8 0 0 1-8-8z"/><path fill="#C5CBDC" d="M60 6l24 24H68a8 8 0 0 1-8-8z"/><rect width="68" height="32" x="8" y="46" fill="#E5424D" rx="7"/><path fill="#fff" d="${outlined('PDF', { size: 23, x: 42, y: 70, align: 'middle' })}"/></svg>`

export default {
  files: [
    ...['google.png', 'facebook.jpg', 'drible.jpg', 'apple.png', 'fiver.png', 'mcd.png', 'bmw.jpeg'].map(
      mark,
    ),
    ...['booking.png', 'beats.png', 'behance.png', 'pcscience.png'].map(mark),
    own('fbcircle.png', { svg: marks.facebook, size: [140, 140] }),

    own('jobsplash_logo.svg', { svg: logo }),
    scene('a', 'A man with a magnifying glass', 'man-afro-hoodie', '🔍', 'right'),
    scene('b', 'A woman with a list', 'woman-braids', '📋', 'left'),
    scene('c', 'A man with a rocket', 'man-bald-beard', '🚀', 'right'),
    scene('d', 'A woman with a cup', 'woman-bob-stripes', '🏆', 'left'),

    person('smoke', 'The user', 'woman-long-blazer', 300),
    person('girl', 'A woman with earrings', 'woman-low-bun-blazer', 160),
    person('boy1', 'A man with a red beard', 'man-ginger-beard', 160),
    person('girl2', 'A woman with glasses', 'woman-hijab-glasses', 160),
    person('boy2', 'A man with silver hair', 'man-silver-glasses', 160),
    own('pdf.png', { svg: pdf, size: [100, 100] }),
  ],
}
