export const user = { firstName: 'Freya', fullName: 'Freya Holm', picture: 'smoke.jpg' }
