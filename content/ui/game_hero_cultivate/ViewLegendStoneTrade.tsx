import { component } from '#views'
import { Empty } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { ItemHeroSkinResolve } from './ItemHeroSkinResolve'

/** Spare shards or dust, and what becomes of them. */
export const ViewLegendStoneTrade = component(
  { controllers: { state: ['trades', 'none'] } },
  <Panel titleName="txt_title" sample="legend_gem_resolve" tint="purple">
    <list name="item_list" of={ItemHeroSkinResolve} gap={8} grow={1} height={280} sample={2} />
    <Empty picture="gem-stone" text="legend_gem_no_spare" show={{ state: 'none' }} />
  </Panel>,
)
