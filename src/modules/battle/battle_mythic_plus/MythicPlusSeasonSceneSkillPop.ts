import { word } from '@/globals/word'
import { UI_ItemMythicPlusSeasonSceneSkillPop } from '@/guicode/viewuicode/game_fight_coopertion'
import { single } from '@/utils/single'
import type { VOMythicSceneSkill } from '../base/mythicPlusSkill/PveMythicPlusSkillControl'
import { SkillPop } from './SkillPop'
import { showSkillInfo } from './showSkillInfo'
import { VOPveMythicPlusKeyControl } from './vos/VOPveMythicPlusKeyControl'

/** Tells of the key's scene skills. */
export class MythicPlusSeasonSceneSkillPop extends SkillPop<UI_ItemMythicPlusSeasonSceneSkillPop> {
  static readonly getInstance = single(
    () => new MythicPlusSeasonSceneSkillPop(UI_ItemMythicPlusSeasonSceneSkillPop),
  )

  showSkillInfo(entries: readonly VOMythicSceneSkill[]): void {
    const name = VOPveMythicPlusKeyControl.getInstance().row?.campaignName
    this.view.m_txt_title.text = name ? word(name) : ''
    this.view.m_list_skill.fill(entries, (row, { sceneSkillID, releaseStat }) => {
      showSkillInfo(row, sceneSkillID)
      row.c_is_release.selectedIndex = releaseStat
    })
    this.open()
  }
}
