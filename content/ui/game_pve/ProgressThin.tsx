import { progress } from '#views'
import { barFill, barGroove } from '../../art/frames'

/** A bar without words, for a hero's card. */
export const ProgressThin = progress(
  { width: 90, height: 16 },
  <>
    <image fill src={barGroove(16)} />
    <image name="bar" src={barFill('blue', 10)} left={3} right={3} top={3} bottom={3} />
  </>,
)
