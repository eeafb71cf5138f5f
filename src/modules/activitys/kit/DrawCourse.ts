import type { Codec, Given, Message } from '@/common/net/Message'
import { MessageManager } from '@/common/net/MessageManager'
import { guarded } from '@/engine/report'
import { timer } from '@/engine/Timer'
import type { WordKey } from '@/globals/words'
import { showRewards } from '@/modules/gameItems/showRewards'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { canPay } from '@/modules/mall/purchases'
import { isRefused, type Refusals, type Reply } from '@/modules/panels/replies'
import { holds } from '@/modules/utils/owned'
import type { Component } from '@/uikit/Component'
import { single } from '@/utils/single'
import type { Gear } from '../gears'
import type { EventPage } from './EventPage'
import { offerMore, tellOfWaiting } from './offerMore'

/** Neither a reply nor a show keeps the page longer than this. */
const PATIENCE_MS = 20_000

export interface CoinShop {
  open(): void
  /** The packs on sale there. */
  packs(): readonly Gear[]
  /** Whether some wait elsewhere on the page, and need only be claimed. Then `open` leads to them. */
  hasFree?(): boolean
  /** In place of the usual question. */
  readonly question?: WordKey
}

export interface Draw<Request, Answer> {
  readonly message: Message & { request: Codec<Request>; reply: Codec<Answer> }
  readonly request: NoInfer<Given<Request>>
  readonly cost?: readonly Drop[]
  /** Where its coins are sold. Whoever lacks some is offered the way there. */
  readonly shop?: CoinShop
  /** Shows how the prize is found, and calls `done`. Until then the page stays as it was before the draw. */
  play(reply: Answer, done: () => void): void
  /** Ends a show that is cut short. */
  stop?(): void
  /** The player has seen the rewards. */
  seen?(reply: Answer): void
}

interface Underway {
  readonly page: EventPage<Component>
  readonly draw: Draw<any, any>
  won?: { readonly reply: Reply; readonly rewards: readonly Drop[] }
}

/**
 * The one course of all draws: pay, wait for the reply, play, show the reward, let go. Whatever comes between, the
 * reward is shown once and nothing stays covered.
 */
export class DrawCourse {
  static readonly getInstance = single(() => new DrawCourse())

  private underway: Underway | undefined

  get isBusy(): boolean {
    return !!this.underway
  }

  /** False: another draw is under way, or the player has been told what they lack. */
  start<Request, Answer>(page: EventPage<Component>, draw: Draw<Request, Answer>): boolean {
    if (this.underway || !canPayDraw(draw.cost ?? [], draw.shop)) return false
    const messages = MessageManager.getInstance()
    this.underway = { page, draw }
    // The event may have ended during the video that the draw was had for.
    if (page.isOnStage) page.hold(true)
    page.closing.on('CLOSED', this, this.cutShort)
    messages.onceSettled(draw.message, this, () => timer.atFrameEnd(this, this.endIfUnanswered))
    timer.once(PATIENCE_MS, this, this.cutShort)
    messages.loadMsg(draw.request, draw.message)
    return true
  }

  receive(reply: Reply, rewardsOf: () => readonly Drop[], refusals?: Refusals): void {
    const { underway } = this
    const isAwaited = underway && !underway.won
    if (isRefused(reply, refusals)) return void (isAwaited && this.end())
    if (!isAwaited) return void show(rewardsOf())
    underway.won = { reply, rewards: rewardsOf() }
    if (!underway.page.isOnStage) return void this.end()
    timer.once(PATIENCE_MS, this, this.cutShort)
    const done = (): void => void (this.underway === underway && this.end())
    const play = (): true => {
      underway.draw.play(reply, done)
      return true
    }
    if (!guarded('draw', play, this, [])) done()
  }

  private endIfUnanswered(): void {
    if (!this.underway?.won) this.end()
  }

  private cutShort(): void {
    const { underway } = this
    this.end()
    if (underway?.won) underway.draw.stop?.()
  }

  private end(): void {
    if (!this.underway) return
    const { page, draw, won } = this.underway
    this.underway = undefined
    timer.clear(this, this.cutShort)
    MessageManager.getInstance().settled.offAllCaller(this)
    page.closing.offAllCaller(this)
    page.hold(false)
    if (won) show(won.rewards, () => draw.seen?.(won.reply))
  }
}

/** A step that brings nothing, such as a shuffle, has no pop-up. */
function show(rewards: readonly Drop[], seen?: () => void): void {
  if (rewards.length) showRewards(rewards, seen)
  else seen?.()
}

/** Whether the bag holds the price. If not, the player is told so, or is asked whether to get more. */
export function canPayDraw(cost: readonly Drop[], shop?: CoinShop): boolean {
  const lacking = cost.find(drop => !holds(drop))
  if (!lacking || !shop) return canPay(cost)
  if (shop.hasFree?.()) {
    tellOfWaiting(lacking)
    shop.open()
  } else
    offerMore(
      lacking,
      shop.question ?? 'activity_turntable_txt_not_enough_draw',
      () => shop.open(),
      shop.packs(),
    )
  return false
}

/** The handler of a draw's reply, for `feature.ts`: `__sc__p_activity_wheel: drawn(reply => reply.rewards)`. */
export const drawn =
  <R extends Reply>(rewardsOf: (reply: R) => readonly Drop[], refusals?: Refusals) =>
  (reply: R): void =>
    DrawCourse.getInstance().receive(reply, () => rewardsOf(reply), refusals)
