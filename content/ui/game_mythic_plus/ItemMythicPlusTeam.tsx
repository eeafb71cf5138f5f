import { component } from '#views'
import { ItemSmallGem } from '../basic_component/ItemSmallGem'
import { HeroRow } from '../theme/leagues'

/** The heroes and the gem with which a player has run. */
export const ItemMythicPlusTeam = component(
  { width: 300, height: 56, controllers: { gem: ['no gem', 'gem'] }, sample: { pages: { gem: 'gem' } } },
  <row fill gap={4}>
    <stack width={252} height={56}>
      <HeroRow name="list_heros" center width={560} scale={0.45} />
    </stack>
    <stack width={44} height={56}>
      <ItemSmallGem name="item_gem" center scale={0.6} show={{ gem: 'gem' }} />
    </stack>
  </row>,
)
