// Twelve avatars for users to choose from. They all look happy, and each is different.

/** An avatar: the hair and its colour, the colours of skin, shirt and background, and `more` options. */
const person = (hair, hairColor, baseColor, shirtColor, backgroundColor, more = {}) => ({
  style: 'micah',
  radius: 50,
  seed: 'vaultiq',
  hair: [hair],
  hairColor: [hairColor],
  baseColor: [baseColor],
  shirtColor: [shirtColor],
  backgroundColor: [backgroundColor],
  eyebrows: ['up'],
  eyebrowsColor: ['000000'],
  eyes: ['eyes'],
  mouth: ['smile'],
  nose: ['rounded'],
  shirt: ['crew'],
  glassesProbability: 0,
  facialHairProbability: 0,
  earringsProbability: 0,
  ...more,
})
const glasses = { glassesProbability: 100, glasses: ['round'], glassesColor: ['422343'] }
const beard = { facialHairProbability: 100, facialHair: ['beard'], facialHairColor: ['2b1a12'] }
const earrings = { earringsProbability: 100, earrings: ['hoop'], earringColor: ['ffc861'] }

export const people = [
  person('full', '3b1d3c', 'f9c9b6', '9a63a0', 'e9d7ea', earrings),
  person('dannyPhantom', '2b1a12', 'ac6651', '2e81ff', 'd4e4ff', { shirt: ['collared'] }),
  person('pixie', 'd9653b', 'f9c9b6', '1eb648', 'd8f3df', { ...glasses, mouth: ['laughing'] }),
  person('fonze', '2b1a12', '77311d', 'ffa22e', 'ffe6c4', { mouth: ['laughing'] }),
  person('turban', 'ff4b95', 'ac6651', '422343', 'ffdcea', earrings),
  person('dannyPhantom', '5b3a26', 'f9c9b6', 'f95551', 'ffdfdd', { mouth: ['smirk'] }),
  person('full', '2b1a12', '77311d', 'ffc861', 'fff0cf', { mouth: ['laughing'] }),
  person('mrClean', '2b1a12', 'ac6651', '683f6a', 'e4dcec', { ...beard, ...glasses }),
  person('pixie', '2b1a12', 'ac6651', '2ec4b6', 'd3f3ef', earrings),
  person('fonze', 'e0a84e', 'f9c9b6', '2e3a59', 'dbe2f3', { ...glasses, eyes: ['smiling'] }),
  person('full', 'b5473a', 'f9c9b6', '2e81ff', 'd9e9ff', { eyes: ['smiling'] }),
  person('fonze', '2b1a12', 'ac6651', '9a63a0', 'ecd9ee', { shirt: ['collared'] }),
]
