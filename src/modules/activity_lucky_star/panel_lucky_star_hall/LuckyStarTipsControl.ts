import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewLuckyStarTips } from '@/guicode/viewuicode/activity_lucky_star'
import { playDrawSound } from '@/modules/activitys/kit/drawSounds'
import { showDrops } from '@/modules/panels/drops'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { markSeenToday, wasSeenToday } from '@/modules/utils/seenToday'
import { single } from '@/utils/single'
import { luckyStarScenes } from '../scenes'
import type { VoLuckyStarData } from '../vos/VoLuckyStarData'

interface Arrival {
  readonly title: string
  readonly line: string
  readonly button: string
  readonly floor: VoLuckyStarData
  /** The board is in sight again, and may show its new floor off. */
  closed(): void
}

/** Announces a new floor, with the best that it holds. */
export class LuckyStarTipsControl extends PanelControl<UI_ViewLuckyStarTips> {
  static readonly getInstance = single(
    () => new LuckyStarTipsControl(UI_ViewLuckyStarTips, luckyStarScenes.nextFloor),
  )

  declare private arrival: Arrival

  openScene(arrival: Arrival): void {
    if (wasSeenToday(ClientSlot.luckyStarQuiet)) return void arrival.closed()
    this.arrival = arrival
    this.scene.showScene()
    playDrawSound('win')
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_sure.onClick(this, this.hideScene)
  }

  override updateOnShow(): void {
    this.view.m_btn_quiet.selected = false
  }

  override updateOnHide(): void {
    if (this.view.m_btn_quiet.selected) markSeenToday(ClientSlot.luckyStarQuiet)
    this.arrival.closed()
  }

  protected override draw(): void {
    const { view, arrival } = this
    view.m_txt_content.text = arrival.title
    view.m_txt_tip.text = arrival.line
    view.m_btn_sure.title = arrival.button
    showDrops(view.m_next_list, arrival.floor.m_LuckPosTableData?.showRewardData ?? [])
  }
}
