import type { BreakingNewsModel } from './News'

export const breakingNewsList: readonly BreakingNewsModel[] = [
  {
    id: '1',
    image: 'breakingNews1.jpg',
    title: '4 major financial works you must complete before end of December 2021',
    description: `December is for weddings, for cake and for promising oneself a better next year. It is also the month in which a few deadlines run out quietly. If you have two free hours and a cup of tea, you can be done with all four of them this weekend.

1. File your income tax return
The new tax portal had a difficult start in the summer, so the date was moved from 31 July to 31 December. Most people who are paid a salary need one form, their employer's certificate and about forty minutes. Look at the annual statement on the portal first: it lists what your bank and your employer have already reported, and it is easier to copy a number than to explain a different one. Whoever files late pays a fee of up to 5,000 rupees, or 1,000 rupees with a small income.

2. Send in your life certificate
This one is for everybody who draws a government pension, or whose parents do. Once a year the office wants to know that you are still there. You can show yourself at the bank, ask the postman to take your fingerprint at the door, or do it on a phone with your Aadhaar number. Without the certificate the payments stop in January. They start again, with everything that was held back, as soon as it arrives.

3. Name somebody in your provident fund
If something happens to you, your family can claim the savings, the pension and the insurance online, but only if the fund knows who your family is. Log in, open "Manage", then "E-nomination", and add names, dates of birth and one photograph each. You can change them whenever your life changes.

4. Ask your bank about a cheaper home loan
Interest rates are as low as they have been in many years, and several banks take no processing fee until the end of the month. On a loan of 30 lakh rupees over 20 years, half a percentage point less saves about 900 rupees a month. That is more than two lakh rupees in all, for one telephone call. If your own bank says no, ask what moving the loan would cost, and do the sum again.

And then?
Put the papers into one folder and write "2021" on it. You will thank yourself in July. Then have some cake. You have earned it.`,
  },
  {
    id: '2',
    image: 'breakingNews2.jpg',
    title:
      'Delhi nursery admission 2022-23: Registration begins today, check important dates and other details',
    description: `This morning, parents all over Delhi opened the same seventeen browser tabs. Registration for nursery, kindergarten and the first class has begun at more than 1,800 private schools. It goes on for three weeks, and nobody gets a better place for being the first. So finish your breakfast.

The dates
Forms are available from 15 December 2021 and have to be handed in by 7 January 2022. The first list of names comes out on 4 February, together with the waiting list. From 5 to 12 February, schools answer the questions of parents about their points. A second list follows on 21 February, and if places are still free, there is one more on 15 March. The whole procedure ends on 31 March.

How old does my child have to be?
On 31 March 2022 your child should be at least three years old for nursery, four for kindergarten and five for the first class. The upper limits are four, five and six. The head of a school may allow up to thirty days more or less if you ask in writing.

How do the points work?
Every school draws up its own list and has to publish it before it takes the first form. Almost everywhere the way to school counts most. A brother or sister who is already there, or a parent who went there, helps as well. Some things may not count at all, among them the parents' profession, their income and how well a child of three gets through an interview. If two children have the same number of points, a draw decides, and parents may watch.

What does it cost?
The form costs 25 rupees. You do not have to buy the school's brochure, however friendly the lady at the counter is. A quarter of all places is kept for children from families with a low income and for children with special needs. These places are given away separately and are free.

What to have ready
A photograph of the child and one of the family, the birth certificate, proof of your address and the Aadhaar card of one parent. Take copies, and take a pen. Somebody always asks for a pen.

A word from a headmistress
"Apply to five or six schools near your home, not to twenty all over the city," she says. She has read these forms for 26 years. "Your child will spend more time on the bus than in my drawing lesson. And please don't practise answers. The children I remember are the ones who asked me something."`,
  },
  {
    id: '3',
    image: 'breakingNews3.jpg',
    title: 'Working hours may change in Mumbai due to global warming',
    description: `At half past one in the afternoon, the shadow of a crane is worth money. On a building site in the north of Mumbai, eleven men share it. They eat, they talk little, and they move with it, half a metre every ten minutes. "We don't look at the clock," says one of them. "We look at the crane."

By 2050 there may be many more people who follow the shade. A study on heat and work, which compares cities all over the world, expects Mumbai to lose a growing part of its working day. If the world gets two degrees warmer, it says, outdoor work will hardly be possible around noon for several months of the year.

It is not the heat alone
The thermometer by itself says little. In Mumbai it rarely climbs as high as in the north of the country. But the sea air is damp, sweat does not dry, and so the body cannot cool itself. Doctors therefore use a measure that counts moisture, wind and sun as well. Above a certain point they advise a break of fifteen minutes in every hour, then of thirty, then of forty-five. A working day that consists mostly of breaks is no working day.

Earlier, later, shorter
What can a city do? It can get up earlier. Some building companies already begin at six, stop at eleven and come back at four. Farmers have always done so. The researchers think that about a third of the lost hours could be saved in this way today. With every further degree, the share gets smaller, because then the mornings are too hot as well.

Others move the work, not the hours. A market in the east of the city has put up white cloth over its lanes, at a cost of less than one day's sales. Beneath it the air is four degrees cooler. Schools paint their roofs white. The port lets its crane drivers change places every two hours.

Who pays for the shade?
That is the question on which everything depends. Whoever works in an office turns the air conditioning up and notices the change on the electricity bill. Whoever sells fruit or carries bricks notices it on the same evening. Trade unions ask for paid breaks above a fixed temperature, as some countries in the Gulf have them. The city is working on a plan for hot days, which is to be ready before the summer.

On the building site it is a quarter past two. The shadow of the crane has reached the wall, and there it ends. The men get up.`,
  },
  {
    id: '4',
    image: 'breakingNews2.jpg',
    title: 'Opinion: What a head of government learns when nobody is allowed to say no',
    description: `There is a photograph that every head of government owns sooner or later. It shows a long table, a great many people in dark clothes, and all of them are nodding. It is usually taken in the third or fourth year. I would hang it over my desk as a warning.

Nobody begins like that. Those who reach the highest office have been contradicted all their lives: by rivals, by their own party, by the weather on election day. They are good at it. They know how to listen to a no and how to find the yes behind it. It is, if you think about it, most of the job.

Then they win, and the noes become rarer. It isn't malice. An adviser who disagrees has to be right, while one who agrees only has to be there. The meetings get shorter. Reports get a first page with the good news on it, and then there is no time for the second. One day somebody in the room knows that the plan will not work, looks at the clock, and thinks of the traffic.

The price is paid later, and by others. A law that nobody had taken apart at the table is taken apart in the street. A reform that was right in its aim fails because of a detail that any village official could have explained, had he been asked. And the head of government, who is not stupid and not wicked, stands before the cameras and is honestly surprised.

What helps? Three things, none of them expensive.

First, questions that have not been handed in beforehand. A press conference is a nuisance, and that is its purpose. Whoever has to explain a decision on a Thursday thinks about it once more on the Wednesday.

Second, somebody who is paid to disagree. Good armies have such people, and so do good newspapers. Ours is called the desk editor. She has struck out two paragraphs of this very text, and you don't miss them.

Third, a parliament that is allowed to take its time. Debates are slow, repetitive and often badly attended. They are also the only place where a government hears its own sentences from the mouths of people who don't like them.

Strength, we are often told, shows in quick decisions. I don't believe it. Anyone can decide quickly in a room full of nodding heads. It takes strength to leave one chair at the table for the person who will shake hers, and then not to look at the clock.

The author has written about politics for thirty years and is often contradicted, mostly by her daughters.`,
  },
]
