import { picturesOf } from '@/toolkit/pictures/picturesOf'
import { blurHashes } from '../blurHashes'

export const { Picture, ahead } = picturesOf('nestora', blurHashes, { errorClass: 'text-primary' })
