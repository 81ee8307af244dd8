// The NFT marketplace: one gem in the dark, the sculptures of its introduction, collectors, and small marks.
const own = (name, wish) => ({ path: `assets/images/fullApps/nft/${name}`, ...wish })
const art = (name, from, wish) => own(name, { from: `sets/art/${from}.webp`, ...wish })

/** Close enough for a small disc. */
const collector = (name, from, shows) =>
  art(name, from, { shows, crop: [0.08, 0.03, 0.84, 0.84], size: [320, 320] })

const brand = (name, wish) => own(name, { size: [96, 96], fill: 0.62, ...wish })

export default {
  files: [
    art('image_a.jpg', 'onboarding-1', { shows: 'An iridescent knot', size: [768, 960] }),
    art('image_b.jpg', 'onboarding-2', { shows: 'Three linked rings', size: [768, 960] }),
    art('image_c.jpg', 'onboarding-3', { shows: 'A fluted ring', size: [768, 960] }),
    art('gem.jpg', 'gem', { shows: 'A brilliant that throws its colours on the floor', size: [960, 960] }),
    art('gem_rose.jpg', 'gem-rose', { shows: 'Its rose sister', size: [640, 640] }),
    art('gem_lagoon.jpg', 'gem-lagoon', { shows: 'Its green sister', size: [640, 640] }),
    art('success.jpg', 'success', {
      shows: 'A seal with a tick',
      size: [480, 480],
      fill: 1,
      on: ['#fdfdfd', '#fdfdfd'],
    }),
    collector('nftgirl.jpg', 'portrait-cat', 'A cat with golden glasses'),
    collector('nftgirl1.jpg', 'portrait-pilot', 'A pilot'),
    collector('profile.jpg', 'portrait-robot', 'A robot with headphones'),
    own('eth.jpg', { from: 'coins/color/eth.svg', size: [80, 80] }),
    brand('google.png', { art: 'logos/google.svg' }),
    brand('fbcircle.png', { from: 'brands/facebook.svg', color: '#0866FF' }),
    brand('apple.png', { from: 'brands/apple.svg', color: '#000000' }),
  ],
}
