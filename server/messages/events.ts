import { allActivities } from '../../content/allEvents'
import { give } from '../bag'
import { followEvents, tellAllEvents } from '../events/course'
import { isDeclared, keptForRun, running, runsOf } from '../events/runs'
import type { Feature } from '../features'
import { schedule } from '../schedule'

const ofTheShop = schedule.runOf
schedule.runOf = (role, id) => (isDeclared(id) ? (running(role, id)?.begin ?? 0) : ofTheShop(role, id))

const winsToday = keptForRun(
  'event wins',
  () => ({ paid: 0 }),
  () => true,
)

export const feature: Feature = {
  welcome(role) {
    tellAllEvents(role)
    followEvents(role)
  },
  newDay: followEvents,
  deed(role, { name }) {
    if (name === 'reachedLevel' || name === 'reachedScore') followEvents(role)
  },
  battlePrizes: (role, { isWon }) =>
    runsOf(role).flatMap(run => {
      const { perWin } = run.declared
      return isWon && perWin && winsToday(role, run).paid++ < perWin.times ? perWin.prize : []
    }),
  veteran: role =>
    give(
      role,
      allActivities.flatMap(({ veteran = [] }) => veteran),
    ),
}
