/** Makes a box look embossed, with light from the top left. */
export const boxShadow = 'shadow-[-5px_-5px_15px_#fff,5px_5px_10px_#0000001a]'
