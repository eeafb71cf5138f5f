import { component } from '#views'
import { theme } from '../../theme'
import { ButtonDropDown } from '../basic_component/ButtonDropDown'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { EquipGrid } from '../theme/EquipGrid'
import { Empty } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body } from '../theme/texts'

/** All equipment of the player. */
export const ViewHeroEquipBag = component(
  { controllers: { is_have: ['pieces', 'none'], num_color: ['room left', 'full'] } },
  <Panel title="equip_bag" gap={10}>
    <row gap={6}>
      <ButtonDropDown name="check_type" width={173} />
      <ButtonDropDown name="check_arrt" width={173} />
      <ButtonDropDown name="check_quality" width={173} />
    </row>
    <stack height={590}>
      <EquipGrid fill />
      <Empty picture="package" text="equip_none_yet" show={{ is_have: 'none' }} />
    </stack>
    <Foot>
      <Body
        name="txt_num"
        sample="Equipment: 195/500"
        size={24}
        grow={1}
        height={40}
        on={{ num_color: { full: { color: theme.colours.redPoint } } }}
      />
      <ButtonSecond name="btn_down" title={['全部卸下', 'Unequip all']} width={240} />
    </Foot>
  </Panel>,
)
