import { word } from '@/globals/word'
import { UI_ViewCaptainTreasure } from '@/guicode/viewuicode/activity_captain_treasure'
import { refreshEvents } from '@/modules/activitys/events'
import { DrawCourse } from '@/modules/activitys/kit/DrawCourse'
import { playDrawSound } from '@/modules/activitys/kit/drawSounds'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { iconOf, showCost, showPurse } from '@/modules/activitys/kit/showCost'
import { activity as messages } from '@/modules/protocol/activity'
import { priceText } from '@/modules/recharge/priceText'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { single } from '@/utils/single'
import { captainScenes } from './scenes'
import { showProgress } from './showProgress'
import type { VOCaptainTreasure } from './vos/VOCaptainTreasure'
import { VOCaptainTreasureControl } from './vos/VOCaptainTreasureControl'

/** The next chest, and the way to the others. */
export class CaptainTreasureControl extends EventPage<UI_ViewCaptainTreasure> {
  static readonly getInstance = single(
    () => new CaptainTreasureControl(UI_ViewCaptainTreasure, captainScenes.main),
  )

  private get record(): VOCaptainTreasure | undefined {
    return VOCaptainTreasureControl.getInstance().recordOf(this.activityID)
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_open.m_txt_name.text = word('captain_open')
    view.m_btn_open.onClick(this, this.openChest)
    view.m_btn_recharge.onClick(this, () => go.diamondTopUp())
    view.t_open.hook('burst', () => playDrawSound('grand'))
  }

  protected override draw(): void {
    const { view, record } = this
    if (!record) return
    const { prizeLastNum } = record
    // Where no money is taken, nothing unlocks another one.
    const next = prizeLastNum || game.mayRecharge() ? record.next : undefined
    view.c_state.page = !next ? 'all opened' : prizeLastNum ? 'unlocked' : 'locked'
    view.m_txt_line.visible = !!next
    view.m_loader_stake.url = next ? iconOf(next.cost[0]) : ''
    view.m_txt_stake.text = next?.cost[0].dropNum ?? ''
    view.m_loader_most.url = next?.maxItemIcon ?? ''
    view.m_txt_most.text = next?.maxItemCount ?? ''
    view.m_txt_state.text = prizeLastNum
      ? word('captain_chests_left', prizeLastNum)
      : word('captain_needs', priceText(record.nextNumNeedMoney))
    showCost(view.m_btn_open, next?.cost[0])
    showPurse(view.m_loader_use, view.m_txt_use, next?.cost[0])
    view.m_list_progress.fill(record.getPrizeNeedMoney(), showProgress)
  }

  private openChest(): void {
    const { t_open: open } = this.view
    DrawCourse.getInstance().start(this, {
      message: messages.Activity_ReceiveRandomPrize,
      request: { activityID: this.activityID },
      cost: this.record?.next?.cost,
      play: (_, done) => open.play(done),
      stop: () => open.stop(),
      seen: refreshEvents,
    })
  }
}
