import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as roleMessages } from '@/modules/protocol/role'
import { PrizeKind } from '@/modules/themebox/vos/themeRules'
import { ScoreAchievementTableData } from '@/staticdata/leagues'
import { answering, DONE } from '../answering'
import { attribute } from '../attributes'
import { give } from '../bag'
import type { Feature } from '../features'
import { kept, type Role, tell } from '../roles'
import { rowOf } from '../tables'
import { themeBoxOf } from '../themeBox'
import { mapOf, numberMapOf } from '../wire'

/** By step, by kind of reward: 1 once it is taken. */
const takenOf = kept('trophy road', (): Record<number, Record<number, 1>> => ({}))

const dataOf = (role: Role) => ({
  scoreAchievement: mapOf(
    Object.entries(takenOf(role)).map(([id, kinds]) => [
      Number(id),
      { takedInfo: numberMapOf<number>(kinds) },
    ]),
  ),
})

const messages = answering(roleMessages, {
  __cs__p_role_take_score_achievement({ type, id }, { role }) {
    const row = rowOf(ScoreAchievementTableData, id)
    const taken = takenOf(role)
    if (!row || (type !== PrizeKind.free && type !== PrizeKind.pass)) return { errorcode: Refusal.invalid }
    if (attribute(role, Attr.ROLE_ATTR_MAX_SCORE) < row.needMaxScore) return { errorcode: Refusal.notReached }
    if (type === PrizeKind.pass && !themeBoxOf(role).isRecharge) return { errorcode: Refusal.locked }
    if (taken[id]?.[type]) return { errorcode: Refusal.taken }
    taken[id] = { ...taken[id], [type]: 1 }
    give(role, type === PrizeKind.free ? row.scoreReward : row.privilegeScoreReward)
    tell(role, roleMessages.Role_SynScoreAchievementData, dataOf(role))
    return { ...DONE, type, id }
  },
})

export const feature: Feature = { messages, roleData: dataOf }
