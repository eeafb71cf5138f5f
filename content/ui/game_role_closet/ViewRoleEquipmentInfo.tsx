import { component } from '#views'
import { theme } from '../../theme'
import { ButtonExchange } from '../basic_component/ButtonExchange'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body, Heading, Note } from '../theme/texts'
import { ItemEquipment } from './ItemEquipment'

/** One fashion: what it gives, and what its next level would. */
export const ViewRoleEquipmentInfo = component(
  { controllers: { mode: ['own', 'top level', 'preview'] } },
  <Panel titleName="txt_title" sample="Mortarboard" tint="purple" gap={8}>
    <row gap={20} align="start">
      <ItemEquipment name="item_fashion" />
      <column grow={1}>
        <Heading name="txt_charm" sample="Charm 60" height={40} />
        <Body name="txt_crit" sample="Crit damage +2.4%" color={theme.tints.green[2]} height={36} />
        <Note text={['拥有即生效', 'Works even when not worn']} height={30} />
      </column>
    </row>
    <Body name="txt_next" sample="Lv.3: Charm 60  Crit damage +2.4%" align="center" show={{ mode: 'own' }} />
    <Foot live>
      <Heading text={['升级', 'Level up']} size={22} show={{ mode: 'own' }} />
      <ButtonExchange name="btn_upgrade" width={170} show={{ mode: 'own' }} />
      <ButtonMain
        name="btn_use_equipment"
        sample={{ title: 'closet_take_off' }}
        show={{ mode: ['own', 'top level'] }}
      />
      <Note text="fashion_source" size={24} show={{ mode: 'preview' }} />
    </Foot>
  </Panel>,
)
