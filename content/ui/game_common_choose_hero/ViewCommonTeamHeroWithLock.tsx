import { component } from '#views'
import { TeamsPage } from '../theme/teams'

/** Fills several teams at once; locked ones can't be changed. */
export const ViewCommonTeamHeroWithLock = component(
  { width: 640, height: 1136 },
  <TeamsPage button="btn_lock" label={['保存队伍', 'Save teams']} />,
)
