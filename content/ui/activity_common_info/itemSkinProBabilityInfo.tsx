import { component } from '#views'
import { Body, Note } from '../theme/texts'

/** One prize, and its chance or its number. */
export const itemSkinProBabilityInfo = component(
  { width: 500, height: 44 },
  <row fill padding={[0, 20, 0, 64]}>
    <Body name="txt_skin_name" sample={['传说英雄卡', 'Legend hero card']} size={24} grow={1} height={40} />
    <Note name="txt_num" sample="1.25%" size={24} align="right" width={120} height={40} />
  </row>,
)
