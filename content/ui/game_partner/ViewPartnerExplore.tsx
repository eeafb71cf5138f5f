import { component } from '#views'
import { ItemPartnerScene } from '../game_hero_cultivate/ItemPartnerScene'
import { Panel } from '../theme/Panel'

/** A scene and its partners. */
export const ViewPartnerExplore = component(
  { width: 570, height: 960 },
  <Panel fill title="partner_tab" gap={8}>
    <ItemPartnerScene name="item_scene" grow={1} />
  </Panel>,
)
