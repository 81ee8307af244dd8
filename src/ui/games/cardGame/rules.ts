import { type Hand, strength } from './cards'

/** The weakest first. */
const ranks = ['highCard', 'double', 'color', 'sequence', 'realSequence', 'triple'] as const
type CardsRank = (typeof ranks)[number]

export function getCardsRank(hand: Hand): CardsRank {
  if (isTriple(hand)) return 'triple'
  if (isSequence(hand)) return isColor(hand) ? 'realSequence' : 'sequence'
  if (isColor(hand)) return 'color'
  return isPair(hand) ? 'double' : 'highCard'
}

const isTriple = ([first, ...others]: Hand) => others.every((card) => card.value === first.value)
const isColor = ([first, ...others]: Hand) => others.every((card) => card.suit === first.suit)
const isPair = ([low, middle, high]: Hand) => middle.value === low.value || middle.value === high.value

/** Each value follows the one before; the ace also goes with two and three. */
function isSequence(hand: Hand) {
  if (hand.map((card) => card.value).join() === 'two,three,ace') return true
  const first = strength(hand[0])
  return hand.every((card, place) => strength(card) === first + place)
}

export function determineWinner(computer: Hand, you: Hand): 'You' | 'Computer' | 'BothWinner' {
  const rank = getCardsRank(you)
  const lead = ranks.indexOf(rank) - ranks.indexOf(getCardsRank(computer))
  if (lead) return lead > 0 ? 'You' : 'Computer'
  // The middle card always belongs to the pair, and the third one never counts.
  for (const place of rank === 'double' ? ([1] as const) : ([2, 1, 0] as const)) {
    const stronger = strength(you[place]) - strength(computer[place])
    if (stronger) return stronger > 0 ? 'You' : 'Computer'
  }
  return 'BothWinner'
}
