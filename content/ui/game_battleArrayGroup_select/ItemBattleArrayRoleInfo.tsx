import { component } from '#views'
import { RivalCard, RoundMarks, sidePages } from '../theme/leagues'

/** A player, and how their rounds have ended. */
export const ItemBattleArrayRoleInfo = component(
  { width: 608, height: 104, controllers: sidePages },
  <RivalCard>
    <RoundMarks name="list_result" />
  </RivalCard>,
)
