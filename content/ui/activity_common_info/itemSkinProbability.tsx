import { component } from '#views'
import { qualityMark } from '../../art/marks'
import { Card } from '../theme/Panel'
import { byQuality, qualities } from '../theme/pages'
import { Heading } from '../theme/texts'

/** Heads a group of prizes: their quality, and their share together. */
export const itemSkinProbability = component(
  { width: 500, height: 68, controllers: { quality: qualities }, sample: { pages: { quality: 'orange' } } },
  <Card row fill padding={[6, 20, 12, 16]}>
    <image src={qualityMark('none', 36)} on={byQuality(qualities, 'quality', one => qualityMark(one, 36))} />
    <Heading name="txt_quality" sample={['传说', 'Legend']} size={26} grow={1} height={44} />
    <Heading name="txt_all_probability" sample="2.5%" size={26} align="right" width={170} height={44} />
  </Card>,
)
