import { icon, place } from '../../art/icons'
import { line } from '../../art/lit'
import { picture } from '../../art/svg'
import { toolButton } from '../theme/battle'

const off = picture(
  'microphone-off',
  32,
  32,
  place('microphone', 0, 0, 32) + line('M6 6L26 26', 4, '#ff5a5f'),
)

/** The own microphone in the voice room. */
export const ButtonMicrophone = toolButton('navy', off, { off, on: icon('microphone', 32) })
