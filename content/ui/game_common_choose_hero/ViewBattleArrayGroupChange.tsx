import { component } from '#views'
import { TeamsPage } from '../theme/teams'
import { ItemArrayTab } from './ItemArrayTab'

/** Fills the three line-ups of a league match. */
export const ViewBattleArrayGroupChange = component(
  { width: 640, height: 1136 },
  <TeamsPage
    button="btn_match"
    label={['开始匹配', 'Find match']}
    tabs={<list name="list_team" of={ItemArrayTab} layout="row" gap={8} height={80} sample={3} />}
  />,
)
