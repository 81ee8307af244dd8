// The companies' logos: white shapes made of circles and bars, each on a different colour. They stay complete if the
// app crops them to a circle.
const tile = (from, to, shapes) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><linearGradient id="g" x2=".6" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><path fill="url(#g)" d="M0 0h64v64H0z"/><g fill="#fff">${shapes}</g></svg>`
const turned = (shape, ...degrees) =>
  degrees.map((angle) => `<g transform="rotate(${angle} 32 32)">${shape}</g>`).join('')

export const marks = {
  google: tile('#5B8CFF', '#2F5BEA', turned('<path d="M15 32V15a17 17 0 0 1 17 17z"/>', 0, 90, 180, 270)),
  facebook: tile(
    '#9A7DFF',
    '#6A43E8',
    '<circle cx="25" cy="32" r="12"/><circle cx="39" cy="32" r="12" opacity=".6"/>',
  ),
  drible: tile(
    '#FF7FA8',
    '#E23E78',
    '<circle cx="32" cy="32" r="17"/><circle cx="38" cy="26" r="7.500" fill="#EE5A8C"/>',
  ),
  apple: tile(
    '#4A5068',
    '#23263A',
    turned('<path d="M32 13a24 24 0 0 1 0 38 24 24 0 0 1 0-38z" opacity=".75"/>', 45, -45),
  ),
  fiver: tile(
    '#35D3DC',
    '#0C9DB0',
    '<path d="M16 48V33a17 17 0 0 1 17-17h15v15a17 17 0 0 1-17 17z"/><circle cx="32" cy="32" r="6.500" fill="#1FB7C5"/>',
  ),
  mcd: tile(
    '#FFC64D',
    '#F0930F',
    '<path d="M15 29a17 13 0 0 1 34 0z"/><rect width="34" height="5" x="15" y="32" rx="2.500" opacity=".7"/><path d="M15 40h34a8 8 0 0 1-8 8H23a8 8 0 0 1-8-8z"/>',
  ),
  bmw: tile(
    '#46C0FF',
    '#0C84D6',
    '<path d="M15 46l9-28h9l-9 28z"/><path d="M31 46l9-28h9l-9 28z" opacity=".7"/>',
  ),
  booking: tile('#A4D64B', '#64A01B', '<path d="M17 48V31a15 15 0 0 1 30 0v17H37V33a5 5 0 0 0-10 0v15z"/>'),
  beats: tile(
    '#FF7070',
    '#D93440',
    '<rect width="6" height="14" x="14" y="25" rx="3"/><rect width="6" height="30" x="24" y="17" rx="3"/><rect width="6" height="20" x="34" y="22" rx="3"/><rect width="6" height="10" x="44" y="27" rx="3"/>',
  ),
  behance: tile(
    '#FF9D5C',
    '#EA5F17',
    '<path d="M12 32a24 24 0 0 1 40 0 24 24 0 0 1-40 0z"/><circle cx="32" cy="32" r="6.500" fill="#F47D38"/>',
  ),
  pcscience: tile(
    '#6C7BD8',
    '#35418F',
    '<path d="M32 17l20 10-20 10-20-10z"/><path d="M20 35l12 6 12-6v7c-3 4-7 6-12 6s-9-2-12-6z" opacity=".75"/>',
  ),
}
