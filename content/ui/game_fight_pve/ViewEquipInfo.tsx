import { component } from '#views'
import { banner } from '../../art/frames'
import { pointer } from '../../art/marks'
import { Caption, Title } from '../theme/texts'
import { ItemPveEquipIcon } from './ItemPveEquipIcon'

/**
 * A piece of the bag, and what each of its levels has added. Dark, as it often lies on a panel; code fits it to its lines.
 */
export const ViewEquipInfo = component(
  { width: 616, height: 360 },
  <column fill gap={8} padding={[38, 36, 38, 36]}>
    <image left={12} right={12} top={14} bottom={10} src={banner('navy')} />
    <image name="points_up" left={40} top={0} src={pointer('up', 'dark')} hidden />
    <image name="points_down" left={40} bottom={0} src={pointer('down', 'dark')} hidden />
    <row gap={16} height={92}>
      <ItemPveEquipIcon name="item_equip" />
      <Title
        name="txt_name"
        sample={['专注透镜', 'Lens of Focus']}
        size={32}
        align={undefined}
        grow={1}
        height={50}
      />
    </row>
    <Caption
      name="txt_des"
      sample={['战士暴击率 +12%', 'Warriors: +12% crit rate']}
      size={22}
      align={undefined}
      valign={undefined}
      fit="height"
      width={544}
    />
  </column>,
)
