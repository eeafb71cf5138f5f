import { FIGHT_RULES } from '@/modules/battle/base/fightTypes'
import { match as messages } from '@/modules/protocol/match'
import { areAtOdds } from '../people'
import { hears, type Role, tell, worldOf } from '../roles'
import { after } from '../time'
import { type Entrant, modeOf } from './Mode'
import { refusalOf, startMatch } from './start'

/** So long a player waits for another one, if anybody else is there at all. */
const WAIT_MS = 5000

const waiting = new Map<Role, Entrant & { readonly stop: () => void }>()

/** Matches the entrant with whoever waits for the same, or lets them wait. */
export function enqueue(entrant: Entrant): void {
  const { role, wish } = entrant
  leaveQueue(role)
  if (modeOf(wish).isNeverShared || worldOf(role).online.length < 2) return void startMatch([entrant])
  const other = [...waiting.values()].find(
    each => hears(each.role) && mayMeet(each, entrant) && !refusalOf(each.role, each.wish),
  )
  if (other) {
    leaveQueue(other.role)
    startMatch([other, entrant])
  } else wait(entrant)
}

function wait(entrant: Entrant): void {
  waiting.set(entrant.role, { ...entrant, stop: after(WAIT_MS, () => playAlone(entrant)) })
}

export function leaveQueue(role: Role): void {
  waiting.get(role)?.stop()
  waiting.delete(role)
}

/**
 * Nobody has come. What the player could pay when they asked may be spent by now. If their line is broken, the search goes
 * on until they are back, or gone for good: no battle begins without them.
 */
export function playAlone(entrant: Entrant): void {
  leaveQueue(entrant.role)
  if (!hears(entrant.role)) {
    wait(entrant)
    return
  }
  const errorcode = refusalOf(entrant.role, entrant.wish)
  if (errorcode) tell(entrant.role, messages.Match_Fight, { errorcode })
  else startMatch([entrant])
}

const mayMeet = (one: Entrant, other: Entrant): boolean =>
  worldOf(one.role) === worldOf(other.role) &&
  // Rivals can't be chosen: who blocks the strongest would never meet them.
  (FIGHT_RULES[one.wish.fightType]?.mode === 'versus' || !areAtOdds(one.role, other.role)) &&
  (['fightType', 'banPick', 'arrayGroup'] as const).every(key => one.wish[key] === other.wish[key]) &&
  (modeOf(one.wish).fits?.(one, other) ?? true)
