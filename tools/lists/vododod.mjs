// The quiz app's subjects, power-ups and rewards, drawn as toys with black outlines.
import * as drawn from './vododod/toys.mjs'

const own = (name, options) => ({ path: `assets/images/fullApps/vododod/${name}`, ...options })
const toy = (name) => ({ from: `sets/objects/toys/${name}.webp` })
/** The picture of a subject. The app crops it to a circle, so the toy is kept away from the corners. */
const subject = (name, from, fill, ...on) => own(name, { ...toy(from), on, fill, size: [300, 300] })
const small = (name, options) => own(name, { size: [160, 160], ...options })
const badge = (name, options) => own(name, { ...options, on: '#fff', fill: 0.6, size: [128, 128] })

export default {
  files: [
    subject('chemistry.jpg', 'chemistry', 0.8, '#FFE08A', '#FFC94D'),
    subject('maths.jpg', 'maths', 0.66, '#F4F1FF', '#D3C9FF'),
    subject('science.jpg', 'physics', 0.76, '#D5FBEF', '#9CEBD3'),
    own('smoke.jpg', { svg: drawn.player, size: [400, 400] }),
    own('tv.svg', { svg: drawn.television }),
    own('camera.svg', { svg: drawn.camera }),
    own('phone.svg', { svg: drawn.phone }),
    badge('google.jpg', { art: 'logos/google.svg' }),
    badge('fb.jpg', { from: 'brands/facebook.svg', color: '#0866FF' }),
    small('badge.png', toy('badge')),
    small('start.png', { svg: drawn.start }),
    small('audiencepool.png', { svg: drawn.audience }),
    small('fiftyfifty.png', toy('power_fifty')),
    small('resettime.png', toy('power_time')),
    small('skip.png', toy('power_skip')),
    small('score.png', toy('trophy')),
    small('check.png', { svg: drawn.tick }),
    small('close.png', { svg: drawn.cross }),
  ],
}
