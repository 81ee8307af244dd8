import type { ComponentChild } from 'preact'
import type { Route } from '@/toolkit/pages/stack'
import { BookHotelBookingDescriptionScreen } from './booking/BookHotelBookingDescriptionScreen'
import { BookHotelNameReservationScreen } from './booking/BookHotelNameReservationScreen'
import { BookHotelPaymentScreen } from './booking/BookHotelPaymentScreen'
import { BookHotelSelectDateScreen } from './booking/BookHotelSelectDateScreen'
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
import { HotelDetailScreen } from './hotels/HotelDetailScreen'
import { HotelGalleryScreen } from './hotels/HotelGalleryScreen'
import { HotelListingScreen } from './hotels/HotelListingScreen'
import type { HotelModel } from './hotels/hotels'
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

/** Pages about the hotel that they are opened with. */
const hotelPages: Readonly<Record<string, (hotel: HotelModel) => ComponentChild>> = {
  '/hotelDetailScreen': (hotel) => <HotelDetailScreen hotel={hotel} />,
  '/bookHotelSelectDateScreen': (hotel) => <BookHotelSelectDateScreen hotel={hotel} />,
  '/bookHotelNameReservationScreen': (hotel) => <BookHotelNameReservationScreen hotel={hotel} />,
  '/bookHotelPaymentScreen': (hotel) => <BookHotelPaymentScreen hotel={hotel} />,
  // Without a slash, unlike all others.
  bookHotelBookingDescriptionScreen: (hotel) => <BookHotelBookingDescriptionScreen hotel={hotel} />,
}

/** Every page of the app by its name. One that is unknown, or lacks its hotel, shows the error page. */
export function generateRoute(name: string, args?: unknown): Route {
  const page = () => {
    if (name === '/hotelListingScreen' && Array.isArray(args)) return <HotelListingScreen hotels={args} />
    return (args && hotelPages[name]?.(args as HotelModel)) || pages[name]?.() || <ErrorPage />
  }
  return { name, args, page }
}

const ErrorPage = () => (
  <HotelPage title="Error" class="flex items-center justify-center">
    ERROR
  </HotelPage>
)
