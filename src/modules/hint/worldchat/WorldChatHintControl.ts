import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import type { VOCDTime } from '@/common/cdmgr/VOCDTime'
import { game } from '@/modules/utils/game'
import { RoleScoreTableDataUtils } from '@/modules/utils/scores'
import { ItemTableData } from '@/staticdata/items'
import { WorldNoticeTableData } from '@/staticdata/player'
import type { Component } from '@/uikit/Component'
import { ItemUtils } from '@/utils/ItemUtils'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { HintItems } from '../HintItems'
import { WorldChatHintItem, type WorldNotice } from './WorldChatHintItem'

const COUNTDOWN = 'CD_FLOW_NOTICE'

export interface NoticeSender {
  readonly level: number
  readonly headID: number
  readonly headUrl: string
  readonly headFrameID: number
  readonly score: number
  readonly nickName: string
}

/** News of the world, one after the other, in the chat panel. What comes while it is closed passes unseen. */
export class WorldChatHintControl extends HintItems<WorldChatHintItem, WorldNotice> {
  static readonly getInstance = single(() => new WorldChatHintControl(WorldChatHintItem))
  /** Seconds for which a notice is shown whose row doesn't say. */
  static readonly EXSIT_TIME = 5

  // What the notices' rows have as `type`.
  static readonly TYPE_PVP = 0
  static readonly TYPE_GOLDEN_LEAGUE = 1
  static readonly TYPE_KINGS_LEAGUE = 2
  /** The others pass unseen. */
  private static readonly SHOWN: readonly number[] = [
    WorldChatHintControl.TYPE_GOLDEN_LEAGUE,
    WorldChatHintControl.TYPE_KINGS_LEAGUE,
  ]

  /** The part of the chat panel that shows notices, while it is open. The panel puts itself here. */
  container: () => Component | undefined = () => undefined

  private playing = false
  /** The first in the queue, while its time runs. */
  private m_currentItem: WorldChatHintItem | undefined

  constructor(itemClass: typeof WorldChatHintItem) {
    super(itemClass)
    GameCDControl.getInstance().on(COUNTDOWN, this, this.counted)
  }

  /** Queues a notice; `position` is its place in the panel. */
  hint(noticeId: number, content: string, sender: NoticeSender, position = { x: 0, y: 0 }): void {
    const { level, headID, headUrl, headFrameID, score, nickName } = sender
    const item = this.pool.getObj()
    item.data = {
      id: noticeId,
      content,
      level,
      headUrl: ItemUtils.getHeadPicture(headID, headUrl),
      headFrameUrl: ItemTableData.getData(headFrameID) ? game.headFrameIcon(headFrameID, headID) : '',
      levelUrl: RoleScoreTableDataUtils.getIcon(score),
      name: nickName,
      time: 0,
      type: WorldChatHintControl.TYPE_PVP,
    }
    item.renderSelf.setXY(position.x, position.y)
    this.hintItemVector.push(item)
    LogUtils.log('world notice', noticeId, content)
    if (!this.playing) this.checkPool()
  }

  /** Gives the first notice its turn. One whose turn began unseen is shown for the time it has left. */
  checkPool(): void {
    const item = this.hintItemVector[0]
    this.m_currentItem = item
    if (!item) {
      this.clearPool()
      return
    }
    const { data } = item
    const row = WorldNoticeTableData.getData(data.id)
    const own = row && row.duration > 0 ? row.duration : WorldChatHintControl.EXSIT_TIME
    data.time = GameCDControl.getInstance().getLeftSecond(COUNTDOWN) || own
    data.type = row?.type ?? WorldChatHintControl.TYPE_PVP
    GameCDControl.getInstance().update(COUNTDOWN, data.time)
    const container = WorldChatHintControl.SHOWN.includes(data.type) ? this.container() : undefined
    if (!container) return
    item.renderSelf.width = container.width
    item.update(data)
    container.addChild(item.renderSelf)
    this.playing = true
  }

  override clearItem(item: WorldChatHintItem | undefined): void {
    super.clearItem(item)
    this.playing = false
    this.m_currentItem = undefined
  }

  clearPool(): void {
    for (const { renderSelf } of [...this.hintItemVector, ...this.pool.classList]) renderSelf.dispose()
    this.hintItemVector.length = 0
    this.pool.clear()
  }

  private counted({ leftSecond }: VOCDTime): void {
    if (leftSecond > 0 || !this.m_currentItem) return
    this.clearItem(this.m_currentItem)
    this.checkPool()
  }
}
