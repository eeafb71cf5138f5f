import { component } from '#views'
import { icon } from '../../art/icons'
import { pageLooks } from '../theme/pages'

const signs: Record<string, string> = {
  'not in the room': 'muted-speaker',
  listens: 'speaker-high-volume',
  'listens and speaks': 'microphone',
  'cannot join': 'prohibited',
}
const pages = Object.keys(signs)

/** The partner's voice state, at their head. */
export const ButtonVoiceOther = component(
  { width: 32, height: 32, controllers: { isType: pages } },
  <image
    fill
    src={icon('muted-speaker', 32)}
    on={pageLooks('isType', pages, page => ({ src: icon(signs[page], 32) }))}
  />,
)
