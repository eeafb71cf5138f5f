import { HERO_WAY_TASKS } from '@/modules/hero_ways/heroWay'
import { herowaymsg } from '@/modules/protocol/herowaymsg'
import { Refusal } from '@/modules/protocol/Refusal'
import { TaskState } from '@/modules/task/taskKinds'
import { HeroLandBayTableData, HeroLandStarTableData } from '@/staticdata/heroes'
import { settings } from '../../content/settings'
import { answering, DONE } from '../answering'
import { countOf, give } from '../bag'
import { roll } from '../drops'
import type { Feature } from '../features'
import { kept, type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { taskOf } from '../tasks'
import { dayOf, now, startOf } from '../time'
import { mapOf } from '../wire'

// All its tasks count from the role's first day; each is paid from its own day on.

/** The ids of the star rewards that were taken. */
const taken = kept('heroWay', (): number[] => [])

const openDayOf = (role: Role): number =>
  Math.min(dayOf() - dayOf(role.created) + 1, settings.hero_way_max_day.value)
const endOf = (role: Role): number => startOf(dayOf(role.created) + settings.hero_way_last_days.value)

const dataOf = (role: Role) => ({
  openDay: openDayOf(role),
  endTime: endOf(role),
  starRewardInfo: mapOf(taken(role).map(id => [id, { state: 1 }])),
})
const tellWay = (role: Role): void => tell(role, herowaymsg.Role_SynHeroLandData, dataOf(role))

const messages = answering(herowaymsg, {
  __cs__p_role_take_heroland_starreward({ starID }, { role }) {
    const row = rowOf(HeroLandStarTableData, starID)
    if (!row) return { errorcode: Refusal.invalid }
    if (taken(role).includes(starID)) return { errorcode: Refusal.taken }
    if (countOf(role, row.NeedItemid) < row.NeedNum) return { errorcode: Refusal.notReached }
    taken(role).push(starID)
    const rewards = roll(row.dropid)
    give(role, rewards)
    tellWay(role)
    return { ...DONE, rewards }
  },
})

export const feature: Feature = {
  messages,
  welcome: tellWay,
  newDay: tellWay,
  taskRound: (role, { showType }) => (showType === HERO_WAY_TASKS ? Number(now() < endOf(role)) : undefined),

  withholdsPrize(role, { id, showType }, isExtra) {
    if (showType !== HERO_WAY_TASKS) return false
    const { day } = rowsOf(HeroLandBayTableData).find(({ taskid }) => taskid.includes(id))!
    return day > openDayOf(role) || (isExtra && taskOf(role, id)?.taskState !== TaskState.taken)
  },
}
