import { word } from '@/globals/word'
import type { UI_ItemMythicPlusSkillInfo } from '@/guicode/viewuicode/game_fight_coopertion'
import { CSVMythicSkillEffectInfo } from '@/staticdata/skills'

/** Of a scene skill, or of an effect of the player's skill. */
export function showSkillInfo(row: UI_ItemMythicPlusSkillInfo, id: number): void {
  const info = CSVMythicSkillEffectInfo.getData(id)
  if (!info) return
  row.m_loader_icon.url = info.icon
  row.m_txt_name.text = word(info.name_word)
  row.m_txt_info.text = word(info.info_word)
}
