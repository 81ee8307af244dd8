import { alex, casey, type Doctor, elena, jamie, kim, noor, ravi, robin, sam, toni } from '../doctors/doctors'

export interface AppointmentModel {
  image: string
  name: string
  callType: string
  typeIcon: string
  status: string
  time: string
}

const icons: Record<string, string> = {
  Voice: 'call_02.svg',
  Messaging: 'message.svg',
  Video: 'video_call.svg',
}

const appointment = (doctor: Doctor, callType: string, status: string, time: string): AppointmentModel => ({
  image: doctor.image,
  name: doctor.name,
  callType,
  typeIcon: icons[callType.split(' ')[0] as string] as string,
  status,
  time,
})

interface Day {
  heading: string
  appointments: readonly AppointmentModel[]
}

// The inconsistent commas, spaces and capitals are intentional.
export const upcoming: readonly Day[] = [
  {
    heading: 'Tomorrow,March 28 2022',
    appointments: [
      appointment(robin, 'Voice call -', 'Scheduled', '11:00-11:30 AM'),
      appointment(alex, 'Messaging -', 'Scheduled', '10:00-10:30 AM'),
      appointment(sam, 'Video call -', 'In progress', '9:00-10:00 AM'),
    ],
  },
  {
    heading: 'Today,March 27 2022',
    appointments: [
      appointment(jamie, 'Video call -', 'Scheduled', '2:00-2:30 PM'),
      appointment(noor, 'Messaging -', 'In Progress', '2:30-3:00 PM'),
      appointment(ravi, 'Voice call -', 'Scheduled', '3:00-3:30 PM'),
    ],
  },
]

export const past: readonly Day[] = [
  {
    heading: 'Yesterday, March 26 2022',
    appointments: [
      appointment(kim, 'Video call  -', 'Scheduled', '11:00-11:30 AM'),
      appointment(casey, 'Messaging -', 'Scheduled', '10:00-10:30 AM'),
      appointment(toni, 'Voice call -', 'In progress', '9:00-10:00 AM'),
    ],
  },
  {
    heading: 'Monday, March 25 2022',
    appointments: [
      appointment(noor, 'Messaging -', 'Scheduled', '2:00-2:30 PM'),
      appointment(elena, 'Video call -', 'In Progress', '2:30-3:00 PM'),
      appointment(kim, 'Voice call -', 'Scheduled', '3:00-3:30 PM'),
    ],
  },
]
