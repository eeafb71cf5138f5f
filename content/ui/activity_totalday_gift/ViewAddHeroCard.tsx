import { component } from '#views'
import { ItemHeroCultivateListHero } from '../game_hero_cultivate/ItemHeroCultivateListHero'
import { Panel } from '../theme/Panel'

/** The heroes to choose from. */
export const ViewAddHeroCard = component(
  { width: 620, height: 940 },
  <Panel fill title="legend_offer_choose" padding={[16, 8, 12, 8]}>
    <list
      name="item_hero"
      of={ItemHeroCultivateListHero}
      layout="grid"
      align="center"
      gap={8}
      padding={[8, 0, 0, 0]}
      selection="none"
      grow={1}
      sample={12}
    />
  </Panel>,
)
