// The logos of the payment methods: each is the name in plain letters on a coloured card.
import { outlined } from '../../lib/text.mjs'

const card = (ground, ...words) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="56" height="28" viewBox="0 0 56 28"><rect width="56" height="28" rx="6" fill="${ground}"/>${words.join('')}</svg>`
const word = (text, color, x, align = 'middle', size = 11.5) =>
  `<path fill="${color}" d="${outlined(text, { size, x, y: 18, align })}"/>`

export const marks = {
  quillpay: () => card('#EDE9FE', word('quillpay', '#5B3FD6', 28, 'middle', 10.5)),
  mid: () => card('#E3F1FB', word('midtrans', '#10507F', 28, 'middle', 10)),
  paypal: () => card('#E8EEF9', word('Pay', '#0B2F7E', 28.5, 'end'), word('Pal', '#1E8FD5', 28.5, 'start')),
  stripe: () => card('#635BFF', word('stripe', '#fff', 28, 'middle', 12.5)),
  paytm: () => card('#E6F7FD', word('Pay', '#12326F', 30.5, 'end'), word('tm', '#12AEE4', 30.5, 'start')),
}
