import { Honour, SeasonTask } from '@/modules/homepage/season/seasonRules'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { task as taskMessages } from '@/modules/protocol/task'
import { TaskState } from '@/modules/task/taskKinds'
import { TaskTableData } from '@/staticdata/home'
import { SeasonChallengeTableData } from '@/staticdata/leagues'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import type { TaskRule } from '../../content/tasks'
import { answering } from '../answering'
import { attribute } from '../attributes'
import { countOf, give, take } from '../bag'
import { unnoticed } from '../deeds'
import { roll, times } from '../drops'
import type { Feature } from '../features'
import { kept } from '../kept'
import { mailOwed } from '../owed'
import type { Role } from '../roles'
import { keptForSeason, roadOf, seasonNumber, seasonOf, seasonRow } from '../seasons'
import { rowOf, rowsOf } from '../tables'
import { advance, taskOf, taskRules, tellTasks } from '../tasks'

const challenges = rowsOf(SeasonChallengeTableData)
const giftsOf = (row: SeasonChallengeTableData) => [...row.dailyRecharge, ...row.seasonRecharge]
const allTasks = new Set(challenges.flatMap(row => row.tasks))

/** How often the tasks for top-ups have been begun anew by hand. */
const resets = kept('seasonTaskResets', () => ({ count: 0 }))

/** What was paid since they began. The part beyond their last goal counts when they begin anew. */
const topUps = keptForSeason('season top-ups', () => ({ money: 0 }), mailFurtherSets)

const topUpRules = taskRules.filter(({ showType }) => showType === SeasonTask.recharge)
const lastGoalOf = (rules: readonly TaskRule[]): number =>
  Math.max(...rules.map(({ finishCount }) => finishCount))

/**
 * Whoever never began them anew by hand has paid for the further prizes all the same. Those of the first goals come with the
 * tasks.
 */
function mailFurtherSets(role: Role, { money }: { money: number }, season: number): void {
  const challenge = rowOf(SeasonChallengeTableData, seasonRow(season).challengeGroup)
  const rules = topUpRules.filter(({ id }) => challenge?.tasks.includes(id))
  if (!rules.length || !hasOpened(role)) return
  const lastGoal = lastGoalOf(rules)
  const further = Math.max(0, money - lastGoal)
  const owed = rules.flatMap(({ id, finishCount }) => {
    const count = Math.floor(further / lastGoal) + Number(further % lastGoal >= finishCount)
    return count ? times(roll(rowOf(TaskTableData, id)!.prizeID), count) : []
  })
  mailOwed(role, 'season_challenge', owed)
}

const challengeOf = (role: Role) => rowOf(SeasonChallengeTableData, seasonOf(role).challengeGroup)

/** For what belongs to some season's challenge: whether that is another season's, or not open to the role yet. */
function isClosed(
  role: Role,
  id: number,
  listOf: (row: SeasonChallengeTableData) => readonly number[],
): boolean {
  if (!challenges.some(row => listOf(row).includes(id))) return false
  const current = challengeOf(role)
  return !current || !listOf(current).includes(id) || !hasOpened(role)
}

const hasOpened = (role: Role): boolean =>
  attribute(role, Attr.ROLE_ATTR_MAX_SEASON_SCORE) >= settings.season_challenge_open_max_score.value

/** A battle may outlast its season. The coins that it earns there end with all others. */
const isOfLastSeason = (role: Role, id: number): boolean =>
  Object.values<number>(Honour).includes(id) && seasonNumber(role) < roadOf(role).number

const messages = answering(taskMessages, {
  __cs__p_role_seasonchallengetaskreset({ seasonID }, { role }) {
    const rules = topUpRules.filter(({ id }) => taskOf(role, id))
    if (seasonID !== seasonOf(role).id || !rules.length) return { errCode: Refusal.invalid }
    if (rules.some(({ id }) => taskOf(role, id)!.taskState !== TaskState.taken))
      return { errCode: Refusal.notReached }
    const paid = topUps(role)
    paid.money = Math.max(0, paid.money - lastGoalOf(rules))
    resets(role).count++
    for (const rule of rules) advance(role, rule, paid.money)
    tellTasks(role)
    return { errCode: 0 }
  },
})

export const feature: Feature = {
  messages,
  deed(role, deed) {
    if (deed.name === 'recharged') topUps(role).money += deed.count
    if (deed.name === 'gained' && isOfLastSeason(role, deed.item))
      unnoticed(() => take(role, [item(deed.item, deed.count)]))
  },
  taskRound(role, { id, showType }) {
    if (!allTasks.has(id)) return undefined
    if (!challengeOf(role)?.tasks.includes(id)) return 0
    return seasonNumber(role) + (showType === SeasonTask.recharge ? resets(role).count : 0)
  },
  // Those of another season can be finished no more, but the last one's are still owed.
  withholdsPrize: (role, { id }) => allTasks.has(id) && !hasOpened(role),
  veteran: role => give(role, [item(Honour.coin, 500)]),
  newSeason(role, { challengeGroup }) {
    for (const id of rowOf(SeasonChallengeTableData, challengeGroup)?.clearItems ?? [])
      if (countOf(role, id)) unnoticed(() => take(role, [item(id, countOf(role, id))]))
  },
  refusesRecharge: (role, { id }) => isClosed(role, id, giftsOf),
  refusesExchange: (role, { id }) => isClosed(role, id, row => row.exchange),
}
