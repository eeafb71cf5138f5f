import { component } from '#views'
import { holeRing } from './art'

/** Circle and finger on a step's target. */
export const ItemEffectCircle = component(
  {
    width: 130,
    height: 130,
    controllers: { show_circle: ['hidden', 'finger', 'circle', 'finger and circle'] },
  },
  <>
    <image fill src={holeRing()} show={{ show_circle: ['circle', 'finger and circle'] }} />
    <graph
      name="bone_finger"
      left={65}
      top={65}
      width={1}
      height={1}
      show={{ show_circle: ['finger', 'finger and circle'] }}
    />
  </>,
)
