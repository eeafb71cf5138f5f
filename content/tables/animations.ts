import { AssetType } from '../../src/common/assets/AssetType'
import { CSVAnimationData } from '../../src/staticdata/looks'
import { rows } from '../rows'

/** What bursts on the battlefield, around its middle. */
const burst = (id: number, name: string) => ({
  id,
  name,
  assetType: AssetType.picture,
  animationName: name,
  animationXml: 'battleEffects',
  animationTexture: 'effect/battleEffects.png',
  anchorX: 0.5,
  anchorY: 0.5,
})

export const bursts = rows(CSVAnimationData, [
  burst(1, 'explosion'),
  burst(2, 'smoke'),
  burst(3, 'sparks'),
  burst(4, 'freeze'),
  burst(5, 'lightning'),
])
