import { component } from '#views'
import { KeyTabs, OddsByLevel } from '../theme/mythic'
import { Panel } from '../theme/Panel'

/** What every level of a key brings. */
export const ViewMythicPlusPreviewAward = component(
  { width: 600, height: 920 },
  <Panel fill title={['所有等级', 'All levels']}>
    <KeyTabs />
    <OddsByLevel />
  </Panel>,
)
