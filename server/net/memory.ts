import { constants, PerformanceObserver } from 'node:perf_hooks'
import { getHeapStatistics } from 'node:v8'
import { clock } from '@/engine/clock'
import { homeOf, inTurnOf } from '../homes'
import { callOffFor } from '../matches/comeBack'
import { openFights } from '../matches/Fight'
import type { Game, Player } from '../player'
import type { Role } from '../roles'
import type { Caller } from './callers'

// When the memory runs short, the largest crowd gives way. Else the server would end, for everybody.

/** Of the memory that the process may have. */
const MOST_IN_USE = 0.75
/** A family with guests is no crowd. Each of them counts up to three times: at home, on the fight server, and in their battle. */
const LEAST_CROWD = 60
/** So many bytes that nobody has heard take as much memory as one of them. */
const BYTES_AS_ONE = 100 << 10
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
    console.error(
      `The memory is nearly full. Of one address, ${sendCrowdAway(game)} players and fighters had to go.`,
    )
  })
  observer.observe({ entryTypes: ['gc'] })
  return () => observer.disconnect()
}

interface Crowd {
  readonly players: Player[]
  readonly fighters: Role[]
}

/**
 * All who play at the address that takes most, with their battles: those that they have left, too. Gives how many had to go.
 */
export function sendCrowdAway({ players }: Game): number {
  const crowds = new Map<Caller, Crowd>()
  const crowdOf = (caller: Caller): Crowd => {
    const crowd = crowds.get(caller) ?? { players: [], fighters: [] }
    crowds.set(caller, crowd)
    return crowd
  }
  for (const player of players.values()) crowdOf(player.caller).players.push(player)
  for (const role of [...openFights].flatMap(({ roles }) => roles)) {
    const home = homeOf(role)
    if (home) crowdOf(home).fighters.push(role)
  }
  const sizeOf = ([{ backlog }, { players, fighters }]: [Caller, Crowd]): number =>
    players.length + fighters.length + backlog.bytes / BYTES_AS_ONE
  const [largest] = [...crowds].sort((a, b) => sizeOf(b) - sizeOf(a))
  if (!largest || sizeOf(largest) < LEAST_CROWD) return 0
  const [, crowd] = largest
  for (const player of crowd.players) player.leave(TRY_AGAIN_LATER)
  for (const role of crowd.fighters) inTurnOf([role], () => callOffFor(role))
  return crowd.players.length + crowd.fighters.length
}
