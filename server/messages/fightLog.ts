import { fightlog } from '@/modules/protocol/fightlog'
import { Int64 } from '@/utils/Int64'
import { answering } from '../answering'
import type { Feature } from '../features'
import { fightLog, type LoggedFight } from '../fightLog'
import { int64Of, mapOf, mapOfOne } from '../wire'

function recordOf({ players, ...fight }: LoggedFight) {
  const roles = players.map(({ id, harm, shown, heroes, gem }) => {
    const roleID = int64Of(id)
    const heros = mapOf(heroes.map((hero, at) => [at + 1, hero]))
    const gems = mapOfOne(gem)
    const showData = { ...shown, roleID, showID: String(Int64.NumberToShowID(roleID)), heros, gems }
    return [roleID, { totalHarm: int64Of(harm), showData }] as const
  })
  return { ...fight, roleInfo: mapOf(roles) }
}

const messages = answering(fightlog, {
  __cs__p_role_get_fight_record_battle: (_, { role }) => ({ record: fightLog(role).versus.map(recordOf) }),
  __cs__p_role_get_fight_record_cooperation: (_, { role }) => ({
    record: fightLog(role).cooperation.map(recordOf),
  }),
})

export const feature: Feature = { messages }
