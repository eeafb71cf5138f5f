import { Enum_RANKLIST_TYPE } from '@/modules/protocol/data/enum/activity'
import { HallOfFameTableData } from '@/staticdata/matches'
import { waveOfWeek } from '../cooperation'
import type { Feature } from '../features'
import { sendMail } from '../mailbox'
import { enshrine, hallOfFame, ofRoles, placeOf, ranking } from '../ranks'
import { isResident } from '../roles'
import { trophiesOf } from '../seasons'
import { rowsOf } from '../tables'
import { asAt, mondayOf, startOf, weekOf } from '../time'
import type { World } from '../world'

// The two lists of the rank panel: trophies, and the week's best wave in co-op.

const { RANKLIST_TYPE_BATTLE: BATTLE, RANKLIST_TYPE_COOPRATION: COOPERATION } = Enum_RANKLIST_TYPE

function payHall(world: World, rankType: number): void {
  const all = ranking(world, { rankType })
  for (const { roles, score } of all) {
    const place = placeOf(all, score)
    const row = rowsOf(HallOfFameTableData).find(({ id, num }) => id === rankType && place <= num)
    for (const role of roles)
      if (row && !isResident(role)) sendMail(role, { mailID: row.mailid, values: [place], annex: row.prize })
  }
}

export const feature: Feature = {
  deleted(role) {
    const halls = hallOfFame(role)
    for (const [type, { time, playerMap }] of Object.entries(halls)) {
      const left = Object.values(playerMap).filter(
        ({ role: first, coopRankDataArray: pair = [] }) => ![first, ...pair].some(one => one?.id === role.id),
      )
      halls[Number(type)] = { time, playerMap: Object.fromEntries(left.map((each, at) => [at + 1, each])) }
    }
  },
  worldDay(world) {
    const monday = startOf(mondayOf(weekOf()))
    for (const rankType of [BATTLE, COOPERATION]) {
      const before = hallOfFame(world)[rankType]
      if (before?.time === monday) continue
      // What counts is the last week in which anybody played; a season that has begun since then changes none of its places.
      const end = before ? startOf(mondayOf(weekOf(before.time) + 1)) : monday
      asAt(end - 1, () => {
        enshrine(world, { rankType }, monday)
        // A zone's first halls stand for no week that was played.
        if (before) payHall(world, rankType)
      })
    }
  },
  standings(world, { rankType }) {
    if (rankType === BATTLE) return ofRoles(world, trophiesOf)
    return rankType === COOPERATION ? ofRoles(world, waveOfWeek) : undefined
  },
}
