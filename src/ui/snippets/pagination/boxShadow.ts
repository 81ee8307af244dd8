/** Light from the top left: the box seems pressed out of the page. */
export const boxShadow = 'shadow-[-5px_-5px_15px_#fff,5px_5px_10px_#0000001a]'
