import { picturesOf } from '@/toolkit/pictures/picturesOf'
import { blurHashes } from '../blurHashes'

export const { Picture: DisplayCourseImage, pictureFiles } = picturesOf('lexora', blurHashes)
