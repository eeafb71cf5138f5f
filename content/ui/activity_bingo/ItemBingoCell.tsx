import { component, type Step } from '#views'
import { glow } from '../../art/backgrounds'
import { cell, cellHighlight } from '../../art/frames'
import { star } from '../../art/marks'
import { theme } from '../../theme'
import { ItemSlot } from '../theme/cells'
import { fadeOut } from '../theme/motion'

const covered = { show: { state: 'covered' } }

/** Turns from its edge to its face. */
export const turnUp = (child: string, ms = 260): Step => ({
  child,
  property: 'scale',
  ms,
  from: [0, 1],
  to: [1, 1],
  ease: 'backOut',
})

/** One cell of the grid. */
export const ItemBingoCell = component(
  {
    width: theme.cell.size,
    height: theme.cell.size,
    controllers: { state: ['covered', 'uncovered'] },
    transitions: {
      flash: [{ child: 'light', property: 'alpha', ms: 300, from: [1], to: [0], ease: 'circIn' }],
      show: [turnUp('item', 360), ...fadeOut({ child: 'img_glow', at: 300, ms: 450 })],
      hide: [turnUp('img_back'), turnUp('img_star')],
    },
    sample: [{}, { pages: { state: 'uncovered' } }],
  },
  <>
    <image name="img_glow" center src={glow()} width={260} height={260} alpha={0} />
    <image name="img_back" fill src={cell('none')} {...covered} />
    <image name="img_star" center src={star('grey', 48)} margin={[0, 0, 6, 0]} {...covered} />
    <ItemSlot show={{ state: 'uncovered' }} />
    <group name="light" fill alpha={0} touchable={false}>
      <image center src={glow()} width={130} height={130} />
      <image fill src={cellHighlight()} />
    </group>
  </>,
)
