import { HERO_WAY_TASKS } from '@/modules/hero_ways/heroWay'
import { herowaymsg } from '@/modules/protocol/herowaymsg'
import { TaskState } from '@/modules/task/taskKinds'
import { HeroLandBayTableData, HeroLandStarTableData } from '@/staticdata/heroes'
import { settings } from '../../content/settings'
import { answering } from '../answering'
import { countOf } from '../bag'
import type { Feature } from '../features'
import { kept } from '../kept'
import { mailAll, paid } from '../prizes'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { taskOf } from '../tasks'
import { dayOf, now, present, startOf } from '../time'
import { mapOf } from '../wire'

// All its tasks count from the role's first day; each is paid from its own day on.

/** The ids of the star rewards that were taken. */
const taken = kept('heroWay', (): number[] => [])

/** By the present day: for whoever was away at the end all of them have opened, and what was finished for them is owed. */
const openDayOf = (role: Role): number =>
  Math.min(dayOf(present()) - dayOf(role.created) + 1, settings.hero_way_max_day.value)
const endOf = (role: Role): number => startOf(dayOf(role.created) + settings.hero_way_last_days.value)

const dataOf = (role: Role) => ({
  openDay: openDayOf(role),
  endTime: endOf(role),
  starRewardInfo: mapOf(taken(role).map(id => [id, { state: 1 }])),
})
const tellWay = (role: Role): void => tell(role, herowaymsg.Role_SynHeroLandData, dataOf(role))

const starPrizes = (role: Role) => ({
  prizes: rowsOf(HeroLandStarTableData)
    .filter(({ NeedItemid, NeedNum }) => countOf(role, NeedItemid) >= NeedNum)
    .map(({ id, dropid }) => ({ key: id, drop: dropid })),
  taken: taken(role),
})

const messages = answering(herowaymsg, {
  __cs__p_role_take_heroland_starreward: ({ starID }, { role }) =>
    paid(role, starPrizes(role), starID, () => tellWay(role)),
})

export const feature: Feature = {
  messages,
  welcome: tellWay,
  newDay(role) {
    if (now() >= endOf(role)) mailAll(role, 'entrance_heroWay', () => [starPrizes(role)])
    tellWay(role)
  },
  taskRound: (role, { showType }) => (showType === HERO_WAY_TASKS ? Number(now() < endOf(role)) : undefined),
  withholdsPrize(role, { id, showType }, isExtra) {
    if (showType !== HERO_WAY_TASKS) return false
    const { day } = rowsOf(HeroLandBayTableData).find(({ taskid }) => taskid.includes(id))!
    return day > openDayOf(role) || (isExtra && taskOf(role, id)?.taskState !== TaskState.taken)
  },
}
