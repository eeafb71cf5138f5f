import { FightType } from '../../src/modules/battle/base/fightTypes'
import { ActivityCarnivalTableData } from '../../src/staticdata/activityRecharges'
import { drops } from '../drops'
import parties from '../events/weekParty'
import { Good } from '../prizes'
import { item, rows } from '../rows'

const FAVOUR = 752_000

export const favours = drops([{ id: FAVOUR, sure: [item(Good.stone, 3)] }])

export const partyRows = rows(
  ActivityCarnivalTableData,
  parties.map(({ id }) => ({
    id,
    fightTypes: [FightType.ladder, FightType.cooperation],
    dropId: FAVOUR,
    dailyRewardTimes: 5,
  })),
)
