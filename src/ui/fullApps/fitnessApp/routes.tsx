import type { ComponentChild } from 'preact'
import type { Route } from '@/toolkit/pages/stack'
import { FitnessSplashScreen } from './entry/FitnessSplashScreen'
import { IntroSlider } from './entry/IntroSlider'
import { WelcomeScreen } from './entry/WelcomeScreen'
import { FitnessHomepage } from './home/FitnessHomepage'
import { NotificationScreen } from './home/NotificationScreen'
import { BuyPrime } from './profile/BuyPrime'
import { EditProfile } from './profile/EditProfile'
import { AboutYourself } from './questions/AboutYourself'
import { AboutYourselfAge } from './questions/AboutYourselfAge'
import { AboutYourselfGoal } from './questions/AboutYourselfGoal'
import { AboutYourselfHeight } from './questions/AboutYourselfHeight'
import { AboutYourselfLevel } from './questions/AboutYourselfLevel'
import { AboutYourselfWeight } from './questions/AboutYourselfWeight'
import { ProfileScreen } from './questions/ProfileScreen'
import { GetReady } from './session/GetReady'
import { WinnerScreen } from './session/WinnerScreen'
import { YogaMainScreen } from './session/YogaMainScreen'
import { YogaNextScreen } from './session/YogaNextScreen'
import { ForgetPassword } from './signIn/ForgetPassword'
import { NewPasswordScreen } from './signIn/NewPasswordScreen'
import { OtpScreen } from './signIn/OtpScreen'
import { SignInMethodScreen } from './signIn/SignInMethodScreen'
import { SignInScreen } from './signIn/SignInScreen'
import { SignUpScreen } from './signIn/SignUpScreen'
import { BookmarkScreen } from './workouts/BookmarkScreen'
import { SearchScreen } from './workouts/SearchScreen'
import { WorkoutDetailsScreen } from './workouts/WorkoutDetailsScreen'
import { WorkoutLevel } from './workouts/WorkoutLevel'
import { WorkoutSeeAllActivity } from './workouts/WorkoutSeeAllActivity'
import type { Workout } from './workouts/workouts'

/** The arguments that some pages are opened with: a workout, or the index of an exercise in `workoutVideo`. */
interface Arguments {
  Model: Workout
  index: number
}

const pages: Readonly<Record<string, (args: Arguments) => ComponentChild>> = {
  splash: () => <FitnessSplashScreen />,
  introscreen: () => <IntroSlider />,
  welcomescreen: () => <WelcomeScreen />,
  yourself: () => <AboutYourself />,
  yourselfage: () => <AboutYourselfAge />,
  yourselfweight: () => <AboutYourselfWeight />,
  yourselfheight: () => <AboutYourselfHeight />,
  yourselfgoal: () => <AboutYourselfGoal />,
  yourselflevel: () => <AboutYourselfLevel />,
  signinmethod: () => <SignInMethodScreen />,
  profilescreen: () => <ProfileScreen />,
  signupscreen: () => <SignUpScreen />,
  signInscreen: () => <SignInScreen />,
  forgerpassword: () => <ForgetPassword />, // sic
  otpscreen: () => <OtpScreen />,
  passwordscreen: () => <NewPasswordScreen />,
  workoutlevelscreen: () => <WorkoutLevel />,
  fitnesshomepage: () => <FitnessHomepage />,
  workoutdetailscreen: ({ Model }) => <WorkoutDetailsScreen model={Model} />,
  workoutallactivity: ({ Model }) => <WorkoutSeeAllActivity model={Model} />,
  notification: () => <NotificationScreen />,
  bookmark: () => <BookmarkScreen />,
  serchscreen: () => <SearchScreen />, // sic
  GetReady: () => <GetReady />,
  mainyogascreen: ({ index }) => <YogaMainScreen index={index} />,
  winnerscreen: () => <WinnerScreen />,
  primescreen: () => <BuyPrime />,
  yoganextscreen: ({ index }) => <YogaNextScreen index={index} />,
  editprofile: () => <EditProfile />,
}

/** Returns the route for a page name, which is case-sensitive. An unknown name opens a plain blue page. */
export function generateRoute(name: string, args?: unknown): Route {
  const page = Object.hasOwn(pages, name) ? pages[name] : undefined
  return {
    name,
    args,
    page: () => page?.(args as Arguments) ?? <div class="size-full bg-[#2196f3]" />,
  }
}
