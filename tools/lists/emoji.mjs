// Pictures of the emoji in the apps' texts, since not every browser can show emoji in colour.
const emoji = (name, emoji) => ({ path: `assets/images/emoji/${name}.webp`, emoji, fill: 1, size: [96, 96] })

export default {
  files: [emoji('waving-hand', '👋'), emoji('thumbs-up', '👍')],
}
