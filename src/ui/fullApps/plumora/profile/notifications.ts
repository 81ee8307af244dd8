interface Notification {
  picture: string
  title: string
  date: string
  desc: string
}

const notification = (pictureName: string, title: string, desc: string): Notification => ({
  picture: pictureName,
  title,
  date: '1-2-2021',
  desc,
})

/** The misspellings are intentional. */
export const notifications: readonly Notification[] = [
  notification('man1', "Men's Shirt", "50% of on Men's Shirt"),
  notification('man2', '6+ lakh + style & 2500 + brands for you!', "Get ready for deals you'll go med over"),
  notification('man3', 'Bigest Steal on Ethnicwear!', 'Bag 60-80% off on Sirali, Anvika & Meharaa'),
  notification('man4', 'Score 50-90% off, plus extra 30% off!', 'The widest catalogue awaits! HURRY'),
  notification('man5', 'The comfiest tees you nedd to bag', 'All styles of FLAT 74% off. HURRY!'),
  notification('man6', "You just can't let this one get away!", 'Bag tops & tees of FLAT 70% off now'),
  notification('woman_f', 'Race towards perfection with Veltra', 'Min. 65% off on the best style!'),
  notification('woman_g', 'NEW ARRIVALS to go ga-ga over!', 'Starts at R.299 with EXTRA DISCOUNT! HURRY!'),
  notification('woman_h', "It just doesn't g get better than this!", "You buy 1, we'll give you 3 FREE!"),
]
