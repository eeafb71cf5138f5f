import { UI_ItemReleaseOtherPlayerSkill } from '@/guicode/viewuicode/basic_component'
import { single } from '@/utils/single'
import { hudScenes } from '../panel_pve_play/scenes'
import { AbsReleasePlayerSkillControl } from './AbsReleasePlayerSkillControl'

/** The banner of the other player's skill. It stands above the own one's, since both may show at once. */
export class PvpReleaseOtherPlayerSkillControl extends AbsReleasePlayerSkillControl {
  static readonly getInstance = single(
    () => new PvpReleaseOtherPlayerSkillControl(UI_ItemReleaseOtherPlayerSkill, hudScenes.otherPlayerSkill),
  )

  protected readonly offsetY = -324
}
