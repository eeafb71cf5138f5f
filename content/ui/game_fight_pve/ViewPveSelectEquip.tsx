import { component } from '#views'
import { rays } from '../../art/backgrounds'
import { theme } from '../../theme'
import { punch } from '../theme/battle'
import { popIn } from '../theme/motion'
import { Caption, Title } from '../theme/texts'
import { Bag } from '../theme/trials'
import { ButtonSelectEquipRefresh } from './ButtonSelectEquipRefresh'
import { ItemSelectEquip } from './ItemSelectEquip'

/** A trophy level is reached: three pieces to choose from, over the bag. */
export const ViewPveSelectEquip = component(
  {
    ...theme.stage,
    transitions: { deal: [...popIn({ child: 'list_equip', ms: 320 }), ...punch('txt_level', 1.5, 400)] },
  },
  <>
    <graph fill color={theme.colours.nightDeep} opacity={0.86} />
    <column center width={600} gap={14} align="center">
      <stack width={600} height={150}>
        <image center src={rays()} width={480} height={480} alpha={0.5} />
        <Title
          name="txt_level"
          sample="Lv.4"
          size={64}
          color={theme.tints.gold[0]}
          center="x"
          top={14}
          width={400}
          height={84}
        />
        <Caption
          name="txt_tips"
          text="pve_select_equip_tips"
          size={30}
          center="x"
          bottom={0}
          width={560}
          height={44}
        />
      </stack>
      <list
        name="list_equip"
        of={ItemSelectEquip}
        gap={12}
        align="center"
        scroll={false}
        selection="none"
        width={600}
        height={616}
        sample={3}
      />
      <ButtonSelectEquipRefresh name="button_refresh" />
      <Bag name="list_bag" width={540} margin={[10, 0, 0, 0]} />
    </column>
  </>,
)
