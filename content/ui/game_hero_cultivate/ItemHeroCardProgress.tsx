import { component } from '#views'
import { icon } from '../../art/icons'
import { CheckBoxCommon } from '../basic_component/CheckBoxCommon'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Amount } from '../theme/Amount'
import { ItemCostPrize } from './ItemCostPrize'

/**
 * What a level of a hero or of a skill costs, right over the button that pays it: cards, the rest, and above them piths for
 * missing cards.
 */
export const ItemHeroCardProgress = component(
  { width: 608, height: 104 },
  <column live fill justify="end" gap={4}>
    <group name="pith_offer" row gap={8} height={48} padding={[0, 8, 0, 8]}>
      <CheckBoxCommon name="checkbox" pages={{ ground: 'dark' }} grow={1} />
      <Amount text="txt_pith" icon="loader_pith" picture={icon('crystal-ball')} sample="250" width={100} />
    </group>
    <row live gap={8} height={50} justify="center">
      <loader name="loader_card" width={48} height={48} sample={icon('ninja', 48)} />
      <ProgressCommon name="bar" width={170} sample={{ title: '7/10' }} />
      <list
        name="cost_list"
        of={ItemCostPrize}
        layout="row"
        scroll={false}
        width={312}
        height={48}
        sample={2}
      />
    </row>
  </column>,
)
