import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { ItemPveFightDamagePercent } from './ItemPveFightDamagePercent'

/** What each of the player's heroes has dealt. */
export const ViewPveFightDamagePercent = component(
  { width: 580, height: 820 },
  <Panel fill title={['伤害统计', 'Damage']}>
    <list
      name="list_damage"
      of={ItemPveFightDamagePercent}
      gap={8}
      align="center"
      selection="none"
      grow={1}
      sample={5}
    />
    <Foot>
      <ButtonMain name="btn_ensure" title="common_ensure" width={240} />
    </Foot>
  </Panel>,
)
