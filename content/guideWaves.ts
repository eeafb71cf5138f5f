import { Side } from '../src/modules/battle/base/kinds'
import type { PackScript } from '../src/modules/battle/base/monster/spawnScript'
import { monsters } from './skeletons/monsters'

/** Weak monsters that pay well, on the player's path. */
export const fodder = (sort: keyof typeof monsters, at: number, count: number, every = 2): PackScript => ({
  id: monsters[sort].id,
  at,
  count,
  every,
  hp: 45,
  sp: 25,
  side: Side.home,
})

/** What kills send to the other path: no harder than what comes anyway, and as well paid. */
export const sentInLessons = { hp: 20, sp: 10 }

/** More than the rival's heroes can stop: each costs a life, and so a level ends on time. */
export const rivalsDoom = (at: number, count: number): PackScript => ({
  id: monsters.imp.id,
  at,
  count,
  every: 4,
  hp: 20_000,
  resistSpeed: 100,
  side: Side.away,
})

/** What keeps the rival busy before that. */
export const rivalsFodder = (count: number): PackScript => ({
  ...fodder('goblin', 1, count),
  hp: 20,
  side: Side.away,
})
