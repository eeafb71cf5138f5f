import { component } from '#views'
import { goldRim, piecePlate, plateBeams, plateSun, squareLight } from '../../art/pieces'
import { theme } from '../../theme'
import { levels } from '../theme/mergeLevels'
import { allQualities, byQuality, pageLooks } from '../theme/pages'

const { size } = theme.cell
/** How bright the beams on it are, by the stars of the piece. */
const BEAMS = [0, 0, 0.35, 0.5, 0.65, 0.9, 0]
const RIMMED = 4

/** The square under a piece. It lights up while the carried piece can merge with it. */
export const ItemTowerPlate = component(
  {
    width: size,
    height: size,
    controllers: { quality: allQualities, level: levels, light: ['plain', 'lit'] },
    sample: [
      ...levels.map((level, i) => ({ pages: { quality: allQualities[1 + (i % 4)], level } })),
      { pages: { quality: 'orange', light: 'lit' } },
    ],
  },
  <>
    <image fill src={piecePlate('none')} on={byQuality(allQualities, 'quality', piecePlate)} />
    <image fill src={plateBeams()} on={pageLooks('level', levels, (_, i) => ({ alpha: BEAMS[i] }))} />
    <image fill src={plateSun()} show={{ level: levels.slice(-1) }} />
    <image fill src={goldRim()} show={{ level: levels.slice(RIMMED) }} />
    <image center src={squareLight(theme.tints.gold[1])} show={{ light: 'lit' }} />
  </>,
)
