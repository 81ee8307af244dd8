import type { News } from './News'

/** Returns an article, with defaults for the fields that most articles have in common. */
export const article = (
  parts: Partial<News> & Pick<News, 'id' | 'catId' | 'title' | 'image' | 'description'>,
): News => ({
  type: '',
  subcatId: '',
  date: '15-Dec-2021',
  contentType: 'standard post',
  imageData: [],
  totalLikes: '5',
  like: '5', // sic: nothing but '1' counts as liked
  bookmark: '0',
  tagIds: '',
  tagNames: '',
  question: '',
  options: [],
  ...parts,
})

export const recentNewsList: readonly News[] = [
  article({
    id: '11',
    catId: '5',
    subcatId: '3',
    image: 'entertainmentNews11.jpg',
    imageData: ['entertainment1Data1.jpg'],
    tagIds: '3',
    tagNames: 'Celebrity',
    bookmark: '1',
    title: 'Two film stars, one trolley: the airport picture everybody is talking about',
    description: `They arrived in the same car, shared one luggage trolley and waved at nobody. By the time their flight had boarded on Tuesday evening, the picture of the two actors walking towards gate 14 had been shared more than a million times.

The pair have made three films together and have been asked about the rest ever since. "We are very good colleagues," he said last spring. "He carries the heavy suitcases," she added, which did not help.

HIGHLIGHTS
The two left for a short winter break on Tuesday
Both have finished their films for this year
Shooting for their fourth film together starts in February

What the picture really shows is harder to say. Their production company points out that the whole crew was on the same flight, on its way to look for locations by the sea. A member of that crew confirmed this, and then spoiled it: "There were eleven of us. But I suppose only two of us look good from behind."`,
  }),
  article({
    id: '12',
    catId: '5',
    subcatId: '3',
    image: 'entertainmentNews12.jpg',
    tagIds: '3',
    tagNames: 'Celebrity',
    title: "'Last Light' teaser: one climber, a dead radio and the longest minute of the year",
    description: `A man stands on a ridge. The sun is either coming up or going down. His radio crackles, says half a name, and dies. That is all that the makers of "Last Light" show in the teaser that opened in cinemas this morning, and it is plenty.

The film tells of a rescue in the mountains that goes wrong on the first evening. It was shot in 61 days above 4,000 metres, with real snow and, according to the director, real swearing.

There is no music in the teaser at all. "We had a wonderful piece," says the composer. "Then we heard the wind that the sound crew had brought back, and I took the afternoon off."

"Last Light" opens on 28 January.`,
  }),
  article({
    id: '13',
    catId: '4',
    subcatId: '1',
    image: 'healthNews39.jpg',
    tagIds: '1',
    tagNames: 'Corona',
    title: 'COVID-19: Why the Omicron variant has scientists worried',
    description: `Viruses change all the time, and most changes lead nowhere. What made laboratories around the world sit up in November was the sheer number of them: the Omicron variant carries more than 30 mutations in the spike protein alone, the part of the virus that vaccines teach the body to recognise.

HIGHLIGHTS
Omicron was first reported by scientists in southern Africa in November
Its many mutations may help it to get past some of our antibodies
Early figures suggest that it spreads faster than Delta
Vaccines are still expected to protect well against severe illness

Three questions decide how bad the news is. Does it spread more easily? The steep curves of the first weeks say yes. Does it make people more ill? Here the early reports are cautiously hopeful, but hospitals fill with a delay of weeks, and the first patients were young. And does it escape the immune system? In part: antibodies recognise it less well, while other defences, the T cells, seem to be much harder to fool.

"We know more after three weeks than we knew about the first virus after three months," says an epidemiologist who advises several governments. "But we still don't know enough to relax."

Until then, the advice is almost boring. Get vaccinated, and boosted when it is your turn. Wear a mask indoors. Open the window. None of this is new, and all of it works against every variant so far.`,
  }),
  article({
    id: '14',
    catId: '3',
    subcatId: '6',
    image: 'sportsNews14.jpg',
    tagIds: '6',
    tagNames: 'FootBall',
    bookmark: '1',
    title: "Sunday's derby postponed after COVID-19 cases in the home squad",
    description: `The gates will stay shut on Sunday. After eight players and three members of staff tested positive, the league has called off the derby, 48 hours before kick-off and with every one of its 41,000 tickets sold.

The home side had asked for the match to be moved on Thursday, when it was down to twelve fit players, two of them goalkeepers. The training ground has been closed and will be cleaned over the weekend.

HIGHLIGHTS
Eleven positive tests at the club since Monday
Tickets stay valid for the new date
It is the fifth match called off this month

Supporters were told by text message. Some of them had already set off. "We'll have a nice walk by the stadium and go home again," said one father at the railway station, holding a very small scarf. "At least we can't lose."

A new date is expected next week. Wednesday 19 January is the favourite, as both teams are already out of the cup.`,
  }),
  article({
    id: '15',
    catId: '3',
    subcatId: '5',
    image: 'sportsNews15.jpg',
    tagIds: '6',
    tagNames: 'FootBall',
    bookmark: '1',
    title: '"I was lucky": star striker ends his career after a heart condition is found',
    description: `He had scored 21 goals by the end of October. On Wednesday he sat down in front of the microphones, put a sheet of paper on the table and did not look at it once. "I have played football since I could stand," he said. "Today I stop, and I am all right."

A routine examination had found an irregular heartbeat. Further tests followed, then six weeks of waiting, then a clear answer from the specialists: he can lead a normal life, only not one with ninety minutes of sprints in it.

The dressing room came to the press conference, all of it, including the physiotherapist's dog. There was a long applause, and then nobody quite knew how to leave.

Doctors hope that others will have themselves checked. Such conditions are rare, they say, but a simple recording of the heart's activity, which takes five minutes, finds many of them.

He has an offer from the club's youth academy. "I told them that I'd think about it," he said. "That was a lie. I start on Monday."`,
  }),
  article({
    id: '19',
    catId: '3',
    subcatId: '7',
    image: 'sportsNews19.jpg',
    imageData: ['sports6Data1.jpg', 'Sports6Data2.jpg', 'world1Data2.jpg'],
    tagIds: '4,2',
    tagNames: 'Cricket,India',
    title: "Live updates: the Test captain meets the press before the team's flight south",
    description: `13:40 That's it. The captain shakes a few hands, pockets the ball that somebody had put on the table for the photographers, and is asked to give it back.

13:34 Last question: will he bat first if he wins the toss? "You will be able to see that from where you are sitting."

13:21 On the one-day captaincy: he was told an hour and a half before the team was announced. He says it calmly, and twice.

13:12 Is he available for the one-day matches? "I was always available. You should ask the people who write otherwise where they have it from."

13:05 On the pitches: more bounce than at home, and more grass. "Leave the ball well, and you have done half the work. It sounds easy. It takes about ten years."

13:00 The room is full, the microphones are on. India have never won a Test series in South Africa. The first of three matches begins on 26 December.

HIGHLIGHTS
The team leaves on Thursday in a chartered plane
Three Tests and three one-day matches are planned
All players stay in one hotel, apart from other guests`,
  }),
  article({
    id: '20',
    catId: '1',
    subcatId: '4',
    image: 'topNewsNews20.jpg',
    bookmark: '1',
    title: 'NIA arrests one more Afghan national in 3,000-kg drug haul case',
    description: `The National Investigation Agency has made another arrest in one of the largest drug seizures that the country has seen. The man, an Afghan national, was taken into custody in Delhi on Tuesday, the agency said.

In September, officers had opened two containers at a port in Gujarat. The papers spoke of talc stones. Behind the first rows of sacks they found almost 3,000 kilograms of heroin.

HIGHLIGHTS
The containers had come from Afghanistan by way of Iran
Several houses and storerooms have been searched since
The investigation now follows the money

According to the investigators, the man is suspected of having looked after storerooms in the capital. A court will decide this week how long he can be held. His lawyer was not available for comment.`,
  }),
  article({
    id: '21',
    catId: '1',
    subcatId: '4',
    image: 'health2Data4.jpg',
    tagIds: '1',
    tagNames: 'Corona',
    bookmark: '1',
    title:
      'Man from Nigeria with COVID-19 admitted to King Institute, Omicron suspected, says TN Health Minister',
    description: `A traveller who arrived in Chennai from Nigeria has tested positive for COVID-19 and is being looked after in an isolation ward at the King Institute. A first test hints at the Omicron variant. Only the full sequence of the virus can confirm it, and that takes a few days.

The man is fully vaccinated and has hardly any symptoms, the state's Health Minister told reporters on Tuesday evening. Six members of his family have tested positive as well and are in the same hospital.

Everyone who sat near him on the plane has been called. "We have reached all of them," the minister said. "That was the work of one night and a great many telephones."

Travellers from countries at risk are tested at the airport and again after eight days. The minister asked everyone else to do the simple things: wear a mask, and take the second dose.`,
  }),
  article({
    id: '22',
    catId: '1',
    subcatId: '4',
    image: 'topNewsNews22.jpeg',
    title: 'Four new Omicron cases in Delhi, all of them stable, says Health Minister',
    description: `Delhi has found four more cases of the Omicron variant, which brings the total in the capital to six. One of the patients has already gone home.

"None of them is seriously ill, and none of them needs oxygen," the city's Health Minister said on Tuesday. All four had come from abroad and were tested on arrival. The variant has not been found among people who had not travelled.

HIGHLIGHTS
35 travellers with the virus are in hospital at the moment
Samples of all of them are being sequenced
40 beds are kept free for suspected cases

The city has enough beds and oxygen, the minister said, and then came to what he had really wanted to say: "Please don't wait for the variant to remind you of your second dose."`,
  }),
  article({
    id: '30',
    catId: '5',
    subcatId: '3',
    date: '01-Oct-2021',
    image: 'entertainmentNews30.png',
    tagIds: '3,2',
    tagNames: 'Celebrity,India',
    bookmark: '1',
    title: 'Twelve weeks without a clock: the reality show favourite on what she missed most',
    description: `There are 94 cameras in the house and not a single clock. Anyone who wants to know the time has to guess it by the shadow of the palm tree in the yard. "At some point I stopped," says the contestant whom most viewers would like to see win. "That was the best week."

She entered the show as the quiet one. She is now known for a sentence that is printed on T-shirts ("I am not angry, I am hungry") and for the evening on which she cooked for people who had voted against her.

What did she miss most? Not her phone, she says, and not the news. "My neighbour practises the flute. Badly. For two years I was annoyed by it. In the house I lay awake because it was so still."

The final is on Sunday. Voting closes at midnight, by everyone else's clock.`,
  }),
  article({
    id: '36',
    catId: '1',
    subcatId: '7', // sic: a sub-category of Sports, which lists this article, too
    date: '18-Jun-2021',
    image: 'healthNews36.jpg',
    imageData: ['health6Data1.jpg', 'health6Data2.jpg', 'health6Data3.jpg', 'health6Data4.jpg'],
    tagIds: '1,2',
    tagNames: 'Corona,India',
    bookmark: '1',
    title: 'A result in fifteen minutes: another COVID-19 home test kit is approved',
    description: `One swab, one small tube, one cassette: India's medical research council has approved another test that people can do at their own kitchen table. The result is there after fifteen minutes, and an app guides you through it.

HIGHLIGHTS
The kit is meant for people with symptoms and their close contacts
A positive result counts and needs no second test
A negative result with symptoms should be checked in a laboratory
It will be in pharmacies within the week

How does it work? The test looks for a protein of the virus. Turn the swab five times in each nostril, stir it in the tube, put two drops on the cassette and wait. One line means negative, two lines mean positive, and no line at all means that you may have forgotten the drops.

Home tests are less precise than those of a laboratory, above all in the first days. Their strength lies elsewhere: they are there when you need them. "The best test is the one that you really do," says a doctor who took part in the trials.

The app passes the result on to the health authorities, without your having to call anyone. Used kits go into the bag that comes with them, and the bag goes into the household rubbish.`,
  }),
  article({
    id: '39',
    catId: '4',
    subcatId: '1',
    date: '03-May-2021',
    image: 'healthNews39.jpg',
    imageData: ['health4Data1.jpg'],
    tagIds: '1,2',
    tagNames: 'Corona,India',
    title:
      "Media reports alleging Centre hasn't placed any fresh order for COVID-19 vaccines incorrect: Health Ministry",
    description: `Has the government stopped ordering vaccines? Several reports said so over the weekend. On Monday the Health Ministry called them incorrect and published its figures.

According to the ministry, an advance for 160 million doses was paid on 28 April. They are to be delivered in May, June and July. Of an earlier order for 100 million doses, about 87 million had arrived by Monday.

HIGHLIGHTS
States have received about 165 million doses free of charge so far
Nearly 8 million of them have not been used yet
Another 5.6 million are to follow within three days

Half of what the makers produce each month goes to the central government and from there to the states. The other half can be bought by the states and by hospitals directly. That second half is new since May, and it explains part of the confusion: some reports had counted only one of the two.`,
  }),
  article({
    id: '50',
    catId: '6',
    date: '09-Feb-2021',
    image: 'worldNews50.jpg',
    imageData: ['world6Data1.jpg'],
    bookmark: '1',
    title: 'New Zealand suspends ties with Myanmar after coup, puts travel ban on military leaders',
    description: `New Zealand is cutting its high-level political and military contacts with Myanmar. The government in Wellington announced the step on Tuesday, eight days after the army had taken power there. Leaders of the military will no longer be allowed to enter the country.

"Our strong message is that we will do what we can from here in New Zealand," the Prime Minister told reporters.

HIGHLIGHTS
It is one of the first countries to take such a step
Aid goes on, but no project may serve the military government
Wellington asks for a special session of the UN Human Rights Council

New Zealand's aid to Myanmar came to about 42 million dollars over the past three years. It will now go to the people directly, the Foreign Minister said, and not through any office that the army controls.

In Myanmar, tens of thousands took to the streets for the fourth day in a row, although gatherings of more than five people have been forbidden in the largest cities.`,
  }),
  article({
    id: '51',
    catId: '6',
    date: '01-Feb-2021',
    image: 'worldNews51.jpg',
    imageData: ['world7Data1.jpg'],
    bookmark: '1',
    title: 'Myanmar: elected leaders detained before dawn, military declares a state of emergency',
    description: `The telephones went first. Around three in the morning the lines in the capital fell silent, then the internet. When the sun came up on Monday, soldiers stood at the roads to the parliament, and the leaders of the governing party had been taken from their homes.

A few hours later the army's own television channel explained why. There had been fraud in the election of November, it said. The army would therefore run the country for a year. The election commission had found no such fraud.

HIGHLIGHTS
The new parliament was to have met for the first time on Monday
Banks closed, and flights were cancelled
Several governments call for the release of those detained

In Yangon, the largest city, people queued for rice and cash. It was quiet, residents said, in the way in which a house is quiet when everybody is awake. "We have had this before," said a woman who runs a tea shop. "I was a girl then. I had hoped that my daughter would only read about it."`,
  }),
]

/** The recent articles, oldest first. One of them isn't bookmarked here, although it is in `recentNewsList`. */
export const userNewsList: readonly News[] = recentNewsList
  .map((news) => (news.id === '51' ? { ...news, bookmark: '0' } : news))
  .reverse()

const bookmarked = ['11', '14', '15', '20', '21', '30', '39', '50']
export const bookmarkList: readonly News[] = recentNewsList.filter(({ id }) => bookmarked.includes(id))

export const questionList: readonly News[] = [
  article({
    id: '2',
    type: 'survey',
    catId: '',
    title: '',
    date: '',
    image: '',
    description: '',
    question: 'Which type of news you most like?', // sic
    options: [
      { id: '1', optionText: 'Top News' },
      { id: '2', optionText: 'Entertainment' },
      { id: '3', optionText: 'Health' },
      { id: '4', optionText: 'Sports' },
    ],
  }),
]
