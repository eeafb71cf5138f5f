import { type ComponentSource, progress } from '#views'
import { barFill, barGroove } from '../../art/frames'
import { type Tint, theme } from '../../theme'
import { Count } from './texts'

/** A progress bar; `text` is the name of its text. */
export function bar(text: string, tint: Tint = 'green', width = 240): ComponentSource {
  return progress(
    { width, height: 34, sample: { [text]: '62/100' } },
    <>
      <image fill src={barGroove()} />
      <image name="bar" src={barFill(tint)} left={3} right={3} top={3} bottom={3} />
      <Count name={text} size={theme.text.small} align="center" left={8} right={8} top={0} bottom={1} />
    </>,
  )
}
