import { FightType } from '@/modules/battle/base/fightTypes'
import { EntryGroup } from '@/modules/playassemble/entryGroups'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as roleMessages } from '@/modules/protocol/role'
import {
  BossRewardOrderHeroTableData,
  BossRewardOrderInfoTableData,
  BossRewardOrderPrizeTableData,
} from '@/staticdata/shop'
import { settings } from '../../content/settings'
import { answering } from '../answering'
import { attribute } from '../attributes'
import { roll } from '../drops'
import { keptForRun, type Run, runsOf } from '../events/runs'
import type { Feature } from '../features'
import { fighterOf, helperFor } from '../fighters'
import { heroesOf } from '../heroes'
import { lineUps } from '../lineUps'
import type { Match, Wish } from '../matches/Match'
import type { Verdict } from '../matches/Mode'
import { tallyOf } from '../matches/tallies'
import { teamFighter } from '../modeTeams'
import { type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { ownOrLent, timedMode } from '../timedModes'
import { mapOf, mapOfOne } from '../wire'

// The host of a room names a boss and leads an army against it. A guest helps with their own team.

const KIND = 'CLIENTUSE'

const orderOf = keptForRun('bounty', () => ({ killBossNum: 0, helpKillBossNum: 0 }), 'nothing')

const bountyOf = (role: Role): Run | undefined =>
  runsOf(role, KIND).find(({ row }) => row.activityTypeClient === EntryGroup.bounty)

const isHost = ({ room }: Wish): boolean => room === 'host'
const bossOf = ({ params: [id] }: Wish) => rowOf(BossRewardOrderInfoTableData, id)
const armyOf = ({ params: [, id] }: Wish) => rowOf(BossRewardOrderHeroTableData, id)
const bossIn = ({ seats }: Match) => bossOf(seats[0].wish)!

function dataOf(role: Role) {
  const run = bountyOf(role)
  if (!run) return {}
  const order = orderOf(role, run)
  const paid = rowsOf(BossRewardOrderPrizeTableData).filter(({ killNum }) => killNum <= order.killBossNum)
  return { bossRewardOrder: { ...order, rewardInfo: mapOf(paid.map(({ id }) => [id, { isReceive: true }])) } }
}

function hostRefusal(role: Role, run: Run, wish: Wish): number | undefined {
  const boss = bossOf(wish)
  const army = armyOf(wish)
  const lock = boss?.unlockHero.find(({ heroTableID }) => heroTableID === army?.id)
  if (!army || !lock || boss?.groupID !== run.row.param1) return Refusal.invalid
  const captain = heroesOf(role).find(({ id }) => id === army.heros[0].heroID)
  if (!captain || captain.level < lock.lockLevel) return Refusal.locked
  return orderOf(role, run).killBossNum < settings.boss_reward_order_kill_num.value
    ? undefined
    : Refusal.limit
}

/** Help beyond the round's limit is welcome, and unpaid. */
function count(role: Role, run: Run, verdict: Verdict) {
  const boss = bossIn(verdict.match)
  const order = orderOf(role, run)
  const hosts = isHost(verdict.own.wish)
  if (!hosts && order.helpKillBossNum >= settings.boss_reward_order_help_kill_num.value) return []
  if (!verdict.isWon) return verdict.hasFought ? roll(hosts ? boss.failKillDropID : boss.failHelpDropID) : []
  order[hosts ? 'killBossNum' : 'helpKillBossNum']++
  const step =
    hosts && rowsOf(BossRewardOrderPrizeTableData).find(({ killNum }) => killNum === order.killBossNum)
  return [
    ...roll(hosts ? boss.successKillDropID : boss.successHelpDropID),
    ...(step ? roll(step.dropid) : []),
  ]
}

const messages = answering(roleMessages, { __cs__p_role_syncbossrewardorder: (_, { role }) => dataOf(role) })

export const feature: Feature = { messages }

export const mode = timedMode({
  fightType: FightType.bountyBoss,
  kind: KIND,
  hasNoQueue: true,
  hasRooms: true,
  roomWaitMs: 1000 * settings.room_helper_wait_time.value,
  fillIn: helperFor,
  activityOf: role => bountyOf(role)?.id,
  refusal(role, run, wish) {
    if (attribute(role, Attr.ROLE_ATTR_SCORE) < settings.boss_reward_order_score.value)
      return Refusal.notReached
    return isHost(wish) ? hostRefusal(role, run, wish) : undefined
  },
  fighter(role, _, wish) {
    if (!isHost(wish)) return fighterOf(role, tallyOf(role, wish.fightType))
    const { chosen } = lineUps(role)
    const heroes = armyOf(wish)!.heros.map(({ heroID, heroLevel }) =>
      ownOrLent(role, heroID, chosen, heroLevel),
    )
    return teamFighter(role, wish.fightType, chosen, heroes)
  },
  extra: (_, match) => ({ bossRewardOrderData: mapOfOne({ bossID: bossIn(match).id }) }),
  end: {
    seconds: Number(settings.battle_sociaty_war_timeout_server.value),
    bossHp: match => bossIn(match).maxHp,
  },
  count,
  tell: role => tell(role, roleMessages.Role_SyncBossRewardOrder, dataOf(role)),
  balance: (_, prize, { isWon }) => ({
    bossRewardOrder: mapOfOne({ prize, isKill: isWon }),
  }),
})
