/** The colours of slabs come in pairs: a light face, and a darker edge of the same hue. */
export const teal = { faceColor: '#b6dadf', edgeColor: '#0fa3b8' }
export const mint = { faceColor: '#9fd6b6', edgeColor: '#24ad5f' }
export const pink = { faceColor: '#efbdc1', edgeColor: '#db606a' }
export const lavender = { faceColor: '#c6bbfa', edgeColor: '#9e8bf7' }
/** The page's background colour, used as the face colour or the edge colour of some slabs. */
export const pageColor = 'var(--background)'
