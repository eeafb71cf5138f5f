import { component } from '#views'
import { ButtonExchange } from '../basic_component/ButtonExchange'
import { ClaimedMark, ItemSlot, paleWhenClaimed } from '../theme/cells'
import { GoodsName } from '../theme/goods'
import { Card } from '../theme/Panel'
import { Body } from '../theme/texts'

/** A ware with its limit. */
export const ItemMythicPlusExchange = component(
  { width: 176, height: 256, controllers: { state: ['on sale', 'level too low', 'claimed'] } },
  <Card fill align="center" gap={6} padding={[8, 4, 18, 4]}>
    <GoodsName stock="txt_limit" width={164} />
    <ItemSlot on={paleWhenClaimed} />
    <stack width={160} height={64}>
      <ButtonExchange name="btn_exchange" width={152} height={64} show={{ state: 'on sale' }} />
      <Body
        name="txt_condition"
        sample={['限时通关7级', 'Beat level 7 in time']}
        size={22}
        align="center"
        center
        width={134}
        height={64}
        show={{ state: 'level too low' }}
      />
      <ClaimedMark />
    </stack>
  </Card>,
)
