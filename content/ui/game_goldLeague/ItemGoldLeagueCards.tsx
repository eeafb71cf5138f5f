import { component } from '#views'
import { ProgressCommon } from '../basic_component/ProgressCommon'

/** Under a hero of the team: its cards for the next level. */
export const ItemGoldLeagueCards = component(
  { width: 104, height: 30 },
  <ProgressCommon name="bar" left={0} top={0} width={104} height={28} sample={{ title: '7/10' }} />,
)
