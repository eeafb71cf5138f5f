import { type ComponentSource, progress } from '#views'
import { barFill, barGroove } from '../../art/frames'
import { theme } from '../../theme'
import { pageLooks } from './pages'
import { Count } from './texts'

const tints = ['green', 'blue', 'gold', 'red'] as const

/** A progress bar; `text` is the name of its text. Another colour: `pages={{ tint: 'blue' }}`. */
export const bar = (text: string): ComponentSource =>
  progress(
    { width: 240, height: 34, controllers: { tint: tints }, sample: { [text]: '62/100' } },
    <>
      <image fill src={barGroove()} />
      <image
        name="bar"
        src={barFill('green')}
        on={pageLooks('tint', tints, tint => ({ src: barFill(tint as (typeof tints)[number]) }))}
        left={3}
        right={3}
        top={3}
        bottom={3}
      />
      <Count name={text} size={theme.text.small} align="center" left={8} right={8} top={0} bottom={1} />
    </>,
  )
