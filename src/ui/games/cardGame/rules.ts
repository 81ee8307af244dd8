import { type Hand, strength } from './cards'

/** From weakest to strongest. */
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

/** Whether each card is one value above the previous one. Two, three and ace count as a sequence, too. */
function isSequence(hand: Hand) {
  if (hand.map((card) => card.value).join() === 'two,three,ace') return true
  const first = strength(hand[0])
  return hand.every((card, index) => strength(card) === first + index)
}

export function determineWinner(computer: Hand, you: Hand): 'You' | 'Computer' | 'BothWinner' {
  const rank = getCardsRank(you)
  const rankDifference = ranks.indexOf(rank) - ranks.indexOf(getCardsRank(computer))
  if (rankDifference) return rankDifference > 0 ? 'You' : 'Computer'
  // Pairs are compared by the middle card, which always belongs to the pair. The card outside the pair never counts.
  for (const index of rank === 'double' ? ([1] as const) : ([2, 1, 0] as const)) {
    const difference = strength(you[index]) - strength(computer[index])
    if (difference) return difference > 0 ? 'You' : 'Computer'
  }
  return 'BothWinner'
}
