/*
 * Shows the rewards for an absent apprentice, one row for each score step that has any, from the
 * master's table whatever side the player is on.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewLostTimeReward } from '@/guicode/viewuicode/game_apprentice'
import { showDrops } from '@/modules/panels/drops'
import { single } from '@/utils/single'
import { Identity } from '../apprenticeRules'
import { apprenticeScenes } from '../scenes'
import { rewardRows } from '../vos/lessons'

/** What a master gets when an apprentice stays away. */
export class ApprenticeLostTimeContorl extends PanelControl<UI_ViewLostTimeReward> {
  static readonly getInstance = single(
    () => new ApprenticeLostTimeContorl(UI_ViewLostTimeReward, apprenticeScenes.lostTime),
  )

  protected override draw(): void {
    // A step without such a drop would make a row with a title and no reward, so it is left out.
    const steps = rewardRows(Identity.master).filter(({ lostTimeDrop }) => lostTimeDrop.length)
    this.view.m_item_list.fill(steps, (row, { score, lostTimeDrop }) => {
      row.m_txt_title.text = word('apprentice_score', score)
      showDrops(row.m_list_reward, lostTimeDrop)
    })
  }
}
