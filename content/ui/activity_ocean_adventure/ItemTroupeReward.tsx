import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { cellHighlight } from '../../art/frames'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { theme } from '../../theme'
import { ItemSlot } from '../theme/cells'
import { Burst, burst } from '../theme/drawBoards'

/** A prize of the pyramid. An arrow marks the one that leads up. */
export const ItemTroupeReward = component(
  {
    width: 92,
    height: 92,
    controllers: { state: ['locked', 'open', 'won'], reward_type: ['usual', 'leads up'] },
    transitions: {
      flash: [{ child: 'light', property: 'alpha', ms: 170, from: [1], to: [0], ease: 'quadIn' }],
      focus: [
        { child: 'light', property: 'alpha', ms: 1100, from: [1], to: [0], ease: 'circIn' },
        { property: 'scale', ms: 420, from: [1.4, 1.4], to: [1, 1], ease: 'backOut' },
      ],
      burst,
    },
    sample: [{ pages: { state: 'open', reward_type: 'leads up' } }, { pages: { state: 'won' } }],
  },
  <stack fill>
    <Burst />
    <ItemSlot on={{ state: { locked: { alpha: 0.85 }, won: { alpha: 0.35 } } }} />
    <group name="light" fill alpha={0} touchable={false}>
      <image center src={glow(theme.colours.white)} />
      <image left={-6} right={-6} top={-6} bottom={-6} src={cellHighlight()} />
    </group>
    <image
      left={-8}
      top={-8}
      src={icon('up-arrow', 34)}
      touchable={false}
      show={{ reward_type: 'leads up' }}
    />
    <image name="img_won" src={done()} show={{ state: 'won' }} />
  </stack>,
)
