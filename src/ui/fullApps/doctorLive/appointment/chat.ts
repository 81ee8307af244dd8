import { patient } from '../profile/patient'

export interface ChatModel {
  message: string
  /** `receiver` for the doctor's messages, which the patient has received; `sender` for the patient's own. */
  role: 'receiver' | 'sender'
  time: string
}

/** Returns the same chat for every doctor. Its mistakes are intentional, even "10.00" instead of "10:00". */
export const chatWith = (doctor: string): readonly ChatModel[] => [
  {
    role: 'receiver',
    message: `Hello ${patient.firstName} ,\nI am ${doctor}.\nI will help you to solved your disease complaints.`,
    time: '10:30',
  },
  { role: 'receiver', message: 'First you tell me about your illness so far.', time: '10:35' },
  { role: 'receiver', message: 'This is very important so that i can help you.', time: '10:36' },
  { role: 'sender', message: 'Hello Doctor ', time: '10.00' },
  {
    role: 'sender',
    message: 'I have a heart problem from the past 3 days,\nI often feel tired and and out of breath.',
    time: '10.01',
  },
  { role: 'sender', message: 'Sometimes i throw up too.', time: '10:37' },
  { role: 'sender', message: 'To much weakness', time: '10:40' },
]
