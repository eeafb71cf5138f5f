import { component } from '#views'
import { star } from '../../art/marks'
import { popIn, wiggle } from '../theme/motion'

export const ItemStateStar = component(
  {
    width: 60,
    height: 60,
    passThrough: true,
    controllers: { state: ['dark', 'lit'] },
    transitions: { show: popIn({ child: 'star', ms: 400 }), hide: wiggle({ child: 'star', ms: 400 }) },
  },
  <>
    <image name="star" fill src={star('grey', 60)} on={{ state: { lit: { src: star('gold', 60) } } }} />
    <graph name="itemShine" center width={1} height={1} />
  </>,
)
