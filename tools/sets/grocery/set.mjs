// The fruit and vegetables have transparent backgrounds, so that they can be placed on any colour.
const products = `apple aubergine avocado banana bitter-gourd broccoli capsicum carrot cauliflower chili garlic grapes green-apple
  green-capsicum green-grapes guava kiwi lemon lime mango melon onion orange papaya peach pear pineapple pomegranate potato
  strawberry tomato watermelon yellow-capsicum`
const banners = {
  basket: ['#ffe9d6', '#ffd3b0'],
  crate: ['#e3f3da', '#c3e4b4'],
  bag: ['#fff3cf', '#ffe29a'],
  summer: ['#d9f1f4', '#b2e0e8'],
}

const free = { size: [640, 640] }
const each = (names, entry) => Object.fromEntries(names.split(/\s+/).map(entry))

export default {
  all: { contrast: 0.3, saturation: 1.1, shadow: true, grain: 0 },
  pictures: {
    ...each(products, (name) => [`cutouts/${name}`, { scene: ['products', name], weigh: true, ...free }]),
    ...each('tagliatelle tacos ramen tomato-salad', (name) => [
      `cutouts/${name}`,
      { scene: ['plated', name], middle: true, ...free },
    ]),
    ...Object.fromEntries(
      Object.entries(banners).flatMap(([name, on]) => [
        [`banners/${name}`, { scene: ['banners', name], on, halo: [0.68, 0.45, 0.55] }],
        [
          `cutouts/banner-${name}`,
          { scene: ['banners', name], crop: [0.385, 0, 0.615, 1], size: [590, 480] },
        ],
      ]),
    ),
  },
}
