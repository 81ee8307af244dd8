// The fitness app: people in the poses of its exercises, and illustrations for its sign-in pages.
import fs from 'node:fs'

const PURPLE = '#5832B2'
const own = (name, options) => ({ path: `assets/images/fullApps/fitness/${name}`, ...options })
const pose = (shot) => `sets/yoga/${shot}.webp`

/** Wide pictures: `wide` for the top of a workout's page, and `flat`, which is less tall, for cards. */
const wide = (name, shot, size = [1000, 584]) => own(name, { from: pose(`${shot}-wide`), size })
const flat = (name, shot) => wide(name, shot, [1000, 416])
/** An upright picture. The app shows it on tall cards, in squares, or across half the screen. */
const upright = (name, shot, options) => own(name, { from: pose(shot), size: [720, 900], ...options })

const mark = fs.readFileSync(new URL('../art/logos/fitness.svg', import.meta.url), 'utf8')
const whiteMark = mark
  .replace('width="120" height="120"', 'width="64" height="64"')
  .replace(/<linearGradient.*?<\/linearGradient>/s, '')
  .replaceAll(/fill="(url\(#a\)|#5832B2)"/g, 'fill="#fff"')
const tile = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><rect width="64" height="64" rx="18" fill="${PURPLE}"/>
<g transform="translate(12 12) scale(.625)">${whiteMark}</g></svg>`

/** A large emoji on a pale disc, with small emoji around it, on a white background like the page's. */
const emojiPicture = (main, ...around) => ({
  size: [700, 700],
  layers: [
    {
      svg: `<linearGradient id="g" x2="1" y2="1"><stop stop-color="#EFE9FB"/><stop offset="1" stop-color="#D6C8F5"/></linearGradient>
        <rect width="700" height="700" fill="#fff"/><circle cx="350" cy="350" r="270" fill="url(#g)"/>
        <circle cx="92" cy="236" r="16" fill="#FF8A5C"/><circle cx="612" cy="520" r="22" fill="#C9B2FF"/><circle cx="560" cy="96" r="11" fill="${PURPLE}"/>`,
    },
    { emoji: main, at: [180, 170, 340, 340] },
    ...around.map(([emoji, x, y]) => ({ emoji, at: [x, y, 150, 150] })),
  ],
})

const done = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 120">
<linearGradient id="g" x2="1" y2="1"><stop stop-color="#9C6BFF"/><stop offset="1" stop-color="${PURPLE}"/></linearGradient>
<circle cx="60" cy="60" r="54" fill="#EFE9FB"/><circle cx="60" cy="60" r="40" fill="url(#g)"/>
<path fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round" stroke-linejoin="round" d="m44 61 11 11 22-24"/>
<g fill="#FF8A5C"><circle cx="14" cy="26" r="5"/><circle cx="108" cy="88" r="4"/></g><g fill="#C9B2FF"><circle cx="102" cy="18" r="6"/><circle cx="12" cy="94" r="4"/></g></svg>`

/** Confetti for the end of a workout, spread evenly by a quasi-random (R2) sequence, but not over the woman's face. */
const confetti = Array.from({ length: 70 }, (_, n) => {
  const [x, y] = [Math.round(((n * 0.7549) % 1) * 824), Math.round(((n * 0.5698) % 1) * 640)]
  if (Math.hypot(x - 412, y - 260) < 110) return ''
  const color = ['#9C6BFF', '#FF8A5C', '#fff', '#FFD166', PURPLE][n % 5]
  return `<rect x="${x}" y="${y}" width="${9 + (n % 3) * 4}" height="${18 + (n % 4) * 3}" rx="3" fill="${color}" transform="rotate(${n * 47} ${x} ${y})"/>`
}).join('')

