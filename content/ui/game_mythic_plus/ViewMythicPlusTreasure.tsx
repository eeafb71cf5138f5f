import { component } from '#views'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { TimeLeft } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Heading } from '../theme/texts'
import { ItemMythicPlusKey } from './ItemMythicPlusKey'
import { ItemMythicPlusPrize } from './ItemMythicPlusPrize'

/** Last week's key levels, and the two treasures that they have earned. */
export const ViewMythicPlusTreasure = component(
  {},
  <Panel width={600} tint="gold" title={['每周宝藏', 'Weekly treasure']} gap={10}>
    <row height={48}>
      <Heading text={['上周的钥匙', "Last week's keys"]} grow={1} height={40} />
      <TimeLeft width={190} justify="end" />
    </row>
    <list
      name="list_key"
      of={ItemMythicPlusKey}
      layout="row"
      align="center"
      gap={4}
      scroll={false}
      selection="none"
      height={150}
      sample={5}
    />
    <ItemMythicPlusPrize name="item_max" title="mythic_plus_treasure_priview_max_title" alignSelf="center" />
    <ItemMythicPlusPrize name="item_min" title="mythic_plus_treasure_priview_min_title" alignSelf="center" />
    <Foot>
      <ButtonSecond name="btn_preview" title={['下周宝藏', 'Next week']} width={280} />
    </Foot>
  </Panel>,
)
