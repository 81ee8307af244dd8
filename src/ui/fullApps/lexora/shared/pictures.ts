import { picturesOf } from '@/toolkit/pictures/picturesOf'
import { blurHashes } from '../blurHashes'

export const { Picture: DisplayCourseImage, ahead } = picturesOf('lexora', blurHashes)
