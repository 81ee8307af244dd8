import { portraitUrl } from './doctors'

export interface ReviewModel {
  name: string
  image: string
  text: string
  rating: string
  date: string
}

const review = (name: string, rating: string, text: string, date: string): ReviewModel => ({
  image: portraitUrl(name),
  name,
  rating,
  text,
  date,
})

/** The reviews shown for each number of stars. `All` is a separate list, not the others combined. */
export const reviews: Readonly<Record<'All' | '5' | '4' | '3' | '2' | '1', readonly ReviewModel[]>> = {
  All: [
    review('Morgan Ellis', '5', 'The Doctor is great!', 'December 20,2021'),
    review('Avery Stone', '4', 'Woohoooo!', 'December 18,2021'),
    review('Riley Novak', '5', 'Perfect!', 'December 15,2021'),
    review('Charlie Moreau', '5', 'omg! This ', 'November 20,2021'),
    review('Jules Tanaka', '4', 'Nice!', 'November 15,2021'),
  ],
  5: [
    review('Morgan Ellis', '5', 'Perfect', 'November 20,2021'),
    review('Avery Stone', '5', 'Great!', 'November 10,2021'),
    review('Riley Novak', '5', 'The Doctor is great!', 'November 1,2021'),
    review('Charlie Moreau', '5', 'omg! This ', 'October 25,2021'),
    review('Jules Tanaka', '5', 'Nice!', 'October 20,2021'),
    review('Skyler Bennet', '5', 'Woohoooo!', 'October 9,2021'),
  ],
  4: [
    review('Morgan Ellis', '4', 'Great', 'October 25,2021'),
    review('Avery Stone', '4', 'Perfect!', 'October 14,2021'),
    review('Riley Novak', '4', 'The Doctor is great!', 'October 11,2021'),
    review('Charlie Moreau', '4', 'omg! This ', 'September 26,2021'),
    review('Jules Tanaka', '4', 'Nice!', 'September 15,2021'),
    review('Skyler Bennet', '4', 'Woohoooo!', 'September 1,2021'),
  ],
  3: [
    review('Morgan Ellis', '3', 'Good', 'December 26,2021'),
    review('Avery Stone', '3', 'Nice!', 'August 11,2021'),
    review('Riley Novak', '3', 'The Doctor is great!', 'August 5,2021'),
    review('Charlie Moreau', '3', 'omg! This ', 'July 17,2021'),
    review('Jules Tanaka', '3', 'Nice!', 'July 16,2021'),
    review('Skyler Bennet', '3', 'Woohoooo!', 'July 10,2021'),
  ],
  2: [
    review('Morgan Ellis', '2', 'Delay', 'July 10,2021'),
    review('Avery Stone', '2', 'Poor!', 'July 1,2021'),
    review('Riley Novak', '2', 'Bad', 'June 26,2021'),
  ],
  1: [
    review('Morgan Ellis', '1', 'Timing not proper', 'May 26,2021'),
    review('Avery Stone', '1', 'Poor!', 'April 15,2021'),
    review('Riley Novak', '1', 'Very Bad', 'March 2,2021'),
  ],
}
