import { word } from '@/globals/word'
import { UI_ViewMythicPlusLockTeam } from '@/guicode/viewuicode/game_mythic_plus'
import { CreateMythicPlusRoomControl } from '@/modules/gameMatch/panel_room/CreateMythicPlusRoomControl'
import { showTeam } from '@/modules/playassemble/kit/showTeam'
import { single } from '@/utils/single'
import { MythicPanel } from '../MythicPanel'
import { showKey } from '../parts'
import { mythicScenes } from '../scenes'

/** Before a run with a team that is not locked yet. */
export class MythicPlusLockTeamControl extends MythicPanel<UI_ViewMythicPlusLockTeam> {
  static readonly getInstance = single(
    () => new MythicPlusLockTeamControl(UI_ViewMythicPlusLockTeam, mythicScenes.lockTeam),
  )

  override initOnceWhenOnShow(): void {
    this.view.m_btn_ensure.onClick(this, () => {
      this.hideScene()
      CreateMythicPlusRoomControl.getInstance().scene.showScene()
    })
  }

  protected override draw(): void {
    const { currKey, keyLevel, isResting, restsAt } = this.data
    if (isResting) return void this.hideScene()
    this.redrawAt(restsAt)
    showKey(this.view.m_item_key, currKey, keyLevel)
    const { heroes, gem } = this.store.teamOf(currKey)
    showTeam(this.view.m_list_hero, heroes)
    const question = word('mythic_plus_confirm_last_team_array')
    this.view.m_txt_info.text =
      !gem && this.store.hasFreeGem ? `${question}\n${word('mythic_locked_without_gem')}` : question
  }
}
