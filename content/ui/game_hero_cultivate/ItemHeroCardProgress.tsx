import { component } from '#views'
import { icon } from '../../art/icons'
import { CheckBoxCommon } from '../basic_component/CheckBoxCommon'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Amount } from '../theme/Amount'
import { ItemCostPrize } from './ItemCostPrize'

/** What a level of a hero or of a skill costs, on dark ground: cards, the rest, and piths for missing cards. */
export const ItemHeroCardProgress = component(
  { width: 608, height: 104 },
  <column fill padding={[0, 8, 0, 8]}>
    <row gap={8} height={48}>
      <loader name="loader_card" width={48} height={48} sample={icon('ninja', 48)} />
      <ProgressCommon name="bar" grow={1} width={160} sample={{ title: '7/10' }} />
      <list
        name="cost_list"
        of={ItemCostPrize}
        layout="row"
        scroll={false}
        width={280}
        height={48}
        sample={2}
      />
    </row>
    <row gap={8}>
      <CheckBoxCommon name="checkbox" pages={{ ground: 'dark' }} grow={1} />
      <Amount text="txt_pith" icon="loader_pith" picture={icon('crystal-ball')} sample="250" width={100} />
    </row>
  </column>,
)
