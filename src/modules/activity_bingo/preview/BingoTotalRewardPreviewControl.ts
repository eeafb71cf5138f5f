import { word } from '@/globals/word'
import { UI_ViewBingoTotalRewardPreview } from '@/guicode/viewuicode/activity_bingo'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { single } from '@/utils/single'
import { showTotalPrize } from '../BingoCard'
import { bingoScenes } from '../scenes'
import { VoBingoLuckDrawControl } from '../VoBingoLuckDrawControl'

/** All prizes for so many draws. Those that are due can be claimed here too. */
export class BingoTotalRewardPreviewControl extends EventPage<UI_ViewBingoTotalRewardPreview> {
  static readonly getInstance = single(
    () => new BingoTotalRewardPreviewControl(UI_ViewBingoTotalRewardPreview, bingoScenes.preview),
  )

  protected override draw(): void {
    const record = VoBingoLuckDrawControl.getInstance().recordOf(this.activityID)
    if (!record) return
    this.view.m_list_items.fill(record.totalPrizes, (row, prize) => {
      row.name = `milestone_${prize.need}`
      row.m_txt_times.text = record.isInReach(prize.need, this.activity.daysToCome)
        ? word('txt_lucky_star_reward_num', prize.need)
        : word('final_prize_missed')
      showTotalPrize(row, this.activityID, prize)
    })
  }
}
