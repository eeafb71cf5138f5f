import { component } from '#views'
import { piecePlate, plateBeams, plateRims, plateSun, squareLight } from '../../art/pieces'
import { theme } from '../../theme'
import { levels } from '../theme/mergeLevels'
import { allQualities, byQuality, pageLooks } from '../theme/pages'

const { size } = theme.cell
/** By the stars of the piece: how bright the beams on it are, and what frames it. */
const BEAMS = [0, 0, 0.3, 0.45, 0.7, 1, 0]
const { corners, silver, gold, jewels } = plateRims
const RIMS = [corners, corners, corners, silver, gold, jewels, jewels]

/** The square under a piece. It lights up while the carried piece can merge with it. */
export const ItemTowerPlate = component(
  {
    width: size,
    height: size,
    controllers: { quality: allQualities, level: levels, light: ['plain', 'lit'] },
    sample: [
      ...levels.map((level, i) => ({ pages: { quality: allQualities[1 + (i % 5)], level } })),
      { pages: { quality: 'orange', light: 'lit' } },
    ],
  },
  <>
    <image fill src={piecePlate('none')} on={byQuality(allQualities, 'quality', piecePlate)} />
    <image fill src={plateBeams()} on={pageLooks('level', levels, (_, i) => ({ alpha: BEAMS[i] }))} />
    <image fill src={plateSun()} show={{ level: levels.slice(-1) }} />
    <image
      fill
      src={corners}
      show={{ level: levels.slice(2) }}
      on={pageLooks('level', levels, (_, i) => ({ src: RIMS[i] }))}
    />
    <image center src={squareLight(theme.tints.gold[1])} show={{ light: 'lit' }} />
  </>,
)
