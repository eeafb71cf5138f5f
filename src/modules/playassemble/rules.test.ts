import { expect, test } from 'vitest'
import { percentsOf } from '@/modules/battle/battle_pve/figth_ui/panel_pve_over/percentsOf'
import { colourOfLife, lifeBars } from '@/modules/battle/cooperation_union_boss/vos/lifeBars'
import { neighboursOf, pageOfPlace } from '@/modules/game_hunting_match/rank/neighbours'

test.each([
  [2500, 500, 2],
  [2000, 1000, 1],
  [1, 1, 0],
  [0, 0, 0],
])('a boss with %i hit points shows a bar of %i over %i full ones', (hp, bar, lifeNum) => {
  expect(lifeBars(hp, 1000)).toEqual({ bar, lifeNum })
})

test('a boss whose bars have no size has one', () => {
  expect(lifeBars(2500, 0)).toEqual({ bar: 2500, lifeNum: 0 })
})

test('only the last life of a boss has the first colour', () => {
  const colours = (pages: number) => [1, 2, 3, 4, 5, 6].map(lives => colourOfLife(lives, pages))
  expect([colours(5), colours(2)]).toEqual([
    [0, 2, 3, 4, 1, 2],
    [0, 1, 1, 1, 1, 1],
  ])
})

test.each([
  [1, [2, 3], 1],
  [2, [1, 3], 1],
  [11, [1, 10], 1],
  [12, [1, 11], 2],
  [21, [1, 20], 2],
  [0, [1, 37], 4],
])('a hunter in place %i is shown the places %j, the second on page %i', (rank, places, page) => {
  expect(neighboursOf(rank, 37)).toEqual(places)
  expect(pageOfPlace(places[1])).toBe(page)
})

test.each([
  [
    [1000, 1, 0],
    [99, 1, 0],
  ],
  [
    [1, 1, 1],
    [33, 33, 34],
  ],
  [
    [0, 0],
    [0, 0],
  ],
])('damages of %j are shares of %j', (damages, percents) => {
  expect(percentsOf(damages)).toEqual(percents)
})
