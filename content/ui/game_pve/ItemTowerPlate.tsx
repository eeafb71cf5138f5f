import { component } from '#views'
import { goldRim, piecePlate, squareLight } from '../../art/pieces'
import { theme } from '../../theme'
import { allQualities, byQuality } from '../theme/pages'

const { size } = theme.cell

/** The square under a piece. It lights up while the carried piece can merge with it. */
export const ItemTowerPlate = component(
  {
    width: size,
    height: size,
    controllers: { quality: allQualities, stars: ['few', 'most'], light: ['plain', 'lit'] },
    sample: [
      { pages: { quality: 'blue' } },
      { pages: { quality: 'purple', stars: 'most' } },
      { pages: { quality: 'orange', light: 'lit' } },
    ],
  },
  <>
    <image fill src={piecePlate('none')} on={byQuality(allQualities, 'quality', piecePlate)} />
    <image fill src={goldRim()} show={{ stars: 'most' }} />
    <image center src={squareLight(theme.tints.gold[1])} show={{ light: 'lit' }} />
  </>,
)
