/*
 * Fills the resting page with the player's own card and the count of graduates against the limit.
 */
import { word } from '@/globals/word'
import type { UI_ViewApprenticeGraduate } from '@/guicode/viewuicode/game_apprentice'
import { PartControl } from '@/modules/panels/PartControl'
import { settingText } from '@/modules/utils/setting'
import { showHalf } from '../cards'
import { VoApprenticePageControl } from '../vos/VoApprenticePageControl'

/** For a master who has had all the apprentices that one may have. */
export class ApprenticeGraduateControl extends PartControl<UI_ViewApprenticeGraduate> {
  protected override draw(): void {
    const { own, graduates } = VoApprenticePageControl.getInstance().role
    showHalf(this.view.m_item_playerInfo, own)
    // The page appears from the limit on, for instance at 3 of 3. The count is shown as it is,
    // without a cap.
    this.view.m_txt_rest_info.text = word(
      'apprentice_graduate_max',
      graduates.length,
      settingText('apprentice_total_max_num'),
    )
  }
}
