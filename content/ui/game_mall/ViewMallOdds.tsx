import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemExtractTxt } from './ItemExtractTxt'

/** How likely each prize of a draw is. */
export const ViewMallOdds = component(
  { width: 570, height: 720 },
  <Panel fill title={['概率', 'Odds']}>
    <list name="list_odds" of={ItemExtractTxt} gap={6} align="center" selection="none" grow={1} sample={4} />
  </Panel>,
)
