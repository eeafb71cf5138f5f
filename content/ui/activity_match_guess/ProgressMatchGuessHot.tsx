import { progress } from '#views'
import { barFill, barGroove } from '../../art/frames'
import { Count } from '../theme/texts'

/** The fans of two rivals against each other. */
export const ProgressMatchGuessHot = progress(
  { width: 560, height: 32 },
  <>
    <image fill src={barGroove()} />
    <image src={barFill('red')} left={3} right={3} top={3} bottom={3} />
    <image name="bar" src={barFill('blue')} left={3} right={3} top={3} bottom={3} />
    <Count name="txt_left" sample="8.2K fans" align={undefined} left={14} width={200} top={0} bottom={1} />
    <Count name="txt_right" sample="3.1K fans" right={14} width={200} top={0} bottom={1} />
  </>,
)
