import { FightType } from '@/modules/battle/base/fightTypes'
import { TEAM_SIZE } from '@/modules/battle/base/rules'
import { HeroQuality } from '@/modules/item_datas/itemKinds'
import { LIVES } from '@/modules/playassemble/lives'
import { activity } from '@/modules/protocol/activity'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { RandomArenaRewardTableData } from '@/staticdata/matches'
import { settings } from '../../content/settings'
import { answering } from '../answering'
import { attribute } from '../attributes'
import { give, take } from '../bag'
import { dice } from '../dice'
import { summed } from '../drops'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, refused, rowsIn, runsOf } from '../events/runs'
import type { Feature } from '../features'
import { drawDeck, ownableHeroes } from '../fighters'
import { openMatchOf } from '../matches/Match'
import { paid, reachedBy, takeAll } from '../prizes'
import { type Role, tell } from '../roles'
import { isOpenNow, lent, lentFighter, lentRobot } from '../timedModes'
import { arenaMode, newRun } from '../winRuns'
import { mapOf } from '../wire'

// A fee buys a run: five heroes picked from offers, and battles until the top win count or the third loss.

const KIND = 'RANDOMARENA'
const OFFERED = 3

const noRun = () => ({
  ...newRun(),
  claimed: [] as number[],
  isTicket: false,
  selectHeroID: [] as number[],
  offerHeroID: [] as number[],
})
const runOf = keptForRun('random arena', noRun, 'by its kind')
const today = keptForRun(
  'random arena day',
  () => ({ dayNum: 0 }),
  'nothing',
  run => run.day,
)

const goalsOf = (run: Run) =>
  rowsIn(run, RandomArenaRewardTableData).map(row => ({ need: row.num, prize: row.reward }))

function isOver(role: Role, run: Run): boolean {
  const { winNum, failNum } = runOf(role, run)
  return failNum >= LIVES || winNum >= goalsOf(run).at(-1)!.need
}

/** Even the prize for no win needs a run. */
const reached = (role: Role, run: Run) => {
  const { isTicket, winNum, claimed } = runOf(role, run)
  return reachedBy(isTicket ? winNum : -1, goalsOf(run), claimed)
}

function dataOf(role: Role, run: Run) {
  const { claimed, revivals: _, ...record } = runOf(role, run)
  return {
    activityID: run.id,
    _data: { ...record, ...today(role, run), reward: mapOf(claimed.map(wins => [wins, 1])) },
  }
}

const tellData = (role: Role, run: Run): void =>
  tell(role, activity.Activity_GetRandomArenaData, dataOf(role, run))

function offer(picked: readonly number[]): number[] {
  const left = ownableHeroes().flatMap(({ id }) => (picked.includes(id) ? [] : id))
  return picked.length < TEAM_SIZE ? dice.someOf(left, OFFERED) : []
}

onEvents(KIND, { reached })

const inRun = answeringIn(KIND, activity, {
  __cs__p_activity_takerandomarenaticket(_, role, run) {
    if (runOf(role, run).isTicket) return refused(Refusal.taken)
    if (attribute(role, Attr.ROLE_ATTR_SCORE) < run.row.param4) return refused(Refusal.notReached)
    if (today(role, run).dayNum >= settings.randomArena_day_num.value) return refused(Refusal.limit)
    if (!isOpenNow(run)) return refused(Refusal.closed)
    const { randomArenaFirstCost: ticket, randomArenaSecondCost: fee } = run.row
    const isPaid = (ticket.length && take(role, ticket)) || take(role, fee)
    if (!isPaid) return refused(Refusal.lacking)
    today(role, run).dayNum++
    Object.assign(runOf(role, run), { isTicket: true, offerHeroID: offer([]) })
    tellData(role, run)
    return {}
  },

  /** The request names all that are picked; only the last is new. */
  __cs__p_activity_uprandomarenahero({ selectHeroID }, role, run) {
    const record = runOf(role, run)
    const id = selectHeroID[record.selectHeroID.length]
    if (!record.offerHeroID.includes(id)) return refused(Refusal.invalid)
    record.selectHeroID.push(id)
    record.offerHeroID = offer(record.selectHeroID)
    tellData(role, run)
    return {}
  },

  __cs__p_activity_receiverandomarenaprize: ({ winNum }, role, run) =>
    paid(role, reached(role, run), winNum, () => tellData(role, run)),

  __cs__p_activity_randomarenagiveup(_, role, run) {
    if (openMatchOf(role)) return refused(Refusal.busy)
    if (!runOf(role, run).isTicket) return refused(Refusal.notAllowed)
    runOf(role, run).failNum = LIVES
    tellData(role, run)
    return {}
  },

  __cs__p_activity_randomarenaend({ type }, role, run) {
    if (!isOver(role, run)) return refused(Refusal.notAllowed)
    const rewards = summed(takeAll(reached(role, run)))
    give(role, rewards)
    Object.assign(runOf(role, run), noRun())
    tellData(role, run)
    return { type, rewards }
  },
})

const messages = [
  ...inRun,
  ...answering(activity, {
    __cs__p_activity_getrandomarenadata(_, { role }) {
      const [first, ...others] = runsOf(role, KIND)
      for (const run of others) tellData(role, run)
      return first ? dataOf(role, first) : { errorcode: Refusal.closed }
    },
  }),
]

export const feature: Feature = { messages }

export const mode = arenaMode({
  fightType: FightType.randomArena,
  kind: KIND,
  runOf,
  tell: tellData,
  refusal: (role, run) =>
    runOf(role, run).selectHeroID.length < TEAM_SIZE
      ? Refusal.locked
      : isOver(role, run)
        ? Refusal.limit
        : undefined,
  fighter: (role, run) =>
    lentFighter(
      role,
      FightType.randomArena,
      runOf(role, run).selectHeroID.map(id => lent(id)),
    ),
  fillIn: ({ fighter }) =>
    lentRobot(
      fighter,
      drawDeck(HeroQuality.legend, dice).map(id => lent(id)),
    ),
})
