import { slider } from '#views'
import { barFill, barGroove } from '../../art/frames'
import { theme } from '../../theme'
import { Heading } from '../theme/texts'
import { ButtonSlider } from './ButtonSlider'

/** Slider for a number, on paper. */
export const SliderCommon = slider(
  { width: 320, height: 58, sample: { title: '6' } },
  <>
    <image src={barGroove()} left={0} right={72} center="y" />
    <image name="bar" src={barFill('gold')} left={3} right={75} center="y" />
    <ButtonSlider name="grip" right={46} center="y" />
    <Heading name="title" size={theme.text.body} align="right" right={0} width={54} center="y" />
  </>,
)
