import { article } from '../news/articles'
import { type NotificationModel, petrol, vaccinated, wedding } from './notifications'

/** Returns the article that a notification is about. */
export const articleAbout = ({ newsId, message, date, image }: NotificationModel) =>
  article({
    id: newsId,
    catId: '',
    title: message,
    date: date.slice(0, '01-May-2021'.length),
    image,
    description: stories[message] ?? '',
  })

const stories: Record<string, string> = {
  [wedding]: `The lake is closed to boats until Monday. So is the road to it, and the bakery in the village has stopped taking orders: it has one cake to make, and that one has seven floors.

Two of the country's best-loved film stars are to marry on Saturday evening in the old palace on the shore. They met nine years ago on a set, where he was to drop her into a river. He dropped her eleven times, until the light was right.

HIGHLIGHTS
About 120 guests are expected, and no telephones
The couple have asked for books in place of presents
A party for the film crews follows in the city

The two have said nothing themselves. Their families have sent sweets to the reporters at the gate, with a card: "Please go home. It will rain."`,
  [vaccinated]: `More than one crore people in India, ten million, have had a vaccination against Covid-19. The Health Ministry gave the figure in its evening report.

HIGHLIGHTS
The campaign began with those who work in hospitals
Older people and those with other illnesses came next
Everyone gets a second dose four weeks after the first

01:40 PM
Queues at the large centres are shorter than in the morning. Whoever has an appointment for today should still come at the time given.

12:15 PM
A sore arm and a day of tiredness are common and pass by themselves, doctors say. Drink something, sit down for half an hour, and leave the wardrobe where it is until tomorrow.`,
  [petrol]: `Whoever filled up yesterday paid too much. Since six this morning petrol and diesel have cost a little less all over the country, for the first time in more than a year.

The reason lies far away. Crude oil has become cheaper for the third week in a row, as several countries drive and fly less than they had planned. The refineries pass part of that on.

HIGHLIGHTS
Prices are set anew each morning at six
Taxes make up more than half of what one pays at the pump
They have not changed

Will it last? The dealers shrug. "I have been changing these numbers for twenty years," says the owner of a filling station on the ring road. "This morning I had to look for the ladder that goes down."`,
}
