import { component } from '#views'
import { groove } from '../../art/frames'
import { ItemPartnerScene } from '../game_hero_cultivate/ItemPartnerScene'
import { Panel } from '../theme/Panel'

/** A scene and its partners, on the dark ground that their headings need. */
export const ViewPartnerExplore = component(
  { width: 570, height: 960 },
  <Panel fill title="partner_tab" gap={8}>
    <column grow={1} align="center" padding={[4, 0, 12, 0]}>
      <image fill src={groove()} />
      <ItemPartnerScene name="item_scene" width={494} grow={1} />
    </column>
  </Panel>,
)
