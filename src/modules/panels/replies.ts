import type { Message } from '@/common/net/Message'
import { MessageManager } from '@/common/net/MessageManager'
import { lacks } from '@/common/scene/answers'
import type { WordKey } from '@/globals/words'
import { showRewards } from '@/modules/gameItems/showRewards'
import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { Refusal } from '@/modules/protocol/Refusal'

/**
 * Whether the answer to this question is still on its way. Until then a list is empty, and nobody should read "There is
 * nothing". A panel that asks while it is drawn shows a sign of waiting, if that takes long, and is drawn again in the end.
 */
export function isComing({ id }: Message): boolean {
  const messages = MessageManager.getInstance()
  const isUnderWay = messages.isUnanswered({ id })
  if (isUnderWay) lacks([messages.settled, String(id)], [messages.settled, MessageManager.EVENT_GIVEN_UP])
  return isUnderWay
}

// Handlers for replies that only say how it went.

export type Reply = { errorcode: number } | { errCode: number } | { errorCode: number } | { error: number }
type Prized =
  | { prize: readonly Drop[] }
  | { prizes: readonly Drop[] }
  | { rewards: readonly Drop[] }
  | { reward: readonly Drop[] }

/** Words by error code; or one word for every code, which stands for its "%s". The codes of `Refusal` need none. */
export type Refusals = Readonly<Record<number, WordKey>> | WordKey

/** Whether the server has refused. If so, the player is told why. */
export function isRefused(reply: Reply, refusals: Refusals = {}): boolean {
  const code = codeOf(reply)
  if (code) hint(wordFor(code, refusals), String(code))
  return code !== 0
}

/** Tells the refusal; or else shows a word, or goes on. */
export const confirmed =
  <R extends Reply>(then?: WordKey | ((reply: R) => void), refusals?: Refusals) =>
  (reply: R): void => {
    if (isRefused(reply, refusals) || !then) return
    if (typeof then === 'string') hint(then)
    else then(reply)
  }

interface Rewarded<R> {
  readonly refusals?: Refusals
  /** After a success, before the rewards show. */
  first?(reply: R): void
  /** The player has seen them. */
  seen?(): void
}

/** Tells the refusal, or else shows the rewards. */
export const rewarded = <R extends Reply & Prized>({ refusals, first, seen }: Rewarded<R> = {}) =>
  confirmed<R>(reply => {
    first?.(reply)
    showRewards(prizeOf(reply), seen)
  }, refusals)

function codeOf(reply: Reply): number {
  if ('errorcode' in reply) return reply.errorcode
  if ('errCode' in reply) return reply.errCode
  return 'errorCode' in reply ? reply.errorCode : reply.error
}

function prizeOf(reply: Prized): readonly Drop[] {
  if ('prize' in reply) return reply.prize
  if ('prizes' in reply) return reply.prizes
  return 'rewards' in reply ? reply.rewards : reply.reward
}

function wordFor(code: number, refusals: Refusals): WordKey {
  const common = (Object.keys(Refusal) as (keyof typeof Refusal)[]).find(name => Refusal[name] === code)
  const own = typeof refusals === 'string' ? undefined : refusals[code]
  return own ?? (common ? `refusal_${common}` : typeof refusals === 'string' ? refusals : 'refusal_other')
}
