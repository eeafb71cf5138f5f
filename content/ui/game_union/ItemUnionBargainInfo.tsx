import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Caption, Count, Quiet } from '../theme/texts'

/** One member's cut. */
export const ItemUnionBargainInfo = component(
  { width: 580, height: 44, controllers: { is_buy: ['not bought', 'bought'] } },
  <row fill gap={10}>
    <Quiet name="txt_number" sample="1" align="center" width={36} height={32} />
    <Caption name="txt_name" sample="小火龙勇士" size={22} align={undefined} grow={1} height={34} />
    <Caption
      text={['已购买', 'Bought']}
      size={20}
      color={theme.tints.green[0]}
      width={116}
      height={34}
      show={{ is_buy: 'bought' }}
    />
    <image src={icon('scissors', 28)} />
    <Count name="txt_bargain_num" sample="-45" size={24} color={theme.tints.gold[0]} width={64} height={34} />
  </row>,
)
