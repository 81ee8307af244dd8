import {
  alex,
  casey,
  type Doctor,
  elena,
  jamie,
  kim,
  noor,
  ravi,
  robin,
  sam,
  sasha,
  toni,
} from '../doctors/doctors'

/** A past voice or video call. */
export interface VoiceModel {
  name: string
  image: string
  status: string
  time: string
}

/** A past chat, with its last message. */
export interface MessageModel {
  name: string
  image: string
  message: string
  time: string
}

/** Returns a doctor's name as the history shows it, without the space after the title: "Dr.Robin Hale". */
const historyName = ({ name }: { name: string }) => name.replace('Dr. ', 'Dr.')

const chat = (doctor: Doctor, message: string, time: string): MessageModel => ({
  name: historyName(doctor),
  image: doctor.image,
  message,
  time,
})
const call = (doctor: Doctor, time: string): VoiceModel => ({
  name: historyName(doctor),
  image: doctor.image,
  status: 'Completed',
  time,
})

// The mistakes in these texts and times are intentional.
export const messages = {
  today: [chat(robin, 'okay,thanks for your time', '10:30'), chat(alex, 'That was great!', '10:30')],
  yesterday: [
    chat(sam, 'Congratulation!', '11:00'),
    chat(jamie, 'okay,thanks for your time', '10:30'),
    chat(noor, 'That was great!', '10:30'),
    chat(ravi, 'Your welcome ', '11:00'),
    chat(kim, 'Nice!', '11:30'),
  ],
}

export const voiceCalls = {
  today: [call(jamie, 'Today,10:00-10:30 AM'), call(noor, 'Today,10:30-10:45 AM')],
  yesterday: [
    call(alex, 'Yesterday,10:00-10:30 AM'),
    call(elena, 'Yesterday,10:30-10:40 AM'),
    call(kim, 'Yesterday,11:00-11:15 AM'),
    call(casey, 'Yesterday,12:00-12:30 PM'),
    call(toni, 'Yesterday,12:30-01:00 PM'),
  ],
}

export const videoCalls = {
  today: [call(sasha, 'Today,10:30-10:45 AM'), call(robin, 'Today,11:00-11:30 AM')],
  yesterday: [
    call(alex, 'Yesterday,10:00-10:15 AM'),
    call(sam, 'Yesterday,10:20-10:40 AM'),
    call(jamie, 'Yesterday,11:30-:12:00 PM'),
    call(noor, 'Yesterday,1:00-1:30 PM'),
    call(ravi, 'Yesterday,2:30-3:00 PM'),
  ],
}
