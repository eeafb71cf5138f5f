import type { VibrateEntry } from '../../../src/common/vibrate/VOVibrate'

const shakes: VibrateEntry = {
  /** Whatever shakes without a wish of its own. */
  3: { interval: 25, scales: 0.5, xMove: 5, yMove: 5 },
  /** The battlefield, when it is hit. */
  4: { interval: 40, scales: 0.6, xMove: 9, yMove: 7 },
}

export default shakes
