import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonLeft } from '../basic_component/ButtonLeft'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonRight } from '../basic_component/ButtonRight'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemAttr } from '../basic_component/ItemAttr'
import { Foot } from '../theme/Page'
import { Card, Panel, Sheet } from '../theme/Panel'
import { Body } from '../theme/texts'
import { ItemEquip } from './ItemEquip'
import { ItemEquipSuit } from './ItemEquipSuit'
import { ItemEquipSummary } from './ItemEquipSummary'

/** All about one piece; below it, what else its wearer has on. */
export const ViewHeroEquipInfo = component(
  { controllers: { has_suit: ['no suit', 'suit'], wearer: ['nobody', 'worn'] } },
  <column gap={4}>
    <Panel title="UI_describe_42_2" gap={8} padding={[12, 20, 12, 20]}>
      <ItemEquipSummary name="item_summary" />
      {/* Nothing rises here, so the place for that lies beyond the edge. */}
      <list
        name="attr_list"
        of={ItemAttr}
        stretch
        scroll={false}
        height={88}
        margin={[0, -136, 0, 0]}
        sample={2}
      />
      <stack height={348}>
        <ItemEquipSuit name="item_suit" show={{ has_suit: 'suit' }} />
        <Card fill align="center" justify="center" show={{ has_suit: 'no suit' }}>
          <loader name="loader_piece" width={170} height={170} sample={icon('axe', 170)} />
          <Body name="txt_info" sample="gear_info_817516" size={22} align="center" width={490} height={100} />
        </Card>
      </stack>
      <row live justify="center" gap={8} height={76}>
        <ButtonSecond name="btn_lock" sample={{ title: 'equip_unlock' }} width={120} />
        <ButtonSecond name="btn_reset" title={['重置', 'Reset']} width={116} />
        <ButtonSecond name="btn_forge" title={['升星', 'Forge']} width={116} />
        <ButtonMain name="btn_strong" title={['强化', 'Strengthen']} width={156} />
      </row>
    </Panel>
    <Sheet padding={[14, 12, 16, 12]} gap={8} show={{ wearer: 'worn' }}>
      <row justify="between">
        <ButtonLeft name="btn_left" />
        <list
          name="equip_list"
          of={ItemEquip}
          layout="row"
          gap={4}
          align="center"
          scroll={false}
          selection="none"
          width={420}
          height={100}
          sample={4}
        />
        <ButtonRight name="btn_right" />
      </row>
      <Foot>
        <ButtonSecond name="btn_down" title={['卸下', 'Unequip']} width={220} />
        <ButtonSecond name="btn_change" title={['更换', 'Change']} width={220} />
      </Foot>
    </Sheet>
  </column>,
)
