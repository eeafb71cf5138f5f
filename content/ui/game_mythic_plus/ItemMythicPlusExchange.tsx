import { component } from '#views'
import { ButtonExchange } from '../basic_component/ButtonExchange'
import { ClaimedMark, ItemSlot, paleWhenClaimed } from '../theme/cells'
import { Card } from '../theme/Panel'
import { Body, Note } from '../theme/texts'

/** A ware with its limit. */
export const ItemMythicPlusExchange = component(
  { width: 176, height: 240, controllers: { state: ['on sale', 'level too low', 'claimed'] } },
  <Card fill align="center" gap={4} padding={[14, 8, 18, 8]}>
    <ItemSlot on={paleWhenClaimed} />
    <Note
      name="txt_limit"
      sample={['本周剩余5', '5 left this week']}
      size={18}
      align="center"
      width={160}
      height={40}
    />
    <stack width={160} height={64}>
      <ButtonExchange name="btn_exchange" width={152} height={64} show={{ state: 'on sale' }} />
      <Body
        name="txt_condition"
        sample={['限时通关4级', 'Time level 4']}
        size={22}
        align="center"
        fill
        show={{ state: 'level too low' }}
      />
      <ClaimedMark />
    </stack>
  </Card>,
)
