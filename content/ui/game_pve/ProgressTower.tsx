import { progress } from '#views'
import { barFill, barGroove } from '../../art/frames'
import { pageLooks } from '../theme/pages'

const tints = ['green', 'blue', 'gold', 'purple'] as const

/** A thin bar on a piece. */
export const ProgressTower = progress(
  { width: 64, height: 14, controllers: { tint: tints } },
  <>
    <image fill src={barGroove(14)} />
    <image
      name="bar"
      src={barFill('green', 10)}
      on={pageLooks('tint', tints, (_, i) => ({ src: barFill(tints[i], 10) }))}
      left={2}
      right={2}
      top={2}
      bottom={2}
    />
  </>,
)
