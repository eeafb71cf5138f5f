import { icon } from '../../art/icons'
import { toolButton } from '../theme/battle'

const off = icon('muted-speaker', 32)

/** The own speaker in the voice room. */
export const ButtonVoice = toolButton('navy', off, { off, on: icon('speaker-high-volume', 32) })
