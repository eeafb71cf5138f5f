import { slider } from '#views'
import { barFill, barGroove } from '../../art/frames'
import { Count } from '../theme/texts'
import { ButtonSlider } from './ButtonSlider'

/** Slider for a number. */
export const SliderCommon = slider(
  { width: 320, height: 58, sample: { title: '6' } },
  <>
    <image src={barGroove()} left={0} right={0} center="y" />
    <image name="bar" src={barFill('gold')} left={3} right={3} center="y" />
    <ButtonSlider name="grip" right={-20} center="y" />
    <Count name="title" align="center" left={0} right={0} center="y" />
  </>,
)
