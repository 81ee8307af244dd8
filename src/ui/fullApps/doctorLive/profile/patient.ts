import { portraitUrl } from '../doctors/doctors'

/** The user of the app. */
export const patient = {
  firstName: 'Elliot',
  name: 'Elliot Ashdown',
  image: portraitUrl('Elliot'),
  phone: '+91 98765 43210',
  maskedPhone: '+9198*******10',
  email: 'elliot@ashdown.mail',
  maskedEmail: 'el****@ashdown.mail',
}
