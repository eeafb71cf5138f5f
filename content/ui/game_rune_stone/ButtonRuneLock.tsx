import { button } from '#views'
import { icon } from '../../art/icons'

/** A locked stone is never used up. */
export const ButtonRuneLock = button(
  { width: 60, height: 60, controllers: { lock: ['free', 'locked'] } },
  <>
    <image center src={icon('unlocked', 44)} grayed show={{ lock: 'free' }} />
    <image center src={icon('locked', 44)} show={{ lock: 'locked' }} />
  </>,
)
