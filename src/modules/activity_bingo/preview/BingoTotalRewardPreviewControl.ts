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
    const record = VoBingoLuckDrawControl.getInstance().dataOf(this.activityID)
    if (!record) return
    const inReach = record.data.totalLuckDrawNum + record.drawsLeft(this.activity.daysToCome)
    this.view.m_list_items.fill(record.totalPrizes, (row, prize) => {
      row.name = `milestone_${prize.need}`
      row.m_txt_times.text =
        prize.need > inReach ? word('final_prize_missed') : word('txt_lucky_star_reward_num', prize.need)
      showTotalPrize(row, this.activityID, prize)
    })
  }
}
