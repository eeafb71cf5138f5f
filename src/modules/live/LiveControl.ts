import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { Dispatcher } from '@/engine/Dispatcher'
import { storage } from '@/engine/Storage'
import { timer } from '@/engine/Timer'
import { MeControl } from '@/modules/me_data/MeControl'
import { SendRole } from '@/modules/protocol/role'
import { TaskState } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { setting } from '@/modules/utils/setting'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { liveHost } from './liveHost'
import { LiveCount } from './liveTasks'

/** Client data: the day of the month, and the seconds streamed on it. */
const NOT_LIVE = -1
/** On the device: the streamer and the stream's id, until its figures have counted. The game may be closed before that. */
const UNCOUNTED = 'LIVE_UNCOUNTED'
/** The host knows a stream's id, and later its figures, only after a while. */
const FEED_ASKED_AT_S = [5, 10, 15, 20, 25]
const DETAILS_MS = 2000
const DETAILS_TRIES = 3

const clock = ServerTimeControl.getInstance

/** The player's own stream, and what it counts for tasks. */
export class LiveControl extends Dispatcher<'LIVE_CHANGE'> {
  static readonly getInstance = single(() => new LiveControl())

  /** The streamer's next battle is being found: its versus show is left out of the picture. */
  together = false

  /** Since when the stream's time has yet to be counted. */
  private m_startTime = NOT_LIVE
  private streamer = ''
  /** Of a stream that went on when its player left for the title screen. */
  private left: { readonly streamer: string; readonly since: number; until?: number } | undefined
  private m_currentFeedId = ''
  private m_getGameLiveDetailsNum = 0

  getIsLiveing(): boolean {
    return this.m_startTime !== NOT_LIVE
  }

  get hasStreamedToday(): boolean {
    return this.getIsLiveing() || game.clientData(ClientSlot.liveDay) === clock().getDay()
  }

  startLive(since = clock().serverUtcTime): void {
    if (this.getIsLiveing()) return
    const interval = setting('live_upload_interval')
    this.m_startTime = since
    this.streamer = MeControl.getInstance().voRole.strId
    this.m_currentFeedId = ''
    timer.loop(interval * 1000, this, this.uploadTaskData)
    for (const second of FEED_ASKED_AT_S)
      timer.once(second * 1000, this, () => this.getUserCurrentGameliveInfo())
    SendRole.__cs__p_role_live_begin({})
    this.event('LIVE_CHANGE')
  }

  endLive(): void {
    if (this.left) this.left.until ??= clock().serverUtcTime
    if (!this.getIsLiveing()) return
    this.updtateLiveTimeTask()
    this.stop()
    MeControl.getInstance().sendClientlog(`LiveControl endLive(): m_currentFeedId = ${this.m_currentFeedId}`)
    this.askForFigures()
  }

  /** The player leaves for the title screen. Nothing of the stream counts for another role. */
  leave(): void {
    if (this.getIsLiveing()) this.left = { streamer: this.streamer, since: this.m_startTime }
    this.stop()
  }

  /** The player is back: their stream goes on, or has ended meanwhile. */
  comeBack(): void {
    const { left } = this
    const isSame = left?.streamer === MeControl.getInstance().voRole.strId
    this.left = undefined
    if (left && !left.until) this.startLive(isSame ? left.since : undefined)
    else if (left && isSame) this.updtateLiveTimeTask(left.since, left.until)
    if (!this.getIsLiveing()) this.askForFigures()
  }

  private stop(): void {
    timer.clearAll(this)
    if (!this.getIsLiveing()) return
    this.m_startTime = NOT_LIVE
    this.together = false
    this.event('LIVE_CHANGE')
  }

  /** A search for a battle begins, or is given up. */
  followSearch(isSearching: boolean): void {
    this.together = isSearching && this.getIsLiveing()
  }

  countBattle(won: boolean, bossesKilled: number): void {
    if (!this.getIsLiveing()) return
    updateCountTask(LiveCount.battles, 1)
    updateCountTask(LiveCount.wins, Number(won))
    updateCountTask(LiveCount.bosses, bossesKilled)
  }

  /** What has counted so far is safe, should the game be closed before the stream ends. */
  private uploadTaskData(): void {
    SendRole.__cs__p_role_live_update({})
    this.m_startTime += 1000 * this.updtateLiveTimeTask()
  }

  private getUserCurrentGameliveInfo(): void {
    if (this.m_currentFeedId) return
    liveHost.getUserCurrentGameliveInfo(info => {
      this.m_currentFeedId = String(info?.feedId ?? '')
      if (this.m_currentFeedId) storage.setItem(UNCOUNTED, `${this.streamer} ${this.m_currentFeedId}`)
    })
  }

  /** Gives the seconds that it has counted. */
  private updtateLiveTimeTask(since = this.m_startTime, until = clock().serverUtcTime): number {
    const seconds = Math.floor((until - since) / 1000)
    const today = clock().getDay()
    const before = game.clientData(ClientSlot.liveDay) === today ? game.clientData(ClientSlot.liveSeconds) : 0
    updateCountTask(LiveCount.seconds, seconds)
    game.setClientData(ClientSlot.liveDay, today)
    game.setClientData(ClientSlot.liveSeconds, before + seconds)
    return seconds
  }

  private askForFigures(): void {
    const stream = storage.getItem(UNCOUNTED)
    if (stream?.split(' ')[0] !== MeControl.getInstance().voRole.strId) return
    this.m_getGameLiveDetailsNum = 0
    timer.once(DETAILS_MS, this, this.getGameLiveDetails, [stream])
  }

  private getGameLiveDetails(stream: string): void {
    const asked = ++this.m_getGameLiveDetailsNum
    liveHost.getGameLiveDetails(stream.split(' ')[1], json => {
      // They have counted, or the next stream has begun.
      if (storage.getItem(UNCOUNTED) !== stream) return
      if (decodeLiveDetails(json)) storage.setItem(UNCOUNTED, '')
      else if (asked < DETAILS_TRIES) timer.once(DETAILS_MS, this, this.getGameLiveDetails, [stream])
    })
  }
}

function updateCountTask(clientType: number, count: number): void {
  if (!(count > 0)) return
  for (const { id, state } of VOTaskControl.getInstance().getTaskListByClientType(clientType))
    if (state === TaskState.open) ServiceTask.getInstance().requestC_Role_ClientTaskAddCount(count, id)
}

/** Gives whether the host had figures. */
function decodeLiveDetails(json: string): boolean {
  let info: Record<string, unknown> | undefined
  try {
    info = JSON.parse(json).liveInfoList[0]
  } catch {}
  if (!info) return false
  const [cheers, audience, seconds] = [
    info.totalCheerCount,
    info.totalAudienceCount,
    info.liveDurationInSeconds,
  ].map(figure => Number.parseInt(String(figure), 10))
  const line = `------liveControl totalCheerCount=${cheers},totalAudienceCount=${audience},liveDurationInSeconds=${seconds}`
  LogUtils.log(line)
  MeControl.getInstance().sendClientlog(line)
  updateCountTask(LiveCount.cheers, cheers)
  updateCountTask(LiveCount.audience, audience)
  return true
}
