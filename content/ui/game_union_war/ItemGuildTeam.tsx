import { component } from '#views'
import { groove } from '../../art/frames'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemBtnTeam } from '../basic_component/ItemBtnTeam'
import { ItemFightValue } from '../basic_component/ItemFightValue'
import { ItemLegendStone } from '../basic_component/ItemLegendStone'
import { HeroRow } from '../theme/HeroRow'

/** One of three teams, to choose it for a battle. */
export const ItemGuildTeam = component(
  { width: 608, height: 236 },
  <column fill gap={6} padding={[14, 14, 10, 14]}>
    <image fill src={groove()} />
    <row gap={6} height={78}>
      <list
        name="list_select_team"
        of={ItemBtnTeam}
        layout="row"
        gap={4}
        scroll={false}
        width={238}
        height={76}
        sample={3}
      />
      <ItemFightValue name="itemFightValue" />
      <ButtonSecond name="btn_team" title={['编辑', 'Edit']} grow={1} height={68} />
    </row>
    <stack height={122}>
      <HeroRow name="list_hero" gap={6} width={544} left={-30} top={0} scale={0.89} />
      <ItemLegendStone name="item_gem" right={-10} top={-10} scale={0.78} />
    </stack>
  </column>,
)
