import { progress } from '#views'
import { barFill } from '../../art/frames'
import { theme } from '../../theme'

/** Slim bar without a text: the way to the next trophy step. */
export const ProgressHomeStep = progress(
  { width: 138, height: 20 },
  <>
    <graph fill color={theme.colours.nightDeep} radius={10} />
    <image name="bar" src={barFill('gold', 14)} left={3} right={3} top={3} bottom={3} />
  </>,
)
