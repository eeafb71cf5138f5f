import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { cell, cellHighlight } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { CellCount, CellPicture } from '../theme/cells'

const lit = { light: 'lit' }

/** A group of prizes. The light of a draw runs over it. */
export const ItemBraveTreasureDraw = component(
  {
    width: theme.cell.size,
    height: theme.cell.size,
    controllers: { isGrand: ['usual', 'grand'], light: ['dark', 'lit'] },
    transitions: { loop: [{ property: 'scale', ms: 260, from: [1.22, 1.22], to: [1, 1], ease: 'quadOut' }] },
    sample: [{}, { pages: { isGrand: 'grand', light: 'lit' } }],
  },
  <>
    <image center src={glow()} width={220} height={220} show={lit} />
    <image fill src={cell('blue')} on={{ isGrand: { grand: { src: cell('orange') } } }} />
    <CellPicture name="loader_icon" sample={icon('dagger', 76)} />
    <image fill src={cellHighlight()} show={lit} />
    <CellCount />
  </>,
)
