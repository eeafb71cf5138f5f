import { word } from '@/globals/word'
import { UI_ViewBingoTotalRewardPreview } from '@/guicode/viewuicode/activity_bingo'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showItem } from '@/modules/panels/drops'
import { single } from '@/utils/single'
import { bingoScenes } from '../scenes'
import { VoBingoLuckDrawControl } from '../VoBingoLuckDrawControl'

/** All prizes for so many draws. */
export class BingoTotalRewardPreviewControl extends EventPage<UI_ViewBingoTotalRewardPreview> {
  static readonly getInstance = single(
    () => new BingoTotalRewardPreviewControl(UI_ViewBingoTotalRewardPreview, bingoScenes.preview),
  )

  protected override draw(): void {
    const prizes = VoBingoLuckDrawControl.getInstance().dataOf(this.activityID)?.totalPrizes ?? []
    this.view.m_list_items.fill(prizes, (row, { need, prize, state }) => {
      row.c_state.page = state
      row.m_txt_times.text = word('txt_lucky_star_reward_num', need)
      showItem(row, prize[0])
    })
  }
}
