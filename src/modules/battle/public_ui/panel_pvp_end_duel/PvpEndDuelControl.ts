import { UI_ViewPvpEndDuel } from '@/guicode/viewuicode/game_pve'
import { hint } from '@/modules/hint/hint'
import { showDrops } from '@/modules/panels/drops'
import { SHARE_TASKS } from '@/modules/platform_sdk/shareScreens'
import { single } from '@/utils/single'
import { Camp } from '../../base/kinds'
import { leaveBattle, showBattlePing } from '../end_parts/endScreen'
import { RivalsEndPage } from '../end_parts/RivalsEndPage'
import { showDeck, showGem, showRole } from '../end_parts/resultPanel'
import { endScenes } from '../end_parts/scenes'

/** The end of a duel between friends. */
export class PvpEndDuelControl extends RivalsEndPage<UI_ViewPvpEndDuel> {
  static readonly getInstance = single(() => new PvpEndDuelControl(UI_ViewPvpEndDuel, endScenes.duel))

  protected readonly shareTask = SHARE_TASKS.duelEnd

  override initOnceWhenOnShow(): void {
    super.initOnceWhenOnShow()
    this.view.m_btn_again.onClick(this, () => hint('继续对战'))
  }

  override updateOnShow(): void {
    super.updateOnShow()
    showBattlePing(this.view.m_ItemLogPanel)
    const { m_item_event: ofEvents } = this.view
    const prize = this.balance.battle.values[0]?.winner.prize ?? []
    ofEvents.visible = prize.length > 0
    showDrops(ofEvents.m_list_prize, prize)
  }

  protected leave(): void {
    leaveBattle(this)
  }

  protected showSide(camp: number, won: boolean): void {
    const panel = camp === Camp.own ? this.view.m_result_me : this.view.m_result_other
    showRole(panel.m_item_role, this.roleOf(camp))
    showDeck(panel, this.roleOf(camp))
    showGem(panel, camp)
    this.emblems.show(panel.m_itemResult, won)
  }
}
