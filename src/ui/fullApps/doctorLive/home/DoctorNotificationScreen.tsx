import { Screen } from '@/toolkit/controls/Screen'
import { Entrance } from '@/toolkit/motion/Entrance'
import { jamie, robin } from '../doctors/doctors'
import { AppBar } from '../shared/DoctorDesignConfig'
import { DoctorIcon } from '../shared/DoctorIcon'

interface NotificationModel {
  icon: string
  color: string
  title: string
  message: string
}

// The mistakes in these texts are intentional.
const alarm: NotificationModel = {
  icon: 'time.svg',
  color: '#f44336',
  title: 'Appointment Alarm',
  message: 'Your appointment will be start after 15 minutes.Stay with app and take care.',
}
const confirmed = (doctor: string): NotificationModel => ({
  icon: 'check_circel.svg',
  color: '#2196f3',
  title: 'Appointment Confirmed',
  message: `Appointment Confirmed ${doctor},Call will be held at 11:30 AM | 11 Mar 22`,
})
const today = [alarm, confirmed(robin.name)]

/** The notifications of each day. The delays, in ms, make them appear one after another. */
const days = [
  { heading: 'Today,March 10 2022', headingDelay: 0, delay: 100, notifications: today },
  {
    heading: 'Yesterday,March 9 2022',
    headingDelay: 200,
    delay: 200,
    notifications: [
      {
        icon: 'notification_02.svg',
        color: '#f9c223',
        title: 'New Feature Available',
        message: 'Now you can mirror video while on video call',
      },
    ],
  },
  {
    heading: 'Tuesday,March 8 2022',
    headingDelay: 300,
    delay: 200,
    notifications: [alarm, confirmed(jamie.name)],
  },
  { heading: 'Monday,March 7 2022', headingDelay: 400, delay: 400, notifications: today },
]

export function DoctorNotificationScreen() {
  return (
    <Screen appBar={<AppBar title="Notification" />}>
      <div class="scroll-y size-full px-[6vw] pb-20">
        {days.map(({ heading, headingDelay, delay, notifications }) => (
          <section key={heading} class="pt-[2.5dvh]">
            {headingDelay ? (
              <Entrance delay={headingDelay}>
                <Heading>{heading}</Heading>
              </Entrance>
            ) : (
              <Heading>{heading}</Heading>
            )}
            {notifications.map((notification) => (
              <Entrance key={notification.title} delay={delay}>
                <NotificationCard {...notification} />
              </Entrance>
            ))}
          </section>
        ))}
      </div>
    </Screen>
  )
}

const Heading = ({ children }: { children: string }) => (
  <h2 class="font-semibold text-[#6c747d]">{children}</h2>
)

const NotificationCard = ({ icon, color, title, message }: NotificationModel) => (
  <div class="mt-[2dvh] flex items-center gap-14 rounded-10 bg-white p-14 shadow-[0_2px_14px_#3a50f01f]">
    <span
      class="flex size-50 shrink-0 items-center justify-center rounded-full text-white"
      style={`background-color:${color}`}
    >
      <DoctorIcon name={icon} />
    </span>
    <div>
      <p class="font-bold text-black">{title}</p>
      <p class="mt-4 text-12 text-black/60">{message}</p>
    </div>
  </div>
)
