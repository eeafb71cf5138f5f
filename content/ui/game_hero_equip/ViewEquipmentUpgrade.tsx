import { component } from '#views'
import { icon } from '../../art/icons'
import { Panel } from '../theme/Panel'
import { ItemEquipmentUpgrade } from './ItemEquipmentUpgrade'

/** The relics of one hero. */
export const ViewEquipmentUpgrade = component(
  {},
  <Panel titleName="txt_title" sample="Fire Wizard" tint="purple" gap={4}>
    <loader name="loader_hero" width={150} height={150} alignSelf="center" sample={icon('ninja', 150)} />
    <ItemEquipmentUpgrade name="item_upgrade" />
  </Panel>,
)
