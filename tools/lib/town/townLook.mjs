// The layers of the town's map, from bottom to top.

/** A line width that grows with the zoom. `widths` are in px, at zoom 11, 13, 15 and 18. */
const grows = (...widths) => [
  'interpolate',
  ['exponential', 1.5],
  ['zoom'],
  ...widths.flatMap((width, n) => [[11, 13, 15, 18][n], width]),
]
const fill = (id, source, color, more = {}) => ({
  id,
  source,
  type: 'fill',
  paint: { 'fill-color': color },
  ...more,
})
const line = (id, source, color, width, more = {}) => ({
  id,
  source,
  type: 'line',
  layout: { 'line-cap': 'round', 'line-join': 'round' },
  paint: { 'line-color': color, 'line-width': width },
  ...more,
})
const ofSize = (size) => ({ filter: ['==', ['get', 'size'], size] })
const ofKind = (...kinds) => ['in', ['get', 'kind'], ['literal', kinds]]
const label = (id, source, filter, size, color, layout = {}, more = {}) => ({
  id,
  source,
  type: 'symbol',
  filter,
  layout: {
    'text-field': ['get', 'name'],
    'text-font': ['Roboto Kit Medium', 'Roboto Kit'],
    'text-size': size,
    'text-padding': 6,
    ...layout,
  },
  paint: { 'text-color': color, 'text-halo-color': '#fffdf6', 'text-halo-width': 1.4 },
  ...more,
})
const along = { 'symbol-placement': 'line', 'symbol-spacing': 420, 'text-letter-spacing': 0.02 }

export const layers = [
  { id: 'ground', type: 'background', paint: { 'background-color': '#f1efe6' } },
  fill('corn', 'field', '#efead5', { filter: ofKind('corn') }),
  fill('green', 'field', '#e3ecd2', { filter: ofKind('green') }),
  fill('woods', 'wood', '#cfe3bf'),
  line('lanes', 'lane', '#ffffff', grows(0.8, 2, 5, 20)),
  fill('town', 'field', '#eae6dc', { filter: ofKind('town') }),
  fill('campus', 'campus', '#f3e3d3'),
  fill('parks', 'park', '#c8e6b8'),
  fill('water', 'water', '#a5d6ee'),
  line('streets', 'street', '#ffffff', grows(0.5, 1.6, 5, 26)),
  line('railway', 'track', '#b9b5ad', grows(0.8, 1.6, 3, 7)),
  line('sleepers', 'track', '#f7f5ef', grows(0.4, 0.9, 1.8, 5), {
    layout: {},
    paint: { 'line-color': '#f7f5ef', 'line-width': grows(0.4, 0.9, 1.8, 5), 'line-dasharray': [4, 4] },
  }),
  line('middle roads, edge', 'road', '#d9d4c6', grows(1.6, 4, 9, 40), ofSize('middle')),
  line('main roads, edge', 'road', '#e2c564', grows(2.4, 5.6, 12, 48), ofSize('main')),
  line('highways, edge', 'road', '#d9a514', grows(3.2, 7, 15, 56), ofSize('highway')),
  line('middle roads', 'road', '#ffffff', grows(0.9, 2.8, 7, 36), ofSize('middle')),
  line('main roads', 'road', '#fff0b3', grows(1.5, 4.2, 10, 44), ofSize('main')),
  line('highways', 'road', '#ffd95a', grows(2, 5.2, 12.5, 52), ofSize('highway')),
  {
    id: 'buildings',
    source: 'building',
    type: 'fill-extrusion',
    minzoom: 14,
    paint: {
      'fill-extrusion-color': '#f4f0e6',
      'fill-extrusion-height': ['interpolate', ['linear'], ['zoom'], 14, 0, 15, ['get', 'height']],
      'fill-extrusion-opacity': 0.85,
    },
  },
  label('street names', 'street', ['has', 'name'], 10.5, '#8b877c', along, { minzoom: 14 }),
  label(
    'road names',
    'road',
    ['has', 'name'],
    ['interpolate', ['linear'], ['zoom'], 12, 10, 16, 13],
    '#6f6a5c',
    along,
    {
      minzoom: 12,
    },
  ),
  label('park names', 'place', ofKind('park'), 11, '#4b8a3c', { 'text-max-width': 6 }),
  label('campus names', 'place', ofKind('campus'), 11, '#a0643a', { 'text-max-width': 6 }, { minzoom: 12.5 }),
  label(
    'district names',
    'place',
    ofKind('district'),
    ['interpolate', ['linear'], ['zoom'], 11, 11, 14, 16],
    '#45423a',
    {
      'text-max-width': 6,
    },
  ),
]
