import { constants, PerformanceObserver } from 'node:perf_hooks'
import { getHeapStatistics } from 'node:v8'
import { clock } from '@/engine/clock'
import { inTurnOf } from '../homes'
import { callOffFor } from '../matches/comeBack'
import type { Game, Player } from '../player'
import type { Caller } from './callers'

// When the memory runs short, the largest crowd gives way. Else the server would end, for everybody.

/** Of the memory that the process may have. */
const MOST_IN_USE = 0.75
/** A family with guests is no crowd. */
const LEAST_CROWD = 30
/** Until then, what they have left is still being cleared away. */
const REST_MS = 10_000
/** For their clients: they may come again. */
const TRY_AGAIN_LATER = 1013

type Collection = PerformanceEntry & { readonly detail: { readonly kind: number } }

/** Gives the function that stops it. */
export function watchMemory(game: Game): () => void {
  const most = MOST_IN_USE * getHeapStatistics().heap_size_limit
  let restsUntil = 0
  const observer = new PerformanceObserver(collections => {
    // Only when all rubbish has just been collected does it show what is in use.
    const entries = collections.getEntries() as Collection[]
    const isClean = entries.some(({ detail }) => detail.kind === constants.NODE_PERFORMANCE_GC_MAJOR)
    if (!isClean || clock.now() < restsUntil) return
    const { heapUsed, external } = process.memoryUsage()
    if (heapUsed + external < most) return
    restsUntil = clock.now() + REST_MS
    console.error(`The memory is nearly full. ${sendCrowdAway(game)} players of one address had to go.`)
  })
  observer.observe({ entryTypes: ['gc'] })
  return () => observer.disconnect()
}

/** All who play at the address that has most of them, with their battles. Gives how many. */
export function sendCrowdAway({ players }: Game): number {
  const crowds = new Map<Caller, Player[]>()
  for (const player of players.values())
    crowds.set(player.caller, [...(crowds.get(player.caller) ?? []), player])
  const crowd = [...crowds.values()].reduce((most, each) => (each.length > most.length ? each : most), [])
  if (crowd.length < LEAST_CROWD) return 0
  for (const player of crowd) {
    player.leave(TRY_AGAIN_LATER)
    const { chosen } = player
    if (chosen) inTurnOf([chosen], () => callOffFor(chosen))
  }
  return crowd.length
}
