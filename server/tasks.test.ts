import { expect, test } from 'vitest'
import { RoleLevelTableData } from '@/staticdata/home'
import { KingsLeagueSeasonLevelTableData } from '@/staticdata/leagues'
import { CoopRationRoundTableData } from '@/staticdata/matches'
import { allActivities } from '../content/allEvents'
import { rowsOf } from './tables'
import { taskRules } from './tasks'

const most: Readonly<Record<string, number | undefined>> = {
  reachedLevel: rowsOf(RoleLevelTableData).length,
  reachedWave: rowsOf(CoopRationRoundTableData).at(-1)!.id,
  reachedDan: rowsOf(KingsLeagueSeasonLevelTableData).length,
  reachedAhead: 100,
}

/** An event in turn lasts a week. */
function daysOf(activityID = 0, renews?: string): number {
  const when = allActivities.find(({ id }) => id === activityID)?.event.when
  if (renews === 'daily') return 1
  return when ? ('days' in when ? when.days || 1 : 7) : Number.POSITIVE_INFINITY
}

test('every task can be finished: by levels, waves and tiers that there are, and on as many days', () => {
  const impossible = taskRules.filter(({ counts, finishCount, activityID, renews }) => {
    if (counts === 'client') return false
    return (
      finishCount > (counts.deed === 'came' ? daysOf(activityID, renews) : (most[counts.deed] ?? Infinity))
    )
  })
  expect(impossible.map(({ id }) => id)).toEqual([])
})

test('no two features put their tasks on one list', () => {
  const features = new Map<number, Set<number>>()
  for (const { id, showType } of taskRules)
    if (showType) features.set(showType, (features.get(showType) ?? new Set()).add(Math.floor(id / 1000)))
  expect([...features].filter(([, ids]) => ids.size > 1)).toEqual([])
})
