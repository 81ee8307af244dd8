// The NFT marketplace: a gem on a dark background, the sculptures of the introduction, portraits of collectors, and
// small logos.
const own = (name, options) => ({ path: `assets/images/fullApps/nft/${name}`, ...options })
const art = (name, from, options) => own(name, { from: `sets/art/${from}.webp`, ...options })

/** A collector's portrait, cropped closely enough to be recognisable in a small circle. */
const collector = (name, from, shows) =>
  art(name, from, { shows, crop: [0.08, 0.03, 0.84, 0.84], size: [320, 320] })

const brand = (name, options) => own(name, { size: [96, 96], fill: 0.62, ...options })

/**
 * A sculpture without its upper beads, which the arched frame in the introduction would cut off. Each of the `beads`,
 * `[x, y, radius]` in px, is filled in smoothly from the background around it.
 */
const sculpture = (name, from, shows, beads) =>
  own(name, {
    shows,
    beads,
    make: async ({ picture, sharp }) => {
      const [width, height] = [768, 960]
      const { image } = await picture({ from: `sets/art/${from}.webp` }, [width, height])
      const pixels = Float32Array.from(await sharp(image).removeAlpha().raw().toBuffer())
      for (const [x, y, radius] of beads)
        for (let round = 0; round < 3000; round++)
          for (let row = -radius; row <= radius; row++) {
            const half = Math.floor(Math.sqrt(radius ** 2 - row ** 2))
            const start = ((y + row) * width + x - half) * 3
            for (let at = start; at <= start + half * 6 + 2; at++)
              pixels[at] =
                (pixels[at - 3] + pixels[at + 3] + pixels[at - width * 3] + pixels[at + width * 3]) / 4
          }
      return sharp(Uint8Array.from(pixels), { raw: { width, height, channels: 3 } })
        .jpeg({ quality: 78, mozjpeg: true })
        .toBuffer()
    },
  })

/** The whole gem in a wide picture. Its background is extended to both sides and blurred there. */
const wideGem = async ({ picture, sharp }) => {
  const [width, height, side] = [960, 740, 290]
  const { image } = await picture({ from: 'sets/art/gem.webp', crop: [0, 0.025, 1, 0.771] }, [width, height])
  const edges = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><linearGradient id="f"><stop stop-opacity="0"/><stop offset=".13"/><stop offset=".87"/><stop offset="1" stop-opacity="0"/></linearGradient><path fill="url(#f)" d="M0 0h${width}v${height}H0z"/></svg>`
  const gem = await sharp(image)
    .ensureAlpha()
    .composite([{ input: Buffer.from(edges), blend: 'dest-in' }])
    .png()
    .toBuffer()
  const extended = await sharp(image).extend({ left: side, right: side, extendWith: 'copy' }).png().toBuffer()
  const ground = await sharp(extended).blur(50).png().toBuffer()
  const whole = await sharp(ground)
    .composite([{ input: gem }])
    .png()
    .toBuffer()
  return sharp(whole).resize(900).jpeg({ quality: 84 }).toBuffer()
}

export default {
  files: [
    sculpture('image_a.jpg', 'onboarding-1', 'An iridescent knot', [
      [81, 135, 50],
      [640, 132, 62],
    ]),
    sculpture('image_b.jpg', 'onboarding-2', 'Three linked rings', [
      [158, 129, 54],
      [620, 134, 36],
    ]),
    sculpture('image_c.jpg', 'onboarding-3', 'A fluted ring', [[120, 137, 50]]),
    art('gem.jpg', 'gem', { shows: 'A brilliant that throws its colours on the floor', size: [960, 960] }),
    own('gem_wide.jpg', { shows: 'The same brilliant in a wide frame', make: wideGem }),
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
