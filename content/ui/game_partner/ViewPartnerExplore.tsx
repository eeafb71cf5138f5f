import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemPartnerExplore } from './ItemPartnerExplore'

/** A scene and its partners. */
export const ViewPartnerExplore = component(
  { width: 570, height: 960 },
  <Panel fill title={['伙伴探险', 'Partners']} gap={8}>
    <loader name="loader_scene" height={190} />
    <list
      name="list_info"
      of={ItemPartnerExplore}
      gap={6}
      grow={1}
      align="center"
      selection="none"
      sample={3}
    />
  </Panel>,
)
