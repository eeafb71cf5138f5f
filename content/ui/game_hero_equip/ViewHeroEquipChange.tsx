import { component } from '#views'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemAttr } from '../basic_component/ItemAttr'
import { Foot } from '../theme/Page'
import { Card, Panel } from '../theme/Panel'
import { Body } from '../theme/texts'
import { ItemEquipSuit } from './ItemEquipSuit'
import { ItemEquipSummary } from './ItemEquipSummary'

/** The worn piece above the one that would take its place; below, what either does beyond its attributes. */
export const ViewHeroEquipChange = component(
  { controllers: { has_suit: ['no suit', 'suit'], has_effect: ['no effect', 'effect'] } },
  <column live gap={4}>
    <Panel title="item_hero_equip_change_txt_info" gap={4} padding={[12, 20, 12, 20]}>
      <ItemEquipSummary name="item_wear" />
      <image src={mark('down', 40, theme.tints.green[0])} alignSelf="center" />
      <ItemEquipSummary name="item_change" />
      <list name="attr_list" of={ItemAttr} stretch scroll={false} height={132} sample={3} />
      <Foot>
        <ButtonSecond name="btn_cancel" title="common_cancel" />
        <ButtonMain name="btn_sure" title="answer_replace" />
      </Foot>
    </Panel>
    <Card alignSelf="center" width={532} padding={[10, 16, 10, 16]} show={{ has_effect: 'effect' }}>
      <Body name="txt_effect" sample="gear_info_817516" size={20} align="center" width={500} height={104} />
    </Card>
    <ItemEquipSuit name="item_suit" alignSelf="center" show={{ has_suit: 'suit' }} />
  </column>,
)
