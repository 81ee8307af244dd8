import { picturesOf } from '@/toolkit/pictures/picturesOf'
import { blurHashes } from '../blurHashes'

export const { Picture, pictureFiles } = picturesOf('loomstead', blurHashes)
