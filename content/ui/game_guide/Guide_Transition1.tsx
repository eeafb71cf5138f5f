import { component, type Step } from '#views'
import { icon } from '../../art/icons'
import { fadeIn, fadeOut } from '../theme/motion'
import { holeFrame } from './art'

const child = 'img_finger'
/** A square of the board, and the stars below it. */
const frame = { left: 0, top: 0, width: 120, height: 128, src: holeFrame(7) }

const dragging: Step[] = [
  ...fadeIn({ child, ms: 200 }),
  {
    child,
    property: 'move',
    at: 350,
    ms: 750,
    from: [100, 100],
    to: [300, 100],
    ease: 'cubicOut',
    label: 'startPos',
    endLabel: 'endPos',
  },
  ...fadeOut({ child, at: 1300, ms: 200 }),
]

/** A finger that drags from one frame to the other. Its tip is the view's origin; code places the rest. */
export const Guide_Transition1 = component(
  { width: 640, height: 1136, passThrough: true, transitions: { drag: dragging } },
  <>
    <image name="drag_from" {...frame} />
    <image name="drag_to" {...frame} />
    <image name={child} left={-36} top={-6} src={icon('backhand-index-pointing-up', 92)} />
  </>,
)
