import { component } from '#views'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { ItemSlot } from '../theme/cells'
import { Card } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'

/** A row of the task list: the month card, to be bought or to pay its daily prize. */
export const ItemTaskMonthCard = component(
  { width: 540, height: 124 },
  <Card row fill look="warm" gap={12} padding={[10, 14, 16, 14]}>
    <ItemSlot />
    <column grow={1} gap={2}>
      <Heading name="txt_title" sample={['月卡', 'Month card']} size={24} height={34} />
      <Body
        name="txt_info"
        sample={['立得300钻石，30天每天领取', '300 diamonds now, and this for 30 days']}
        size={20}
        height={58}
      />
    </column>
    <ButtonPrice name="btn_buy" forMoney sample={{ title: ['续费 30元', 'Renew ¥30'] }} width={136} />
  </Card>,
)
