import { picturesOf } from '@/toolkit/pictures/picturesOf'
import { blurHashes } from '../blurHashes'

export const { Picture, pictureFiles } = picturesOf('cabrova', blurHashes, { errorClass: 'text-on-primary' })
