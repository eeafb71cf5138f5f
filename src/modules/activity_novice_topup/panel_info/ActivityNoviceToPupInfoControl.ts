import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewActivityNoviceToPupInfo } from '@/guicode/viewuicode/activity_novice_topup'
import type { ActivityCardGroupInfoTableData } from '@/staticdata/activities'
import { single } from '@/utils/single'
import { noviceScenes } from '../scenes'

/** How the deck in a pack plays, and how hard it is. */
export class ActivityNoviceToPupInfoControl extends PanelControl<UI_ViewActivityNoviceToPupInfo> {
  static readonly getInstance = single(
    () => new ActivityNoviceToPupInfoControl(UI_ViewActivityNoviceToPupInfo, noviceScenes.info),
  )

  declare private deck: ActivityCardGroupInfoTableData

  openScene(deck: ActivityCardGroupInfoTableData): void {
    this.deck = deck
    this.scene.showScene()
  }

  protected override draw(): void {
    const { view, deck } = this
    view.c_star.selectedIndex = deck.difficulty
    view.m_txt_title.text = word(deck.activityName)
    view.m_txt_info.text = word(deck.cardgroupInfo)
  }
}
