import { component } from '#views'
import { cell } from '../../art/frames'
import { icon } from '../../art/icons'
import { popIn } from '../theme/motion'

/** One card of the pairs. What is on it grows with it. */
export const ItemSupperzzleHero = component(
  {
    width: 136,
    height: 156,
    controllers: { state: ['face down', 'face up', 'paired'] },
    transitions: {
      flip: [{ property: 'scale', ms: 180, from: [0, 1.08], to: [1, 1], ease: 'cubicOut' }],
      animontion: popIn({ ms: 320 }),
    },
  },
  <>
    <image
      fill
      src={cell('purple')}
      on={{ state: { 'face up': { src: cell('blue') }, paired: { src: cell('green') } } }}
    />
    <image
      left={30}
      right={30}
      top={40}
      bottom={40}
      src={icon('sparkles', 104)}
      show={{ state: 'face down' }}
    />
    <loader
      name="loader_face"
      left={10}
      right={10}
      top={20}
      bottom={20}
      show={{ state: ['face up', 'paired'] }}
    />
  </>,
)
