import { allActivities } from '../../content/allEvents'
import { give } from '../bag'
import { roundOf } from '../events/calendar'
import { claimable, followEvents, followRounds, tellAllEvents } from '../events/course'
import { standingsIn } from '../events/ranking'
import { runOf, runsDuring, runsOf } from '../events/runs'
import { tokensOfWin } from '../events/tokenWins'
import type { Feature } from '../features'
import { tellTasks } from '../tasks'
import { now } from '../time'

export const feature: Feature = {
  welcome(role) {
    tellAllEvents(role)
    // The role's data have just told all tasks.
    if (followRounds(role)) tellTasks(role)
    // An update may have changed their goals. Asking what can be claimed fits what was taken to the new ones, before the
    // player sees it.
    for (const run of runsOf(role)) claimable(role, run)
  },
  // A round that ended at midnight is paid out before any feature asks for what the next one keeps. The tasks follow when
  // the day has begun: a new season's count from its own trophies.
  dawn: followRounds,
  deed(role, { name }) {
    if (name === 'reachedLevel' || name === 'reachedScore') followEvents(role)
  },
  standings(world, { rankType, activityID }) {
    const ranked = allActivities.filter(
      ({ id, ranking }) => ranking?.type === rankType && id === (activityID || id),
    )
    for (const { id, event } of ranked) {
      const round = roundOf(world.residents[0], event)
      if (round && round.begin <= now()) return standingsIn(world, runOf(id, round))
    }
    return undefined
  },
  battlePrizes: (role, { isWon, begun }) =>
    isWon ? runsDuring(role, begun).flatMap(run => tokensOfWin(role, run)) : [],
  veteran: role =>
    give(
      role,
      allActivities.flatMap(({ veteran = [] }) => veteran),
    ),
}
