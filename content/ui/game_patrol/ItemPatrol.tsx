import { button } from '#views'
import { glow } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { wiggle } from '../theme/motion'
import { Count } from '../theme/texts'

/** The bag of what the patrol has found. */
export const ItemPatrol = button(
  {
    width: 170,
    height: 170,
    controllers: { state: ['nothing', 'found', 'full'] },
    transitions: { full: { auto: -1, page: ['state', 'full'], steps: wiggle({ child: 'bag', at: 900 }) } },
    sample: { pages: { state: 'found' } },
  },
  <>
    <image center src={glow(undefined, 220)} show={{ state: ['found', 'full'] }} />
    <image name="bag" center src={icon('money-bag', 128)} on={{ state: { nothing: { grayed: true } } }} />
    <Count
      name="title"
      left={0}
      right={0}
      bottom={0}
      size={32}
      align="center"
      sample="x1020"
      show={{ state: ['found', 'full'] }}
    />
  </>,
)
