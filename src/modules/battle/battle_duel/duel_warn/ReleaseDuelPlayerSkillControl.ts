import { word } from '@/globals/word'
import type { UI_ItemDuelPlayerInfo } from '@/guicode/viewuicode/game_fight_coopertion'
import type { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import { setting } from '@/modules/utils/setting'
import type { CSVDuelMatchFigthPlayer } from '@/staticdata/matches'

/** The banner that announces the spirit's skill. It stays as long as its animation plays. */
export class ReleaseDuelPlayerSkillControl {
  constructor(private readonly view: UI_ItemDuelPlayerInfo) {}

  show({ skillIcon, skillName }: CSVDuelMatchFigthPlayer): void {
    const { c_banner: shown, m_item_release: banner, m_txt_release: name } = this.view
    const light = banner.m_loader_animontion as ItemBoneBase
    shown.page = 'shown'
    banner.m_loader_player_skill.url = skillIcon
    name.text = word(skillName)
    light.recover()
    light.update(setting('fight_duelmatch_release_skill'), true, () => {
      shown.page = 'hidden'
    })
  }
}
