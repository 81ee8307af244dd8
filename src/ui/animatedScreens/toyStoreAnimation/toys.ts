export interface ToyModel {
  /** Identifies the toy in the cart. */
  id: number
  title: string
  picture: string
  type: string
  /** The price as it is displayed. */
  price: string
}

const toy = (title: string, picture: string, price: string) => ({ title, picture, type: 'Dash', price })

const toys = [
  toy('Bird', 'bird', '$50'),
  toy('Rabbit', 'rabbit', '$10'),
  toy('Bear', 'bear', '$30'),
  toy('Angel', 'angel', '$50'),
  toy('Party', 'party', '$60'),
  toy('Unicorn', 'unicorn', '$20'),
  toy('Rings', 'rings', '70'), // sic
  toy('Jigsaw', 'jigsaw', '$80'),
  toy('Fox', 'fox', '$90'),
  toy('Monster', 'monster', '$100'),
  toy('Bird', 'chick', '$110'),
  toy('Dino', 'dino', '$20'),
  toy('Monster', 'monster-green', '$120'),
  toy('Robot', 'robot', '$130'),
  toy('Robot', 'robot-red', '$140'),
  toy('Astronaut', 'astronaut', '$150'),
  toy('Penguin', 'penguin', '$160'),
  toy('Cat', 'cat', '$170'),
  toy('Panda', 'panda', '$180'),
]

/** Returns the toys from number `first` to number `last`, counted from 1. */
const toyRange = (first: number, last: number) => toys.slice(first - 1, last)

const withIds = (firstId: number, list: typeof toys): readonly ToyModel[] =>
  list.map((toy, index) => ({ ...toy, id: firstId + index }))

export const categories = ['Animals', 'Dolls', 'Puzzle', 'Clay Toy', 'Robots'] as const

const toylist = withIds(1, toys)

/**
 * One list for each category. The same toy has a different id in each list, so the cart treats it as a different toy.
 * The only exception is the jigsaw, which has the same id in the first two lists.
 */
export const toylists = [
  toylist,
  [...withIds(20, toyRange(4, 7)), ...toylist.slice(7, 8), ...withIds(24, toyRange(9, 19))],
  withIds(35, toyRange(7, 19)),
  withIds(48, [...toyRange(12, 19), ...toyRange(7, 11)]),
  withIds(61, [...toyRange(14, 15), ...toyRange(12, 13), ...toyRange(16, 19), ...toyRange(7, 11)]),
] as const
