import { progress } from '#views'
import { barFill, barGroove } from '../../art/frames'
import { pageLooks } from '../theme/pages'

const colours = ['red', 'green', 'gold', 'purple', 'blue'] as const

/** One of a great boss's lives. */
export const ProgressUnionBossBlood = progress(
  { width: 240, height: 34, controllers: { color: colours } },
  <>
    <image fill src={barGroove()} />
    <image
      name="bar"
      src={barFill('red')}
      on={pageLooks('color', colours, (_, at) => ({ src: barFill(colours[at]) }))}
      left={3}
      right={3}
      top={3}
      bottom={3}
    />
  </>,
)