export default {
  files: [
    own('logo.png', { svg: whiteMark, size: [400, 400] }),
    own('smalllogo.png', { svg: tile, size: [120, 120] }),
    own('screen.jpg', { from: pose('tree-night'), size: [824, 1830] }),
    own('onboarding_1.jpg', { from: pose('curl'), size: [824, 1100] }),
    own('onboarding_2.jpg', { from: pose('lunge'), size: [824, 1100] }),
    own('onboarding_3.jpg', { from: pose('dancer'), size: [824, 1100] }),
    own('profile.jpeg', { from: 'sets/people/woman-puff.webp', size: [300, 300] }),
    own('profileimages.jpg', { from: 'sets/people/woman-puff.webp', size: [300, 300] }),
    own('fb.png', { from: 'brands/facebook.svg', color: '#0866FF', size: [96, 96] }),
    own('google.png', { art: 'logos/google.svg', size: [96, 96] }),
    own('apple.png', { from: 'brands/apple.svg', color: '#171717', size: [96, 96] }),
    own('forgetpassword.jpg', emojiPicture('🔑', ['✉️', 70, 430], ['💬', 500, 150])),
    own('password.jpg', emojiPicture('🔒', ['✨', 480, 120], ['🛡️', 90, 440])),
    own('done.png', { svg: done, size: [400, 400] }),
    own('win.jpg', {
      size: [824, 1000],
      layers: [
        { from: pose('raised-arms') },
        { svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 824 1000">${confetti}</svg>` },
        { emoji: '🏆', at: [560, 700, 200, 200] },
      ],
    }),

    upright('featured_1.jpg', 'side-angle'),
    upright('featured_2.jpg', 'warrior-2'),
    // The set has only an upright picture of this pose, so the wall beside the woman is extended to the left.
    own('featured_2_wide.jpg', {
      make: async ({ picture, sharp }) => {
        const { image } = await picture({ from: pose('warrior-2'), crop: [0, 0.1, 1, 0.8] }, [584, 584])
        return sharp(image).extend({ left: 416, extendWith: 'copy' }).jpeg({ quality: 80 }).toBuffer()
      },
    }),
    upright('featured_3.jpg', 'triangle'),
    upright('featured_4.jpg', 'mountain'),

    wide('beginner_1.jpg', 'down-dog'),
    wide('beginner_2.jpg', 'mountain'),
    wide('beginner_3.jpg', 'warrior-1'),
    wide('beginner_4.jpg', 'side-angle'),
    wide('beginner_5.jpg', 'triangle'),
    wide('beginner_6.jpg', 'standing-fold'),

    wide('Intermediate_1.jpg', 'down-dog-leo'),
    wide('Intermediate_2.jpg', 'chair-dog'),
    wide('Intermediate_3.jpg', 'chair'),
    wide('Intermediate_4.jpg', 'mountain-sam'),

    wide('Advanced_1.jpg', 'push-up'),
    wide('Advanced_2.jpg', 'savasana'),
    wide('Advanced_3.jpg', 'forward-fold'),
    wide('Advanced_4.jpg', 'bound-ankle'),
    wide('Advanced_5.jpg', 'bridge'),
    wide('Advanced_6.jpg', 'tree'),
    wide('Advanced_7.jpg', 'triangle-yuki'),
    wide('Advanced_8.jpg', 'child'),

    flat('finish_1.jpg', 'camel'),
    flat('finish_2.jpg', 'side-plank'),
    flat('finish_3.jpg', 'revolved-triangle'),
    flat('finish_4.jpg', 'boat'),

    upright('movement_1.jpg', 'warrior-1'),
    upright('movement_2.jpg', 'side-plank'),
    upright('movement_3.jpg', 'seated-twist'),
    upright('movement_4.jpg', 'crane'),
    upright('movement_5.jpg', 'split', { crop: [0.07, 0.19, 0.86, 0.81] }),
    upright('movement_6.jpg', 'scorpion'),

    own('video.mp4', { clip: { from: 'sets/yoga/flow.mp4', seconds: 22.72 }, size: [720, 800] }),
    {
      path: 'remote/fitness/premium.webp',
      shows: 'A dancer on a purple mat',
      size: [824, 1830],
      // The dancer is moved up, away from the text, and the floor is extended below.
      layers: [
        { from: pose('dancer-tall'), crop: [0, 0.59, 1, 0.01], at: [0, 680, 824, 1150] },
        {
          layers: [
            { from: pose('dancer-tall'), crop: [0, 0.1, 1, 0.5] },
            {
              svg: '<linearGradient id="f" x2="0" y2="1"><stop offset=".76"/><stop offset="1" stop-opacity="0"/></linearGradient><rect width="824" height="915" fill="url(#f)"/>',
              blend: 'dest-in',
            },
          ],
          at: [0, 0, 824, 915],
        },
      ],
    },
  ],
}
