import { component } from '#views'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { CheckBoxMiddle } from '../basic_component/CheckBoxMiddle'
import { ItemSlot } from '../theme/cells'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body } from '../theme/texts'

/** Asks before chaos stones stand in for missing material. */
export const ViewEquipmentPopTips = component(
  {},
  <Panel title={['使用混沌石？', 'Use chaos stones?']}>
    <Body text="txt_cost_piece_upgrade" align="center" height={56} />
    <row justify="center" gap={20}>
      <ItemSlot name="item_stones" />
      <image src={mark('right', 48, theme.tints.green[0])} />
      <ItemSlot name="item_material" />
    </row>
    <CheckBoxMiddle
      name="btn_hook"
      title={['今日不再提示', "Don't ask again today"]}
      width={330}
      alignSelf="center"
    />
    <Foot>
      <ButtonMain name="btn_sure" title="answer_use" width={280} />
    </Foot>
  </Panel>,
)
