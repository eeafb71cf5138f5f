import { ButtonPrice } from '../basic_component/ButtonPrice'
import { ItemSlot } from '../theme/cells'
import { eventPage } from '../theme/events'
import { DropList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'

/** Seven prizes for one coin; the fourth is the best. */
export const ViewFirstRMBChargeTimeLimit = eventPage(
  {
    face: { colour: '#f0a81c', host: 'pixiu', picture: 'money-bag', motif: ['coin', 'sparkles'] },
    title: 'one_yuan_title',
    line: 'first_charge_tips',
    alone: true,
  },
  <column grow={1} justify="center" gap={36}>
    <Card look="warm" align="center" padding={[24, 16, 40, 16]} gap={20}>
      <Heading
        text={['七份好礼，只此一次', 'Seven gifts, just this once']}
        size={32}
        align="center"
        width={540}
      />
      <stack width={200} height={200}>
        <ItemSlot name="item_featured" scale={2} />
      </stack>
      <DropList layout="grid" align="center" gap={20} scroll={false} width={330} height={204} />
    </Card>
    <Foot>
      <ButtonPrice name="btn_buy" forMoney width={340} sample={{ title: '¥1' }} />
    </Foot>
  </column>,
)
