import { component } from '#views'
import { piecePlate, squareLight } from '../../art/pieces'
import { theme } from '../../theme'
import { allQualities, byQuality } from '../theme/pages'

const { size } = theme.cell

/** The square under a piece. It lights up while the carried piece can merge with it. */
export const ItemTowerPlate = component(
  {
    width: size,
    height: size,
    controllers: { quality: allQualities, light: ['plain', 'lit'] },
    sample: [{ pages: { quality: 'blue' } }, { pages: { quality: 'orange', light: 'lit' } }],
  },
  <>
    <image fill src={piecePlate('none')} on={byQuality(allQualities, 'quality', piecePlate)} />
    <image center src={squareLight(theme.tints.gold[1])} show={{ light: 'lit' }} />
  </>,
)
