import { AssetType } from '../../src/common/assets/AssetType'
import { CSVAnimationData } from '../../src/staticdata/looks'
import { FirstBurst, Hit, LaterBurst, Shot, Thing } from '../films'
import { rows } from '../rows'

/** What flies and bursts on the battlefield, around its middle. */
const filmsOf = (sheet: string, ids: Record<string, number>, loop = 0) =>
  Object.entries(ids).map(([name, id]) => ({
    id,
    name,
    assetType: AssetType.picture,
    animationName: name,
    animationXml: sheet,
    animationTexture: `effect/${sheet}.png`,
    anchorX: 0.5,
    anchorY: 0.5,
    loop,
  }))

export const films = rows(CSVAnimationData, [
  ...filmsOf('firstBursts', FirstBurst),
  ...filmsOf('battleEffects', LaterBurst),
  ...filmsOf('hits', Hit),
  ...filmsOf('shots', Shot, 1),
  ...filmsOf('things', Thing, 1),
])
