// Emoji that stand in texts, as pictures: not every browser has a coloured letter for them.
const emoji = (name, emoji) => ({ path: `assets/images/emoji/${name}.webp`, emoji, fill: 1, size: [96, 96] })

export default {
  files: [emoji('waving-hand', '👋'), emoji('thumbs-up', '👍')],
}
