import { UI_ItemMythicPlusSeasonPlayerSkillPop } from '@/guicode/viewuicode/game_fight_coopertion'
import { single } from '@/utils/single'
import { SkillPop } from './SkillPop'
import { showSkillInfo } from './showSkillInfo'

/** Tells what the player's skill can do, without choosing. */
export class MythicPlusSeasonPlayerSkillPop extends SkillPop<UI_ItemMythicPlusSeasonPlayerSkillPop> {
  static readonly getInstance = single(
    () => new MythicPlusSeasonPlayerSkillPop(UI_ItemMythicPlusSeasonPlayerSkillPop),
  )

  showSkillInfo(effectIds: readonly number[]): void {
    this.view.m_list_skill.fill(effectIds, showSkillInfo)
    this.open()
  }
}
