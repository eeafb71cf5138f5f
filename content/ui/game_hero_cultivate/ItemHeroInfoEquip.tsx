import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Foot } from '../theme/Page'
import { ItemHeroEquipPosAttr } from './ItemHeroEquipPosAttr'

/** The tab with what a hero wears. */
export const ItemHeroInfoEquip = component(
  { width: 608, height: 600 },
  <column fill justify="between">
    <list
      name="list_equip"
      of={ItemHeroEquipPosAttr}
      gap={4}
      scroll={false}
      selection="none"
      height={508}
      sample={4}
    />
    <Foot gap={10}>
      <ButtonSecond name="btn_suit" sample={{ title: 'common_suit_effect' }} width={230} />
      <ButtonSecond name="btn_strip" title="equip_team_strip" width={160} />
      <ButtonMain name="btn_wear" title={['一键穿戴', 'Equip best']} width={198} />
    </Foot>
  </column>,
)
