import { icon } from '../../art/icons'
import { toolButton } from '../theme/battle'

const off = icon('zipper-mouth-face', 32)

/** The own microphone in the voice room. */
export const ButtonMicrophone = toolButton('navy', off, { off, on: icon('microphone', 32) })
