import { component } from '#views'
import { Panel } from '../theme/Panel'
import { PositionTabs, positionPages } from '../theme/positions'
import { Body } from '../theme/texts'
import { PartnerButtons, TeamWithGem } from '../theme/timedModes'

/** Before a hunt: the team, the position, and with whom. */
export const ViewHuntingMatch = component(
  { width: 624, height: 560, controllers: { pos: positionPages } },
  <Panel fill title="event_10201" tint="green" padding={[16, 8, 16, 8]} gap={12}>
    <TeamWithGem margin={[0, 10, 0, 10]} />
    <Body text="hunting_pve_text_match_info" size={22} align="center" height={40} />
    <PositionTabs controller="pos" />
    <PartnerButtons />
  </Panel>,
)
