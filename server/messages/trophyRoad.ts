import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as roleMessages } from '@/modules/protocol/role'
import { PrizeKind } from '@/modules/themebox/vos/themeRules'
import { ScoreAchievementTableData } from '@/staticdata/leagues'
import { answering, INVALID } from '../answering'
import { attribute } from '../attributes'
import type { Feature } from '../features'
import { kept } from '../kept'
import { mailAll, paid } from '../prizes'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { themeBoxOf } from '../themeBox'
import { numberMapOf } from '../wire'

/** By step, by kind of reward: 1 once it is taken. */
const takenOf = kept('trophy road', (): Record<number, Record<number, 1>> => ({}))

type Row = typeof PrizeKind.free | typeof PrizeKind.pass

const stepsOf = (role: Role, row: Row) => ({
  prizes: rowsOf(ScoreAchievementTableData)
    .filter(({ needMaxScore }) => attribute(role, Attr.ROLE_ATTR_MAX_SCORE) >= needMaxScore)
    .map(step => ({
      key: step.id,
      prize: row === PrizeKind.free ? step.scoreReward : step.privilegeScoreReward,
    })),
  taken: {
    includes: (id: number) => !!takenOf(role)[id]?.[row],
    push(id: number) {
      takenOf(role)[id] = { ...takenOf(role)[id], [row]: 1 }
    },
  },
})

/** The paid row is open as long as the season's pass. */
themeBoxOf.whenOver((role, { isRecharge }) => {
  if (!isRecharge) return
  mailAll(role, 'trophy_road', () => [stepsOf(role, PrizeKind.pass)])
  tellRoad(role)
})

const dataOf = (role: Role) => ({
  scoreAchievement: numberMapOf(takenOf(role), kinds => ({ takedInfo: numberMapOf<number>(kinds) })),
})

const tellRoad = (role: Role): void => tell(role, roleMessages.Role_SynScoreAchievementData, dataOf(role))

const messages = answering(roleMessages, {
  __cs__p_role_take_score_achievement({ type, id }, { role }) {
    if (type !== PrizeKind.free && type !== PrizeKind.pass) return INVALID
    if (type === PrizeKind.pass && !themeBoxOf(role).isRecharge) return { errorcode: Refusal.locked }
    return { type, id, ...paid(role, stepsOf(role, type), id, () => tellRoad(role)) }
  },
})

export const feature: Feature = { messages, roleData: dataOf }
