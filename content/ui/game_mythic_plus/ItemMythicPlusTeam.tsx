import { component } from '#views'
import { ItemSmallGem } from '../basic_component/ItemSmallGem'
import { HeroRow } from '../theme/HeroRow'

/** The heroes and the gem with which a player has run. */
export const ItemMythicPlusTeam = component(
  { width: 336, height: 62, controllers: { gem: ['no gem', 'gem'] }, sample: { pages: { gem: 'gem' } } },
  <row fill gap={4}>
    <stack width={280} height={62}>
      <HeroRow name="list_heros" center width={560} scale={0.5} />
    </stack>
    <stack width={50} height={62}>
      <ItemSmallGem name="item_gem" center scale={0.68} show={{ gem: 'gem' }} />
    </stack>
  </row>,
)
