// The grocery app's drawings: its logo, and pictures for an empty cart and a placed order.
import { outlined } from '../../lib/text.mjs'

const font = 'poppins-latin-800-normal'
const basket = `<path fill="#FFC18F" d="M22 30c-2-10 1-17 8-21 7 4 10 11 8 21z"/><path fill="#B9F5A0" d="M36 30c0-10 5-17 16-19 2 9-2 16-9 19z"/>
  <path fill="#005B30" d="M30 12c-1-4-4-7-8-8 0 5 3 8 8 8zm0 0c0-4 2-8 6-9 1 5-2 8-6 9z"/>
  <path fill="#fff" d="M7 27h50a4 4 0 0 1 4 4.600l-3.300 21a9 9 0 0 1-8.900 7.400H15.200a9 9 0 0 1-8.900-7.400L3 31.600A4 4 0 0 1 7 27z"/>
  <path stroke="#00A355" stroke-linecap="round" stroke-width="4.500" d="m20 37 1.500 12M32 37v12M44 37l-1.500 12"/>`

/** The logo in white, for green backgrounds. */
export const splashLogo = () =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="220" height="150" viewBox="0 0 220 150"><g transform="translate(66 0) scale(1.375)">${basket}</g>
  <path fill="#fff" d="${outlined('Basketta', { font, size: 42, x: 110, y: 132, align: 'middle' })}"/></svg>`

const star = (x, y, size, color) =>
  `<path fill="${color}" transform="translate(${x} ${y}) scale(${size})" d="M0-10c1 7 3 9 10 10-7 1-9 3-10 10-1-7-3-9-10-10 7-1 9-3 10-10z"/>`

/** An empty basket with a face, which looks up at the dotted outlines of groceries. */
export const emptyCart = () =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="300" height="280" viewBox="0 0 300 280">
  <defs><linearGradient id="b" x2=".4" y2="1"><stop stop-color="#3FD68A"/><stop offset="1" stop-color="#00A355"/></linearGradient>
  <linearGradient id="g" x2="1" y2="1"><stop stop-color="#E6F9EE"/><stop offset="1" stop-color="#CDF1DC"/></linearGradient></defs>
  <path fill="url(#g)" d="M148 12c52-8 104 22 122 70 17 46 6 106-34 142-38 34-104 38-150 18C42 222 18 180 20 130 22 70 82 22 148 12z"/>
  <ellipse cx="150" cy="250" rx="92" ry="12" fill="#007A40" fill-opacity=".16"/>
  <path fill="none" stroke="#007A40" stroke-width="9" stroke-linecap="round" d="M92 142c4-42 28-64 58-64s54 22 58 64"/>
  <path fill="#00753C" d="M64 138h172l-8 22H72z"/>
  <path fill="url(#b)" d="M58 146h184a10 10 0 0 1 10 11.500l-12 74a20 20 0 0 1-20 16.500H80a20 20 0 0 1-20-16.500l-12-74A10 10 0 0 1 58 146z"/>
  <path fill="#fff" fill-opacity=".2" d="M58 146h184a10 10 0 0 1 10 11.500l-1 6H49l-1-6A10 10 0 0 1 58 146z"/>
  <g fill="#04401F"><ellipse cx="122" cy="194" rx="7" ry="9"/><ellipse cx="178" cy="194" rx="7" ry="9"/></g>
  <circle cx="124.500" cy="189.500" r="3" fill="#fff"/><circle cx="180.500" cy="189.500" r="3" fill="#fff"/>
  <path fill="none" stroke="#04401F" stroke-width="4.500" stroke-linecap="round" d="M140 217c5-6 15-6 20 0"/>
  <g fill="#8FEBB9" fill-opacity=".7"><ellipse cx="102" cy="211" rx="10" ry="6"/><ellipse cx="198" cy="211" rx="10" ry="6"/></g>
  <g fill="none" stroke="#FD741F" stroke-width="4" stroke-linecap="round" stroke-linejoin="round" stroke-dasharray="1 8">
  <path d="M84 54c8-6 20-6 26 2 8 11 1 32-10 34-5 1-6-2-10-2s-6 3-11 2c-11-2-17-24-8-35 4-5 9-5 13-1zm0 0c0-7 3-12 9-15"/>
  <path transform="rotate(14 210 66)" d="M204 34h12v12c7 4 10 9 10 16v30h-32V62c0-7 3-12 10-16zM194 68h32"/></g>
  ${star(150, 44, 1, '#FFC46B')}${star(262, 118, 0.8, '#FD741F')}${star(34, 116, 0.9, '#00B65F')}</svg>`

/** A full shopping bag with a tick on it. */
export const orderSuccess = () =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="260" height="240" viewBox="0 0 260 240">
  <defs><linearGradient id="p" x2=".3" y2="1"><stop stop-color="#F3CFA0"/><stop offset="1" stop-color="#D9A667"/></linearGradient>
  <linearGradient id="c" x2="1" y2="1"><stop stop-color="#3FD68A"/><stop offset="1" stop-color="#00A355"/></linearGradient>
  <linearGradient id="r" x2=".6" y2="1"><stop stop-color="#FF9C7A"/><stop offset="1" stop-color="#EE4A3E"/></linearGradient></defs>
  <circle cx="130" cy="116" r="104" fill="#DDF6E7"/><ellipse cx="130" cy="222" rx="84" ry="9" fill="#007A40" fill-opacity=".16"/>
  <path fill="#6CCB57" d="M96 96c-22-20-24-44-14-66 20 10 30 34 26 62zM112 92c-8-26 0-50 20-64 12 20 8 46-8 66z"/>
  <path fill="#4DB03C" d="M104 96c-4-22 0-40 4-54 8 16 10 36 6 54z"/>
  <circle cx="152" cy="82" r="27" fill="url(#r)"/><path fill="none" stroke="#7A3B18" stroke-width="4" stroke-linecap="round" d="M152 58c0-8 3-13 8-16"/><path fill="#3F9A34" d="M156 50c6-10 16-12 24-9-3 9-13 14-24 9z"/>
  <path fill="#FFD34D" d="M176 98c2-22 14-40 26-48 6 2 9 7 8 13-2 14-12 30-22 40z"/>
  <path fill="#C08D50" d="m70 92 10-6h100l10 6z"/><path fill="url(#p)" d="M70 92h120l9 116a10 10 0 0 1-10 11H71a10 10 0 0 1-10-11z"/>
  <path fill="#fff" fill-opacity=".22" d="m70 92-9 116c-.5 6 3 10 8 11l14-127z"/>
  <circle cx="130" cy="158" r="36" fill="#fff"/><circle cx="130" cy="158" r="29" fill="url(#c)"/>
  <path fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" stroke-linejoin="round" d="m117 159 9 9 17-19"/>
  ${star(38, 52, 1.1, '#FFC46B')}${star(226, 120, 1, '#FD741F')}${star(218, 34, 0.7, '#00B65F')}
  <g fill="#FD741F"><circle cx="30" cy="140" r="5"/></g><circle cx="236" cy="176" r="6" fill="#8FEBB9"/></svg>`
