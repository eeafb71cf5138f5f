import { component } from '#views'
import { qualityMark } from '../../art/marks'
import { byQuality, qualities } from '../theme/pages'
import { Heading } from '../theme/texts'

/** Heads a group of prizes: their quality, and their share together. */
export const itemSkinProbability = component(
  { width: 500, height: 56, controllers: { quality: qualities }, sample: { pages: { quality: 'orange' } } },
  <row fill gap={12} padding={[8, 20, 0, 18]}>
    <image src={qualityMark('none', 36)} on={byQuality(qualities, 'quality', one => qualityMark(one, 36))} />
    <Heading name="txt_quality" sample={['传说', 'Legend']} size={26} grow={1} height={44} />
    <Heading name="txt_all_probability" sample="2.5%" size={26} align="right" width={170} height={44} />
  </row>,
)
