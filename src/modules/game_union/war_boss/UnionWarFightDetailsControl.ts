/*
 * Lists the guild's battles against one boss or against all: opening stores the id, showing asks
 * the server for the log, and each draw filters what the war data holds by then.
 */
import { UI_ViewUnionWarFightDetails } from '@/guicode/viewuicode/game_union_war'
import { fitToList } from '@/modules/panels/fitToList'
import { isComing } from '@/modules/panels/replies'
import { SendSociaty, sociaty } from '@/modules/protocol/sociaty'
import { single } from '@/utils/single'
import { warScenes } from '../union_battle/scenes'
import { WarPanel } from '../union_battle/WarPanel'
import { showFight } from './showBoss'

/** The guild's last battles in the war. */
export class UnionWarFightDetailsControl extends WarPanel<UI_ViewUnionWarFightDetails> {
  static readonly getInstance = single(
    () => new UnionWarFightDetailsControl(UI_ViewUnionWarFightDetails, warScenes.fights),
  )

  private bossID: number | undefined

  /** Without an id, those against all bosses. */
  openScene(bossID?: number): void {
    this.bossID = bossID
    this.scene.showScene()
  }

  override updateOnShow(): void {
    super.updateOnShow()
    // The page below also follows the war, and names the latest battle.
    this.keepFresh(() => SendSociaty.__cs__p_sociaty_war_rolegetbossfightlog({}))
  }

  protected override draw(): void {
    // Without a chosen id each log is compared with its own id, so all pass; with 3 chosen, only
    // those of boss 3 do.
    const logs = this.war.data.fightLogs?.filter(({ bossID }) => bossID === (this.bossID ?? bossID))
    // While the reply is still awaited an empty list does not yet mean that there were no battles.
    this.view.c_state.pageIf('none', !logs?.length && !isComing(sociaty.Sociaty_War_RoleGetBossFightLog))
    this.view.m_list.fill(logs ?? [], showFight)
    fitToList(this.view, this.view.m_list)
  }
}
