import { PanelControl } from '@/common/scene/PanelControl'
import { timer } from '@/engine/Timer'
import {
  UI_ViewActivityTitle,
  UI_ViewModeEntrance,
  UI_ViewNoneActivity,
  UI_ViewPlayAssemble,
} from '@/guicode/viewuicode/game_playassemble'
import { eventNews } from '@/modules/activitys/events'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { hubEntrance } from '@/modules/chat/chatEntrance'
import { hint } from '@/modules/hint/hint'
import type { Component } from '@/uikit/Component'
import { single } from '@/utils/single'
import { modeNews, modeOf } from '../modes'
import { playAssembleScenes } from '../scenes'
import { type Entry, hasPrizeIn, isStanding, VOPlayAssemble } from '../VOPlayAssemble'
import { showCard } from './showCard'

type Item = Entry | 'open now' | 'coming soon' | 'nothing'

const viewOf = (item: Item): string =>
  (item === 'nothing'
    ? UI_ViewNoneActivity
    : typeof item === 'string'
      ? UI_ViewActivityTitle
      : UI_ViewModeEntrance
  ).url

/** The fourth tab: the modes that are open, and those that are announced. */
export class PlayAssembleControl extends PanelControl<UI_ViewPlayAssemble> {
  static readonly getInstance = single(
    () => new PlayAssembleControl(UI_ViewPlayAssemble, playAssembleScenes.hub),
  )

  private readonly store = VOPlayAssemble.getInstance()

  override initOnceWhenOnShow(): void {
    this.addInner(hubEntrance(this.view.m_viewchat))
  }

  override updateOnShow(): void {
    this.watch(eventNews, 'EVENT_NEWS')
    this.watch(modeNews, 'MODE_NEWS')
    this.hear(VOActivityControl.getInstance(), 'event_activity_change', this.syncSoon)
    this.sync()
    timer.atFrameEnd(this.store, this.store.hubOpened)
  }

  private syncSoon(): void {
    timer.atFrameEnd(this, this.sync)
  }

  private sync(): void {
    for (const entry of this.store.running)
      if (isStanding(entry)) entry.sync?.()
      else modeOf(entry)?.sync?.(entry)
  }

  protected override draw(): void {
    const { running, previews } = this.store
    const items: Item[] = [
      ...(running.length ? ['open now' as const, ...running] : []),
      'coming soon',
      ...(previews.length ? previews : ['nothing' as const]),
    ]
    const list = this.view.m_list_activity
    list.fillMixed(items, viewOf, (row, item) => this.showItem(row, item))
    // A prize lights the tab, and often waits far below.
    const calling = running.find(hasPrizeIn)
    if (calling) list.openAt(items.indexOf(calling))
  }

  private showItem(row: Component, item: Item): void {
    if (row instanceof UI_ViewActivityTitle) row.c_open.pageIf('open now', item === 'open now')
    if (!(row instanceof UI_ViewModeEntrance) || typeof item === 'string') return
    const preview = isStanding(item) || item.m_bBegin ? undefined : item
    showCard(this, row, item)
    this.countToStart(row, preview)
    row.m_mouse_mask.setClick(row, () =>
      preview ? hint('activity_preview_item_time_text3') : this.store.enter(item),
    )
  }

  private countToStart(row: UI_ViewModeEntrance, preview: VOActivityInfo | undefined): void {
    this.countdown(row.m_txt_left_time, preview?.m_beginTime, { word: 'activity_preview_item_time_text2' })
  }
}
