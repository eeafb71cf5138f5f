import { component } from '#views'
import { ItemPartnerExplore } from './ItemPartnerExplore'

/** A scene over its partners: the hero page's tab, and a panel of its own. */
export const ItemPartnerScene = component(
  { width: 522, height: 790 },
  <column fill gap={8} padding={[8, 0, 0, 0]}>
    <loader name="loader_scene" height={190} />
    <list name="list_info" of={ItemPartnerExplore} gap={6} grow={1} stretch selection="none" sample={3} />
  </column>,
)
