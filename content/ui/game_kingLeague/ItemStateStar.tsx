import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { star } from '../../art/marks'
import { fadeOut, popIn, wiggle } from '../theme/motion'

export const ItemStateStar = component(
  {
    width: 60,
    height: 60,
    passThrough: true,
    controllers: { state: ['dark', 'lit'] },
    transitions: {
      show: [...popIn({ child: 'star', ms: 400 }), ...fadeOut({ child: 'shine', ms: 500 })],
      hide: [...wiggle({ child: 'star', ms: 400 }), ...fadeOut({ child: 'shine', ms: 500 })],
    },
  },
  <>
    <image name="shine" center src={glow()} width={150} height={150} alpha={0} />
    <image name="star" fill src={star('grey', 60)} on={{ state: { lit: { src: star('gold', 60) } } }} />
  </>,
)
