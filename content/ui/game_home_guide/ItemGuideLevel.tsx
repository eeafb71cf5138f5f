import { component } from '#views'
import { cell } from '../../art/frames'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { popIn } from '../theme/motion'
import { Caption } from '../theme/texts'

const child = 'loader_icon'

/** One level of the tutorial. */
export const ItemGuideLevel = component(
  {
    width: 184,
    height: 180,
    controllers: { state_type: ['locked', 'open', 'won'] },
    transitions: {
      open: popIn({ child: 'img_ground', at: 400, ms: 500 }),
      finish: popIn({ child: 'img_done', at: 200, ms: 400 }),
      flow: {
        auto: -1,
        page: ['state_type', 'open'],
        steps: [
          { child, property: 'move', ms: 600, from: [0, 0], to: [0, -8] },
          { child, property: 'move', at: 600, ms: 600, from: [0, -8], to: [0, 0] },
        ],
      },
    },
  },
  <>
    <image
      name="img_ground"
      center="x"
      top={6}
      width={128}
      height={128}
      src={cell('none')}
      on={{ state_type: { open: { src: cell('orange') }, won: { src: cell('green') } } }}
    />
    <loader
      name={child}
      center="x"
      top={20}
      width={92}
      height={92}
      sample={icon('panda', 96)}
      on={{ state_type: { locked: { alpha: 0.45 } } }}
    />
    <image right={16} top={0} src={icon('locked', 46)} show={{ state_type: 'locked' }} />
    <image name="img_done" right={16} top={0} src={done(46)} show={{ state_type: 'won' }} />
    <Caption
      name="txt_name"
      left={0}
      right={0}
      bottom={4}
      height={36}
      size={22}
      sample="guide_level_name_3"
    />
  </>,
)
