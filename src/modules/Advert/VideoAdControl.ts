import { onDemand } from '@/common/subloading/onDemand'
import { secondsUntil } from '@/common/time/serverClock'
import { type Done, tell } from '@/engine/Callback'
import { clock } from '@/engine/clock'
import { Dispatcher } from '@/engine/Dispatcher'
import { timer } from '@/engine/Timer'
import { callPage, PageGlobals, tellPage } from '@/globals/PageGlobals'
import { TypeCommonTips } from '@/modules/common_tips/vos/TypeCommonTips'
import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import { askSurely } from '@/modules/home/askSurely'
import { DropType, ItemId } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import { SendTask } from '@/modules/protocol/task'
import { TalkingDataControl } from '@/modules/talkingData/TalkingDataControl'
import { TalkingEvent } from '@/modules/talkingData/TalkingEvent'
import { game } from '@/modules/utils/game'
import { single } from '@/utils/single'

const withTips = onDemand(() => import('@/modules/common_tips/CommonTipsControl'))

/** So long a host may take to open a video. A second tap in that time asks for no second one. */
const OPENING_MS = 2000
/** So long nothing calls to a video that the host didn't have, unless it says before that one has loaded. */
const EMPTY_MS = 600_000

/** Shows one rewarded video at a time, or takes a ticket for it. */
export class VideoAdControl extends Dispatcher<'VIDEO_CHANGE'> {
  static readonly getInstance = single(() => new VideoAdControl())

  /** Home has asked the host for the first video. */
  m_adCreated = false

  private isLoaded = false
  private isEmpty = false
  private readonly role = perRole(() => ({
    pending: undefined as { done: Done; advertID: number; opensUntil?: number } | undefined,
  }))

  /** From now on the host can answer. */
  init(): void {
    tellPage({
      loadVideoADOver: (isReady = true) => {
        this.noteLoaded(!!isReady)
      },
      // The adapters of mini-game hosts call it without a value, and only for a video that was seen to its end.
      closeVideoAD: (result: unknown = true) => {
        this.finish(Number(result) === 1 || result === 'true', true)
        // The next one needn't be waited for.
        this.loadeVideoAd()
      },
    })
  }

  loadeVideoAd(): void {
    callPage('load_weiduan_AD', MeControl.getInstance().voRole.strId)
  }

  /**
   * Show it: this host has videos, or takes tickets in their place. It may be out of videos for a moment: then a tap
   * asks it again, or offers a ticket.
   */
  get isOffered(): boolean {
    return this.mayHaveOne || this.isAdFree || this.takesTickets
  }

  /** Call to it: what a video brings can be had now, for a video or for a ticket that the player holds. */
  get isReady(): boolean {
    const hasVideo = this.isLoaded || (PageGlobals.hasVideoAds() && !this.isEmpty)
    return hasVideo || this.isAdFree || (this.takesTickets && this.hasTicket)
  }

  /** `done` runs once, with whether the video counts as watched. A request that is still open ends as not watched. */
  showVideAd(done: Done, advertID = 0): void {
    const before = this.role.pending
    const opensUntil = before?.advertID === advertID ? before.opensUntil : undefined
    this.finish(false, false)
    this.role.pending = { done, advertID, opensUntil }
    if (opensUntil && clock.now() < opensUntil) return
    if (this.isAdFree) this.finish(true, false)
    else if (this.takesTickets && (this.hasTicket || !this.mayHaveOne)) this.offerTicket(this.mayHaveOne)
    else this.play()
  }

  _useAdvertTicketsSuccess(success: boolean): void {
    this.finish(success, false)
  }

  private get isAdFree(): boolean {
    return secondsUntil(MeControl.getInstance().voRole.adFreeDeadLine) > 0
  }

  private get hasTicket(): boolean {
    return game.ownCount(ItemId.adTicket, DropType.item) > 0
  }

  private get takesTickets(): boolean {
    return MeControl.getInstance().voRole.GMOpenAdTicks
  }

  /** A host that had no video a moment ago is asked again at a tap. */
  private get mayHaveOne(): boolean {
    return this.isLoaded || PageGlobals.hasVideoAds()
  }

  /** Beside the video, if there is one. The next tap may find one that has come. */
  private offerTicket(hasVideo: boolean): void {
    const play = (): void => this.play()
    if (!hasVideo) this.loadeVideoAd()
    withTips(({ CommonTipsControl }) =>
      CommonTipsControl.getInstance().openCommonTipsView(
        TypeCommonTips.Common_Tips_type_3,
        '',
        hasVideo ? play : undefined,
      ),
    )
  }

  private play(): void {
    const { pending } = this.role
    if (!pending) return
    if (this.mayHaveOne) {
      pending.opensUntil = clock.now() + OPENING_MS
      SendTask.__cs__p_role_clientbeginadvert({ advertID: pending.advertID })
      callPage('open_Video_AD')
      return
    }
    hint('advert_not_ready')
    reportFailure('not ready')
    this.loadeVideoAd()
    this.finish(false, false)
  }

  private noteLoaded(isLoaded: boolean, isEmpty = false): void {
    timer.clear(this, this.noteLoaded)
    if (isEmpty) timer.once(EMPTY_MS, this, this.noteLoaded, [false])
    if (isLoaded === this.isLoaded && isEmpty === this.isEmpty) return
    this.isLoaded = isLoaded
    this.isEmpty = isEmpty
    this.event('VIDEO_CHANGE')
  }

  private finish(isWatched: boolean, isRealPlay: boolean): void {
    const { pending } = this.role
    // Some hosts tell twice that there was none: by then a ticket is offered.
    if (!pending || (isRealPlay && !isWatched && !pending.opensUntil)) return
    // Nobody has seen and closed one so soon: the host had none.
    const hadNone = isRealPlay && !isWatched && clock.now() < pending.opensUntil!
    if (hadNone) {
      pending.opensUntil = undefined
      this.noteLoaded(false, true)
      reportFailure('not ready')
      if (this.takesTickets) return void this.offerTicket(false)
    }
    this.role.pending = undefined
    if (isWatched) {
      if (isRealPlay) TalkingDataControl.getInstance().sendTalkingDataByAd(TalkingEvent.adWatched)
    } else if (hadNone) {
      hint('advert_not_ready')
    } else if (isRealPlay) {
      hint('advert_broken_off')
      reportFailure('broken off')
    }
    const goOn = (): void => {
      if (isWatched) SendTask.__cs__p_role_clienttaskaddadvert({ advertID: pending.advertID, isRealPlay })
      tell('video ad', pending.done, isWatched)
    }
    if (isWatched && isRealPlay) askSurely(goOn)
    else goOn()
  }
}

const reportFailure = (error: string): void =>
  TalkingDataControl.getInstance().sendTalkingDataByAdError(TalkingEvent.adFailed, error)

/** `then` runs only if the player has watched the video, or paid it with a ticket. */
export function watchAd(advertID: number, then: () => void): void {
  VideoAdControl.getInstance().showVideAd((isWatched: boolean) => isWatched && then(), advertID)
}
