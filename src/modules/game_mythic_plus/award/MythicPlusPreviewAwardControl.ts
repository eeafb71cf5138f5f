/*
 * Shows the prizes for the levels of one key, with tabs to change the key. A tab goes through
 * turnTo, which stores the key and redraws, and draw builds the rows from that key.
 */
import { word } from '@/globals/word'
import { UI_ViewMythicPlusPreviewAward } from '@/guicode/viewuicode/game_mythic_plus'
import { fitToList } from '@/modules/panels/fitToList'
import { MythicPlusUtils } from '@/modules/utils/pve'
import { single } from '@/utils/single'
import { MythicPanel } from '../MythicPanel'
import { showKeyTabs, showOdds } from '../parts'
import { mythicScenes } from '../scenes'
import { lookOfKey } from '../vos/VOMythicPlusControl'

/** What every level of a key brings. */
export class MythicPlusPreviewAwardControl extends MythicPanel<UI_ViewMythicPlusPreviewAward> {
  static readonly getInstance = single(
    () => new MythicPlusPreviewAwardControl(UI_ViewMythicPlusPreviewAward, mythicScenes.previewAward),
  )

  private key = 1

  /**
   * Goes back to the player's own key at each showing, so a tab chosen last time isn't kept.
   */
  override updateOnShow(): void {
    super.updateOnShow()
    this.turnTo(this.data.currKey)
  }

  protected override draw(): void {
    const { view, key, data } = this
    const levels = MythicPlusUtils.getKeyByType(key) ?? []
    // The row to open at. With levels 1, 2 and 3 and an own key at level 3 it is 2; for a key
    // other than the player's it is the first row, 0.
    const own = key === data.currKey ? levels.findIndex(({ keyLevel }) => keyLevel === data.keyLevel) : 0
    showKeyTabs(view.m_list_key, key, chosen => this.turnTo(chosen))
    view.m_list_award.fill(levels, (row, { keyLevel, previewAward }) => {
      row.c_color.pageIf('highlighted', key === data.currKey && keyLevel === data.keyLevel)
      showOdds(
        row,
        word('mythic_plus_key_level_prize', lookOfKey(key, keyLevel).name, keyLevel),
        previewAward,
      )
    })
    fitToList(view, view.m_list_award)
    view.m_list_award.openAt(own, true, key)
  }

  private turnTo(key: number): void {
    // Set before redraw, as draw takes the key from this field.
    this.key = key
    this.redraw()
  }
}
