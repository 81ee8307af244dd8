import { alex, doctorImage, jamie, noor, robin, sam } from '../doctors/doctors'

/** A voice or video call of the past. */
export interface VoiceModel {
  name: string
  image: string
  status: string
  time: string
}

/** A chat of the past, by its last message. */
export interface MessageModel {
  name: string
  image: string
  message: string
  time: string
}

/** Here the title stands right before the name, without a blank. */
const titled = ({ name }: { name: string }) => name.replace('Dr. ', 'Dr.')

const chat = (letter: string, doctor: typeof robin, message: string, time: string): MessageModel => ({
  name: titled(doctor),
  image: doctorImage(letter),
  message,
  time,
})
const call = (letter: string, doctor: typeof robin, time: string): VoiceModel => ({
  name: titled(doctor),
  image: doctorImage(letter),
  status: 'Completed',
  time,
})

// Texts and times are sic.
export const messages = {
  today: [
    chat('a', robin, 'okay,thanks for your time', '10:30'),
    chat('b', alex, 'That was great!', '10:30'),
  ],
  yesterday: [
    chat('c', sam, 'Congratulation!', '11:00'),
    chat('d', robin, 'okay,thanks for your time', '10:30'),
    chat('e', alex, 'That was great!', '10:30'),
    chat('f', jamie, 'Your welcome ', '11:00'),
    chat('g', noor, 'Nice!', '11:30'),
  ],
}

export const voiceCalls = {
  today: [call('s', alex, 'Today,10:00-10:30 AM'), call('t', robin, 'Today,10:30-10:45 AM')],
  yesterday: [
    call('q', robin, 'Yesterday,10:00-10:30 AM'),
    call('k', alex, 'Yesterday,10:30-10:40 AM'),
    call('l', sam, 'Yesterday,11:00-11:15 AM'),
    call('m', jamie, 'Yesterday,12:00-12:30 PM'),
    call('n', noor, 'Yesterday,12:30-01:00 PM'),
  ],
}

export const videoCalls = {
  today: [call('o', robin, 'Today,10:30-10:45 AM'), call('p', alex, 'Today,11:00-11:30 AM')],
  yesterday: [
    call('q', sam, 'Yesterday,10:00-10:15 AM'),
    call('r', jamie, 'Yesterday,10:20-10:40 AM'),
    call('s', noor, 'Yesterday,11:30-:12:00 PM'),
    call('t', robin, 'Yesterday,1:00-1:30 PM'),
    call('d', alex, 'Yesterday,2:30-3:00 PM'),
  ],
}
