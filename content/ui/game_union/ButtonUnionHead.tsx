import { button } from '#views'
import { plate } from '../../art/frames'
import { mark } from '../../art/marks'
import { Caption, Quiet } from '../theme/texts'
import { ItemUnionFlagLv } from './ItemUnionFlagLv'

/** The own guild's name; a tap leads to all about it. */
export const ButtonUnionHead = button(
  { width: 608, height: 84, press: 0.98 },
  <row fill gap={14} padding={[0, 20, 4, 116]}>
    <image fill src={plate('navy')} />
    <ItemUnionFlagLv name="item_loder_union" left={12} top={-6} />
    <column grow={1}>
      <Caption name="txt_union_name" sample="Night Watch" size={30} align={undefined} height={40} />
      <Quiet name="txt_online" sample="Online: 8" height={28} />
    </column>
    <Caption text={['详情', 'Details']} size={22} />
    <image src={mark('right', 32)} />
  </row>,
)
