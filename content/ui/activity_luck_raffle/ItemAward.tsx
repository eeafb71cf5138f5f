import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { cellHighlight } from '../../art/frames'
import { theme } from '../../theme'
import { ItemSlot } from '../theme/cells'

const lit = { light: 'lit' }

/** One prize on the wheel. */
export const ItemAward = component(
  {
    width: theme.cell.size,
    height: theme.cell.size,
    controllers: { light: ['dark', 'lit'] },
    transitions: { won: [{ property: 'scale', ms: 600, from: [1.5, 1.5], to: [1, 1], ease: 'backOut' }] },
  },
  <>
    <image center src={glow(theme.tints.gold[1])} width={200} height={200} show={lit} />
    <ItemSlot />
    <image fill src={cellHighlight()} show={lit} />
  </>,
)
