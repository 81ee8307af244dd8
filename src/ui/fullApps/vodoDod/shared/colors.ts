/** Pairs of colours for a `CustomBox`: a light one for the front face, a darker one of the same hue for the edge. */
export const teal = { faceColor: '#b6dadf', edgeColor: '#0fa3b8' }
export const mint = { faceColor: '#9fd6b6', edgeColor: '#24ad5f' }
export const pink = { faceColor: '#efbdc1', edgeColor: '#db606a' }
export const lavender = { faceColor: '#c6bbfa', edgeColor: '#9e8bf7' }
/** The page's background colour, also used for the front face or the edge of some `CustomBox`es. */
export const pageColor = 'var(--background)'
