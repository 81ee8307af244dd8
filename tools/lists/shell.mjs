// The pictures of the catalogue, which lists all demos, and the logos of the demo apps on its cards.
import fs from 'node:fs'

const app = fs.readFileSync(new URL('../art/shell/app.svg', import.meta.url), 'utf8')
/** The app's icon with a larger logo and rounded corners, for systems that don't crop icons themselves. */
const tile = app
  .replace('<rect ', '<rect rx="112" ')
  .replace('<g>', '<g transform="translate(-56 -56) scale(1.2)">')
const GREY = '#7D8698'

/** A tab's two icons in the bottom bar: one for when it is selected, which the app tints, and a grey one. */
const barIcon = (name, glyph) => [
  { path: `assets/images/${name}.svg`, from: `phosphor/fill/${glyph}-fill.svg`, color: '#746DBD' },
  { path: `assets/images/de_${name}.svg`, from: `phosphor/fill/${glyph}-fill.svg`, color: GREY },
]
const logo = (path, art) => ({
  path: `assets/images/fullApps/${path}`,
  art: `logos/${art}.svg`,
  ...(path.endsWith('.png') && { size: [240, 240] }),
})

export default {
  files: [
    { path: 'assets/images/quillon_logo.svg', art: 'shell/quillon.svg' },
    { path: 'assets/images/harbex_logo.svg', art: 'shell/harbex.svg' },
    { path: 'logo/favicon.png', svg: tile, size: [48, 48] },
    { path: 'logo/icon-192.png', svg: tile, size: [192, 192] },
    { path: 'logo/icon-512.png', svg: tile, size: [512, 512] },
    { path: 'logo/icon-maskable-512.png', svg: app, size: [512, 512] },
    { path: 'logo/apple-touch-icon.png', svg: app, size: [180, 180] },

    ...barIcon('home', 'house'),
    ...barIcon('animation', 'film-slate'),
    ...barIcon('snippets', 'puzzle-piece'),
    ...barIcon('games', 'game-controller'),

    logo('nft/logo_color.svg', 'nft'),
    logo('hotelBookingApp/fullAppLogo.svg', 'hotel'),
    logo('music/mainlogo.svg', 'music'),
    logo('fitness/splash.svg', 'fitness'),
    logo('modernNews/splash_Icon.png', 'modern-news'),
    logo('vododod/appicon.svg', 'quiz'),
    logo('vocantaApp/jobs_greenlogo.svg', 'jobs'),
    logo('doctorapp/logo/logo.svg', 'doctor'),
    logo('nestora/logo.svg', 'property'),
    logo('loomstead/app_logo.svg', 'furniture'),
    logo('cabrova/appicon.svg', 'taxi'),
    logo('meditationApp/meditationLogo.svg', 'meditation'),
    logo('lustrelle/svgimg/logo.svg', 'salon'),
    logo('roamara/appLogo.png', 'travel'),
    logo('amorly/datinglogo.svg', 'dating'),
    logo('reelwick/svg/logo.svg', 'movie'),
    logo('basketta/appLogo.svg', 'grocery'),
    logo('platewise/appLogo.svg', 'food'),
    logo('vaultiq/tessivo.svg', 'crypto'),
    logo('plumora/appLogo.svg', 'shop'),
    logo('lexora/appLogo.svg', 'learning'),
    logo('newsapp/appLogo.svg', 'news'),
  ],
}
