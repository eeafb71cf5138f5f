import { PanelControl } from '@/common/scene/PanelControl'
import { PageGlobals } from '@/globals/PageGlobals'
import { type UI_ItemLevelFunc, UI_ViewLevelChange } from '@/guicode/viewuicode/game_role'
import { lacksTrophiesToChat } from '@/modules/chat/chatWays'
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { FunctionOpenTableData, RoleLevelTableData } from '@/staticdata/home'
import { single } from '@/utils/single'
import { roleScenes } from '../scenes'
import { VOItemExpControl } from '../vos/VOItemExpControl'

/** By function: some hosts have no chat. Who can only read the chat yet isn't called there. */
const isOfUse: Readonly<Record<number, () => boolean>> = {
  [FunctionId.chat]: () => !PageGlobals.isShieldShareAndChat() && !lacksTrophiesToChat(),
}

/** There is room for so many: after several levels at once, for what the last ones open. */
const MOST_FUNCTIONS = 3

/** Celebrates a new level, and shows what it opens. */
export class LevelChangeControl extends PanelControl<UI_ViewLevelChange> {
  static readonly getInstance = single(
    () => new LevelChangeControl(UI_ViewLevelChange, roleScenes.levelChange),
  )

  private m_oldLv = 0
  private m_newLv = 0

  /** A further rise while the panel is open goes on from the level that it began with. */
  showScene(oldLevel: number, newLevel: number): void {
    if (!this.isOnStage) this.m_oldLv = oldLevel
    this.m_newLv = newLevel
    if (this.isOnStage) this.updateData()
    else this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_confirm.onClick(this, this.hideScene)
    this.view.m_list_func.m_listItemRender = (_, row: UI_ItemLevelFunc, { icon }: FunctionOpenTableData) => {
      row.m_loader_icon.url = icon
    }
  }

  override updateOnShow(): void {
    this.updateData()
  }

  override updateOnHide(): void {
    if (GameStateControl.getInstance().isBusy) VOItemExpControl.getInstance().putOff(this.m_oldLv)
  }

  private updateData(): void {
    const { view } = this
    const me = MeControl.getInstance()
    view.m_itemHead.m_loader_head.url = me.getHeadIcon()
    view.m_itemHead.m_loader_frame.url = me.getHeadFrameIcon()
    view.m_txt_old_level.text = this.m_oldLv
    view.m_txt_new_level.text = this.m_newLv

    const opened = this.functionsOfNewLevels().slice(-MOST_FUNCTIONS)
    view.c_open.pageIf('an unlocked function is open now', opened.length)
    view.m_list_func.dataSource = opened
    view.m_loader_func_info.url = RoleLevelTableData.getData(this.m_newLv)?.iconInfo ?? ''
    view.t_rise.play()
  }

  /** Several levels may have been won at once. */
  private functionsOfNewLevels(): FunctionOpenTableData[] {
    const functions = NewOpenFunctionControl.getInstance()
    return [...VOItemExpControl.getInstance().map.values()]
      .filter(({ level }) => level > this.m_oldLv && level <= this.m_newLv)
      .flatMap(({ unlockFuncID }) => unlockFuncID)
      .filter(id => functions.checkIsOpenBuildingOpenState(id) && (isOfUse[id]?.() ?? true))
      .flatMap(id => FunctionOpenTableData.getData(id) ?? [])
  }
}
