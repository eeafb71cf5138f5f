import { FightType } from '../../src/modules/battle/base/fightTypes'
import { ActivityCarnivalTableData } from '../../src/staticdata/activityRecharges'
import { drops } from '../drops'
import parties from '../events/weekParty'
import { COOP_BATTLES } from '../goals'
import { stones } from '../prizes'
import { rows } from '../rows'

const FAVOUR = 752000

export const favours = drops([{ id: FAVOUR, sure: [stones(3)] }])

export const partyRows = rows(
  ActivityCarnivalTableData,
  parties.map(({ id }) => ({
    id,
    fightTypes: [FightType.ladder, ...COOP_BATTLES],
    dropId: FAVOUR,
    dailyRewardTimes: 5,
  })),
)
