import { component } from '#views'
import { ItemFightValue } from '../basic_component/ItemFightValue'
import { ItemRoleFigure } from '../basic_component/ItemRoleFigure'
import { Panel } from '../theme/Panel'
import { PositionTabs, positionPages } from '../theme/positions'
import { Body } from '../theme/texts'
import { PartnerButtons, TeamWithGem } from '../theme/timedModes'

/** Before a duel: the team, the position, and with whom. */
export const ViewDuelMatch = component(
  { width: 624, height: 700, controllers: { type: positionPages } },
  <Panel fill title="event_10401" tint="purple" padding={[16, 8, 16, 8]} gap={12}>
    <stack height={116}>
      <ItemRoleFigure name="item_role" scale={0.58} left={130} top={-36} touchable={false} />
      <ItemFightValue name="itemFightValue" left={250} top={40} />
    </stack>
    <TeamWithGem margin={[0, 10, 0, 10]} />
    <Body text="duel_match_txt_pk_info" size={22} align="center" height={40} />
    <PositionTabs controller="type" />
    <PartnerButtons />
  </Panel>,
)
