import { word } from '@/globals/word'
import { UI_ItemMythicPlusSeasonSceneSkillPop } from '@/guicode/viewuicode/game_fight_coopertion'
import { root } from '@/uikit/root'
import { single } from '@/utils/single'
import type { VOMythicSceneSkill } from '../base/mythicPlusSkill/PveMythicPlusSkillControl'
import { showSkillInfo } from './showSkillInfo'
import { VOPveMythicPlusKeyControl } from './vos/VOPveMythicPlusKeyControl'

/** Tells of the key's scene skills, while the battle goes on. */
export class MythicPlusSeasonSceneSkillPop {
  static readonly getInstance = single(() => new MythicPlusSeasonSceneSkillPop())

  private view: UI_ItemMythicPlusSeasonSceneSkillPop | undefined

  showSkillInfo(entries: readonly VOMythicSceneSkill[]): void {
    this.view ??= UI_ItemMythicPlusSeasonSceneSkillPop.createInstance()
    const { view } = this
    const name = VOPveMythicPlusKeyControl.getInstance().row?.campaignName
    view.m_txt_title.text = name ? word(name) : ''
    view.m_list_skill.fill(entries, (row, { sceneSkillID, releaseStat }) => {
      showSkillInfo(row, sceneSkillID)
      row.c_is_release.selectedIndex = releaseStat
    })
    view.height = view.designHeight + (entries.length - 1) * view.m_list_skill.getChildAt(0)!.height
    root.showPopup(view, (root.width - view.width) / 2, (root.height - view.height) / 2)
  }

  hide(): void {
    if (this.view?.parent) root.hidePopup(this.view)
  }
}
