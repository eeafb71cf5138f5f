import { FightType } from '@/modules/battle/base/fightTypes'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { attribute } from '../attributes'
import type { Dice } from '../dice'
import type { Feature } from '../features'
import { ladderOf, ladderToday } from '../ladder'
import type { Role } from '../roles'
import { mapOf } from '../wire'

/** As many battles as its trophies would have taken. */
function invent(role: Role, seeded: Dice): void {
  const winNum = Math.ceil(attribute(role, Attr.ROLE_ATTR_SCORE) / 20)
  Object.assign(ladderOf(role).tally, { winNum, lostNum: seeded.between(winNum >> 2, winNum) })
}

export const feature: Feature = {
  information(role) {
    const { battlesOfDay, videoBonuses, firstWin } = ladderToday(role)
    return {
      fightData: { typeData: mapOf([[FightType.ladder, { additionalDayNum: videoBonuses }]]) },
      dailyBattleTimes: battlesOfDay,
      dayFirstIsWin: firstWin !== 'none',
      dayFirstWinNum: firstWin === 'settled' ? 1 : 0,
    }
  },
  veteran: invent,
  resident: invent,
}
