import { component } from '#views'
import { rays } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { Panel } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

/** A fashion has gained a level. A tap anywhere closes it. */
export const ViewRoleEquipmentUpGrade = component(
  {},
  <Panel titleName="txt_equipment_name" sample="Mortarboard" tint="gold" close={false} gap={10}>
    <stack height={200}>
      <image center src={rays(theme.tints.gold[1])} width={260} height={260} />
      <loader name="loader_equipment" width={140} height={140} sample={icon('top-hat', 128)} />
    </stack>
    <Heading name="txt_equipment_lv" sample="Lv.3" size={36} align="center" height={48} />
    <row justify="center" gap={12}>
      <Heading text={['魅力', 'Charm']} />
      <Heading name="txt_charm_1" sample="20" align="center" width={60} />
      <image src={mark('right', 40, theme.tints.green[0])} />
      <Heading name="txt_charm_2" sample="40" align="center" color={theme.tints.green[2]} width={60} />
    </row>
    <Note text="UI_describe_38" align="center" />
  </Panel>,
)
