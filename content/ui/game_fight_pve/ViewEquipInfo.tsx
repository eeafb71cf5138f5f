import { component } from '#views'
import { Sheet } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'
import { ItemPveEquipIcon } from './ItemPveEquipIcon'

/** A piece of the bag, and what each of its levels has added. */
export const ViewEquipInfo = component(
  { width: 540, height: 360 },
  <Sheet fill gap={8}>
    <row gap={16} height={92}>
      <ItemPveEquipIcon name="item_equip" />
      <Heading name="txt_name" sample={['专注透镜', 'Lens of Focus']} size={32} grow={1} height={50} />
    </row>
    <Body
      name="txt_des"
      sample={['战士暴击率 +12%', 'Warriors: +12% crit rate']}
      size={22}
      valign={undefined}
      grow={1}
    />
  </Sheet>,
)
