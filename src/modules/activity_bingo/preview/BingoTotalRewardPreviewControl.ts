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
    const prizes = VoBingoLuckDrawControl.getInstance().dataOf(this.activityID)?.totalPrizes ?? []
    this.view.m_list_items.fill(prizes, (row, prize) => {
      row.name = `milestone_${prize.need}`
      row.m_txt_times.text = word('txt_lucky_star_reward_num', prize.need)
      showTotalPrize(row, this.activityID, prize)
    })
  }
}
