import type { Codec, Message } from '@/common/net/Message'
import { type Answering, SILENCE } from './answering'
import type { Player } from './player'
import { playerOf, type Role, worldOf } from './roles'
import { after, logged, now } from './time'

// Other players change what a player has on the screen: the tables of a feast, the price of a bargain. Whoever has
// asked for such a list gets its reply again, unasked, as soon as somebody's deed has changed it.

/** A reply of this kind. */
export interface SharedReply {
  readonly message: Message
  /** In place of the usual answer, which would draw anew; `SILENCE` if the player is not to be told. */
  again?(player: Player, asked: any): unknown
  /** A refusal closes the page. Without this, what the player may no longer see is told in another way. */
  readonly tellsRefusal?: boolean
}

/** A page counts as open for so many seconds after it was asked for. */
const OPEN_FOR = 10 * 60

interface Page {
  readonly compose: () => unknown
  readonly message: Message & { readonly reply: Codec }
  readonly until: number
  readonly tellsRefusal?: boolean
  /** What the player has on the screen. */
  shown: string
}

/** By message id. */
export const sharedReplies = new Map<number, SharedReply>()
const pages = new WeakMap<Player, Map<number, Page>>()

const textOf = ({ reply }: Page['message'], content: unknown): string =>
  Buffer.from(reply.encode(content as object)).toString('latin1')

const isRefusal = (content: object): boolean =>
  ['errorcode', 'errCode', 'error'].some(name => (content as Record<string, unknown>)[name])

/** A player has got this reply. */
export function noteReply(
  player: Player,
  { message, answer }: Answering,
  asked: unknown,
  content: object,
): void {
  const shared = sharedReplies.get(message.id)
  // What is told in another way takes no open page's place.
  if (shared && !isRefusal(content) && shared.again?.(player, asked) !== SILENCE) {
    const held = pages.get(player) ?? new Map<number, Page>()
    const known = message as Page['message']
    const compose = () => shared.again?.(player, asked) ?? answer(asked, player)
    held.set(message.id, {
      compose,
      message: known,
      until: now() + OPEN_FOR,
      tellsRefusal: shared.tellsRefusal,
      shown: textOf(known, content),
    })
    pages.set(player, held)
  }
  if (message.awaited && !isRefusal(content)) renewPages(player.role)
}

/** So long a page that was just looked over stays as it is. */
const REST_MS = 1000
/** By their players: whether somebody has done something since then. */
const resting = new Map<Player, boolean>()

/** The role has done something that others may have on the screen. */
export function renewPages(by: Role): void {
  for (const other of worldOf(by).online) {
    const player = playerOf(other)!
    if (other !== by && pages.get(player)?.size) renewWithRests(player)
  }
}

function renewWithRests(player: Player): void {
  const isResting = resting.has(player)
  resting.set(player, isResting)
  if (isResting) return
  if (player.isPresent) renew(player)
  after(REST_MS, () => {
    const hasChanged = resting.get(player)
    resting.delete(player)
    if (hasChanged) renewWithRests(player)
  })
}

function renew(player: Player): void {
  for (const [id, page] of pages.get(player) ?? [])
    logged(`The open page of message ${id}`, () => {
      const content = (page.until > now() && (player.onOwnDay(page.compose) as object)) || SILENCE
      const isOver = content === SILENCE || isRefusal(content)
      if (isOver) pages.get(player)?.delete(id)
      if (content === SILENCE || (isOver && !page.tellsRefusal)) return
      const text = textOf(page.message, content)
      if (text === page.shown) return
      player.send(page.message, content)
      page.shown = text
    })
}
