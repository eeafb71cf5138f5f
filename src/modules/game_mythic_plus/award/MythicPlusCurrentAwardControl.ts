/*
 * Lists the drops for the level of the player's present key, with the rate text of each, and leads
 * to the panel with the other levels. Drops that isIdle rules out are left out of the list.
 */
import { word } from '@/globals/word'
import { UI_ViewMythicPlusCurrentAward } from '@/guicode/viewuicode/game_mythic_plus'
import { showItem } from '@/modules/panels/drops'
import { single } from '@/utils/single'
import { isIdle } from '../gatepass/passPrizes'
import { MythicPanel } from '../MythicPanel'
import { mythicScenes } from '../scenes'
import { MythicPlusPreviewAwardControl } from './MythicPlusPreviewAwardControl'

/** What the player's key brings if it is finished in time. */
export class MythicPlusCurrentAwardControl extends MythicPanel<UI_ViewMythicPlusCurrentAward> {
  static readonly getInstance = single(
    () => new MythicPlusCurrentAwardControl(UI_ViewMythicPlusCurrentAward, mythicScenes.currentAward),
  )

  override initOnceWhenOnShow(): void {
    this.view.m_btn_info.onClick(this, () => MythicPlusPreviewAwardControl.getInstance().scene.showScene())
  }

  protected override draw(): void {
    const { fightRow: row, keyLevel } = this.data
    this.view.m_txt_level.text = word('mythic_plus_key_level', keyLevel)
    // Drop and rate belong together by position, so they are joined before the filter. If the
    // second of three drops is idle, the third still keeps the rate at index 2.
    const awards = (row?.levelAward ?? []).map((drop, at) => ({ drop, rate: row?.rate[at] ?? '' }))
    const useful = awards.filter(({ drop }) => !isIdle(drop.dropID))
    this.view.m_list_award.fill(useful, (cell, { drop, rate }) => {
      showItem(cell, drop)
      // Has to follow showItem, so that the cell ends up with no amount, whatever was put there
      // before.
      cell.m_txt_num.text = ''
      cell.m_txt_info.text = rate
    })
  }
}
