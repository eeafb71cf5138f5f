import { FightType } from '../../src/modules/battle/base/fightTypes'
import { BattleArrayGroupByFightTypeTableData, BattleArrayTableData } from '../../src/staticdata/towers'
import { THREE_TEAMS } from '../leagues'
import { rows } from '../rows'

// The three line-ups of league matches. Both leagues play with the same ones.

const LEAGUES = 1
const ARRAYS = [6, 7, 8]

export const groups = rows(
  BattleArrayGroupByFightTypeTableData,
  [FightType.goldLeague, FightType.kingsLeague, THREE_TEAMS].map(id => ({
    id,
    battleArrayGroupID: LEAGUES,
    minHeroNum: 5 * ARRAYS.length,
  })),
)

export const arrays = rows(
  BattleArrayTableData,
  ARRAYS.map((arrayID, at) => ({
    arrayID,
    arrayGroup: LEAGUES,
    teamId: at + 1,
    order: arrayID,
    canDown: true,
  })),
)
