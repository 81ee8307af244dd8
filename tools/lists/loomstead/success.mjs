// The picture for a paid order: a sofa in an open parcel, with a tick and confetti.
import fs from 'node:fs'

const sofa = fs
  .readFileSync(new URL('../../art/logos/furniture.svg', import.meta.url), 'utf8')
  .replace('width="120" height="120"', 'x="92" y="66" width="136" height="136"')
const CONFETTI = ['#DA902A', '#3E786F', '#CF3636', '#8FD3C4', '#575171', '#F4C069']
const confetti = Array.from({ length: 22 }, (_, n) => {
  const angle = (n / 22) * 2 * Math.PI + (n % 3) * 0.1
  const distance = 118 + ((n * 37) % 30)
  const [x, y] = [160 + Math.cos(angle) * distance, 146 + Math.sin(angle) * distance]
  const color = CONFETTI[n % CONFETTI.length]
  return n % 3
    ? `<rect x="${(x - 5).toFixed(1)}" y="${(y - 2.5).toFixed(1)}" width="10" height="5" rx="2.5" fill="${color}" transform="rotate(${(n * 47) % 180} ${x.toFixed(1)} ${y.toFixed(1)})"/>`
    : `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="3.5" fill="${color}"/>`
}).join('')

export const success = `<svg xmlns="http://www.w3.org/2000/svg" width="320" height="300" viewBox="0 0 320 300">
<circle cx="160" cy="146" r="104" fill="#E4EDE8"/><circle cx="160" cy="146" r="82" fill="#CFE0D9"/>${confetti}
${sofa}
<path d="M84 176h152l-10 76a12 12 0 0 1-12 10H106a12 12 0 0 1-12-10z" fill="#D9A566"/>
<path d="M84 176h152l-3 22H87z" fill="#C48F50"/><path d="M146 176h28v34l-14-9-14 9z" fill="#F1D3A5"/>
<path d="M84 176l-26 22 34 16 12-38zM236 176l26 22-34 16-12-38z" fill="#E8BC82"/>
<circle cx="222" cy="82" r="27" fill="#3E786F" stroke="#F6F1EB" stroke-width="6"/>
<path d="m210 83 9 9 16-18" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/></svg>`
