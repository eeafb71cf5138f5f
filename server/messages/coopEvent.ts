import { FightType } from '@/modules/battle/base/fightTypes'
import { cooperationHours } from '@/modules/playassemble/hours'
import { activity } from '@/modules/protocol/activity'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import {
  CooprationActivityBuffDetailTableData as Buffs,
  CooprationActivityChallengeTableData as Challenges,
  CooprationActivityTableData,
  CooprationActivityAccumulateTableData as Layers,
  CooprationActivityBuyCountTableData as Purchases,
  CooprationActivityRoundTableData as Rounds,
} from '@/staticdata/matches'
import { item } from '../../content/rows'
import { attribute } from '../attributes'
import { countOf, take } from '../bag'
import { coopVip } from '../cooperation'
import { unnoticed } from '../deeds'
import { onEvents } from '../events/course'
import { joined } from '../events/joined'
import { answeringIn, keptForRun, type Run, refused, rowsIn, runsOf } from '../events/runs'
import type { Feature } from '../features'
import { partnerOrMate } from '../guilds/guildMates'
import type { Wish } from '../matches/Match'
import { lentGem, modeArray, teamFighter, withGem } from '../modeTeams'
import { paid, reachedBy } from '../prizes'
import { type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { now } from '../time'
import { heroMapOf, lent, ownOrLent, timedMode } from '../timedModes'
import { mapOf, mapOfOne } from '../wire'

// Partners with two fixed teams. Their rounds bring tokens, which open layers of prizes.

const KIND = 'COOPERATION'
const BUFF_SECONDS = 6 * 3600

const recordOf = keptForRun(
  'co-op event',
  () => ({
    teamGroup: 0,
    maxRound: 0,
    challenges: [] as number[],
    layers: [] as number[],
  }),
  'by its kind',
)
const today = keptForRun(
  'co-op event day',
  () => ({ cooperationNum: 0, cooperationWatchAdNum: 0, cooperationBuyNum: 0 }),
  'nothing',
  run => run.day,
)

const rowFor = ({ id }: Pick<Run, 'id'>) => rowOf(CooprationActivityTableData, id)!
const challengesOf = (run: Run) =>
  rowsIn(run, Challenges).map(({ id, neednum: need, prize }) => ({ id, need, prize }))
const layersOf = (run: Run) =>
  rowsIn(run, Layers).map(({ id, neednum: need, prize, companionDrop: drop }) => ({
    id,
    need,
    prize,
    drop,
  }))
const tokenOf = (run: Run): number => rowsIn(run, Layers)[0].parm

const groupOf = (asked: number | undefined): number => (asked ? 1 : 0)
const idsOf = (id: number, group: number) => rowFor({ id })[group ? 'assistTeam' : 'attackTeam']
const arrayOf = (group: number): number => modeArray(FightType.cooperationActivity, group + 1)
const teamOf = (role: Role, run: Run, group: number) =>
  idsOf(run.id, group).map(id => ownOrLent(role, id, arrayOf(group)))
const gemOf = (role: Role, run: Run, group: number) =>
  lentGem(role, rowFor(run)[group ? 'assistGemId' : 'attackGemId'])

/** One for a hero of each team, so many seconds into the round. */
function buffsOf(id: number, seconds: number): number[] {
  const turn = Math.floor(seconds / BUFF_SECONDS)
  const heroes = [0, 1].map(group => idsOf(id, group)[turn % idsOf(id, group).length])
  return rowsOf(Buffs).flatMap(buff => (heroes.includes(buff.heroid) ? buff.id : []))
}

function battlesLeft(role: Role, run: Run): number {
  const day = today(role, run)
  return rowFor(run).daynum + day.cooperationWatchAdNum + day.cooperationBuyNum - day.cooperationNum
}

const isDayOver = (role: Role, run: Run): boolean => today(role, run).cooperationNum >= rowFor(run).daymaxnum

function dataOf(role: Role, run: Run) {
  const { teamGroup, maxRound, challenges, layers } = recordOf(role, run)
  const gem = gemOf(role, run, teamGroup)
  const taken = (goals: { id: number; need: number }[], claimed: number[]) =>
    mapOf(goals.filter(({ need }) => claimed.includes(need)).map(({ id }) => [id, 1]))
  return {
    activityID: run.id,
    teamGroup,
    heroMap: heroMapOf(teamOf(role, run, teamGroup)),
    gemMap: mapOfOne(gem),
    buffID: buffsOf(run.id, now() - run.begin),
    bufftime: BUFF_SECONDS - ((now() - run.begin) % BUFF_SECONDS),
    servieCooperationData: {
      ...today(role, run),
      maxRound,
      cooperationLeftNum: battlesLeft(role, run),
      challengeReward: taken(challengesOf(run), challenges),
      cumulativeLayersReward: taken(layersOf(run), layers),
    },
  }
}

function tellData(role: Role, run: Run): object {
  tell(role, activity.Activity_GetCooperationData, dataOf(role, run))
  return {}
}

const challenges = (role: Role, run: Run) =>
  reachedBy(recordOf(role, run).maxRound, challengesOf(run), recordOf(role, run).challenges)

const layers = (role: Role, run: Run) =>
  reachedBy(countOf(role, tokenOf(run)), layersOf(run), recordOf(role, run).layers)

for (const reached of [challenges, layers]) onEvents(KIND, { reached })

/** Tokens count for their own round only. */
onEvents(KIND, {
  ended: (role, run) => unnoticed(() => take(role, [item(tokenOf(run), countOf(role, tokenOf(run)))])),
})

const needOf = (goals: readonly { id: number; need: number }[], wanted: number): number =>
  goals.find(({ id }) => id === wanted)?.need ?? 0

const messages = answeringIn(KIND, activity, {
  __cs__p_activity_getcooperationdata: (_, role, run) => dataOf(role, run),

  __cs__p_activity_cooperation_selectheroteam({ teamType }, role, run) {
    recordOf(role, run).teamGroup = groupOf(teamType)
    return tellData(role, run)
  },

  __cs__p_activity_receivecooperationchallengereward: ({ rewardID }, role, run) =>
    paid(role, challenges(role, run), needOf(challengesOf(run), rewardID), () => tellData(role, run)),

  __cs__p_activity_receivecooperationcumulativelayersreward: ({ rewardID }, role, run) =>
    paid(role, layers(role, run), needOf(layersOf(run), rewardID), () => tellData(role, run)),

  __cs__p_activity_buycooperationnum(_, role, run) {
    const day = today(role, run)
    const price = rowsIn(run, Purchases).findLast(({ id }) => id <= day.cooperationBuyNum + 1)
    if (battlesLeft(role, run) > 0) return refused(Refusal.notAllowed)
    if (!price || isDayOver(role, run) || day.cooperationBuyNum >= rowFor(run).buynum)
      return refused(Refusal.limit)
    if (!take(role, price.cost)) return refused(Refusal.lacking)
    day.cooperationBuyNum++
    return tellData(role, run)
  },

  __cs__p_activity_addcooperationnum(_, role, run) {
    if (today(role, run).cooperationWatchAdNum >= rowFor(run).addnum) return refused(Refusal.limit)
    today(role, run).cooperationWatchAdNum++
    return tellData(role, run)
  },
})

export const feature: Feature = {
  messages,
  information(role) {
    // It is asked for at the login, before the last round is paid: looking at the next one would forget what waits there.
    const run = runsOf(role, KIND).find(({ id, begin }) => joined(role)[id]?.begin === begin)
    const maxRound = run && recordOf(role, run).maxRound
    return maxRound ? { fightData: { typeData: mapOf([[FightType.cooperationActivity, { maxRound }]]) } } : {}
  },
}

const wishedGroup = ({ params }: Wish): number => groupOf(params[1])

export const mode = timedMode({
  fightType: FightType.cooperationActivity,
  kind: KIND,
  hasRooms: true,
  hours: run => cooperationHours(rowFor(run)),
  refusal(role, run) {
    const isIn = recordOf(role, run).maxRound > 0
    if (!isIn && attribute(role, Attr.ROLE_ATTR_SCORE) < rowFor(run).neednum) return Refusal.notReached
    return battlesLeft(role, run) > 0 && !isDayOver(role, run) ? undefined : Refusal.limit
  },
  // Friends may play what they like.
  fits: (one, other) => !!one.wish.room || wishedGroup(one.wish) !== wishedGroup(other.wish),
  fighter(role, run, wish) {
    const group = wishedGroup(wish)
    const fighter = teamFighter(role, wish.fightType, arrayOf(group), teamOf(role, run, group))
    return withGem(fighter, gemOf(role, run, group))
  },
  fillIn: (own, role) => ({
    ...partnerOrMate(own, role),
    heroes: idsOf(own.note.activityID, 1 - wishedGroup(own.wish)).map(id => lent(id)),
  }),
  isFast: role => coopVip(role).isUse,
  // Both clients get the buffs of the moment at which the match was made, also when they come back to it.
  extra({ note }, { seats }) {
    const { activityID, begin, made } = seats[0].note
    return {
      cooperationData: mapOfOne({ buffId: buffsOf(activityID, made - begin) }),
      cooperationVipData: mapOfOne({ isUse: Number(note.isFast) }),
    }
  },
  count(role, run, { wave }) {
    const record = recordOf(role, run)
    const isRewarded = today(role, run).cooperationNum++ < rowFor(run).prizenum
    record.maxRound = Math.max(record.maxRound, wave)
    return (isRewarded && rowsIn(run, Rounds).findLast(({ num }) => num <= wave)?.prize) || []
  },
  balance: (_, prize) => ({ coopration: mapOfOne({ prize }) }),
  tell: tellData,
})
