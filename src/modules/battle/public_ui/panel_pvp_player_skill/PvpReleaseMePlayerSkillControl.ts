import { UI_ItemReleaseMePlayerSkill } from '@/guicode/viewuicode/basic_component'
import { single } from '@/utils/single'
import { hudScenes } from '../panel_pve_play/scenes'
import { AbsReleasePlayerSkillControl } from './AbsReleasePlayerSkillControl'

/**
 * The banner of the own player's skill. It stands at the upper edge of the own board, which stays in sight: the player wants
 * to see what the skill does.
 */
export class PvpReleaseMePlayerSkillControl extends AbsReleasePlayerSkillControl {
  static readonly getInstance = single(
    () => new PvpReleaseMePlayerSkillControl(UI_ItemReleaseMePlayerSkill, hudScenes.ownPlayerSkill),
  )

  protected readonly offsetY = -122
}
