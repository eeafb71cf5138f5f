import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { ItemHeroGoldCard } from './ItemHeroGoldCard'

export const ViewActivityWishingPoolChoice = component(
  {},
  <Panel title={['选择心愿', 'Choose your wish']} tint="purple">
    <list
      name="list_choice"
      of={ItemHeroGoldCard}
      layout="grid"
      align="center"
      gap={14}
      selection="none"
      grow={1}
      height={396}
      sample={6}
    />
    <Foot>
      <ButtonMain name="btn_conform" title={['就是它了', 'This one']} width={280} />
    </Foot>
  </Panel>,
)
