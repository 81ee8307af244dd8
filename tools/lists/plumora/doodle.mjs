// The background of the splash screen: fashion items in thin lines, with the middle left free for the logo.
const [WIDTH, HEIGHT] = [824, 1830]
const things =
  `dress high-heel handbag t-shirt sunglasses coat-hanger sneaker scissors tag baseball-cap hoodie watch pants tote
  needle belt boot shirt-folded crown-simple sock eyeglasses shopping-bag yarn backpack heart umbrella-simple`.split(
    /\s+/,
  )
const small = ['sparkle', 'star-four', 'heart', 'circle']
const [ROW, STEP, SIZE] = [118, 166, 92]

const layers = []
let n = 0
for (let row = 0; row * ROW < HEIGHT + SIZE; row++)
  for (let column = 0; column < 6; column++) {
    const x = column * STEP + (row % 2 ? 0 : STEP / 2) - 20 + ((row * 7 + column * 13) % 5) * 4
    const y = row * ROW + ((row * 5 + column * 11) % 7) * 5 - 10
    const thing = things[(n * 7 + row) % things.length]
    n++
    const [fromMiddleX, fromMiddleY] = [Math.abs(x - WIDTH / 2), Math.abs(y - HEIGHT / 2)]
    if (fromMiddleX < 250 && fromMiddleY < 270) continue
    const icon = (name, size, dx, dy, turn) => ({
      from: `phosphor/light/${name}-light.svg`,
      color: '#fff',
      fill: 1,
      turn,
      at: [x + dx - size / 2, y + dy - size / 2, size, size],
    })
    layers.push(icon(thing, SIZE, 0, 0, ((n * 37) % 50) - 25))
    if (n % 2) layers.push(icon(small[n % small.length], 26, STEP / 2, 8, 0))
  }

export const doodle = { size: [WIDTH, HEIGHT], layers, opacity: 0.2 }
