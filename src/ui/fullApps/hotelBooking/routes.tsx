import type { ComponentChild } from 'preact'
import type { Route } from '@/toolkit/pages/stack'
import { CancellationConfirmScreen } from './bookings/CancellationConfirmScreen'
import { ViewTicket } from './bookings/ViewTicket'
import { ForgotPassword } from './entry/ForgotPassword'
import { IntroSliderScreen } from './entry/IntroSliderScreen'
import { LoginWithPassword } from './entry/LoginWithPassword'
import { OtpScreen } from './entry/OtpScreen'
import { ResetPasswordScreen } from './entry/ResetPasswordScreen'
import { SignInScreen, SignUpScreen } from './entry/SignInScreen'
import { SignUpManuallyScreen } from './entry/SignUpManuallyScreen'
import { SplashScreen } from './entry/SplashScreen'
import { HomeScreen } from './home/HomeScreen'
import { HotelGalleryScreen } from './hotels/HotelGalleryScreen'
import { ProfileEditScreen } from './profile/ProfileEditScreen'
import { ProfileNotificationSettingsScreen } from './profile/ProfileNotificationSettingsScreen'
import { ProfileNotificationsListScreen } from './profile/ProfileNotificationsListScreen'
import { ProfilePaymentScreen } from './profile/ProfilePaymentScreen'
import { ProfileSecurityScreen } from './profile/ProfileSecurityScreen'
import { HotelPage } from './shared/HotelPage'

const pages: Readonly<Record<string, () => ComponentChild>> = {
  '/splashScreen': () => <SplashScreen />,
  '/introSliderScreen': () => <IntroSliderScreen />,
  '/signInScreen': () => <SignInScreen />,
  '/forgotPasswordScreen': () => <ForgotPassword />,
  '/otpScreen': () => <OtpScreen />,
  '/resetPasswordScreen': () => <ResetPasswordScreen />,
  '/loginWithPasswordScreen': () => <LoginWithPassword />,
  '/signupScreen': () => <SignUpScreen />,
  '/signUpManuallyScreen': () => <SignUpManuallyScreen />,
  '/homeScreen': () => <HomeScreen />,
  '/viewTicket': () => <ViewTicket />,
  '/cancellationConfirmScreen': () => <CancellationConfirmScreen />,
  '/hotelGalleryScreen': () => <HotelGalleryScreen />,
  '/profileEditScreen': () => <ProfileEditScreen />,
  '/profilePaymentScreen': () => <ProfilePaymentScreen />,
  '/profileNotificationSettingsScreen': () => <ProfileNotificationSettingsScreen />,
  '/profileSecurityScreen': () => <ProfileSecurityScreen />,
  '/profileNotificationsListScreen': () => <ProfileNotificationsListScreen />,
}

/** Returns the route for a name in `pages`. Other names, even of pages that need props, lead to the error page. */
export const generateRoute = (name: string): Route => ({ name, page: pages[name] ?? (() => <ErrorPage />) })

const ErrorPage = () => (
  <HotelPage title="Error" class="flex items-center justify-center">
    ERROR
  </HotelPage>
)
