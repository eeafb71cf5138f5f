import { progress } from '#views'
import { barFill, barGroove } from '../../art/frames'

/** How much of a summon's price has been gathered. */
export const ProgressSummon = progress(
  { width: 180, height: 14 },
  <>
    <image fill src={barGroove(14)} />
    <image name="bar" src={barFill('gold', 10)} left={2} right={2} top={2} bottom={2} />
  </>,
)
