import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewOthersUnionFlag } from '@/guicode/viewuicode/game_union'
import { SociatyFlagTableDataUtils } from '@/modules/utils/guild'
import { single } from '@/utils/single'
import { guildScenes } from '../scenes'

/** All flags; a tap takes one. */
export class UnionChooseFlagControl extends PanelControl<UI_ViewOthersUnionFlag> {
  static readonly getInstance = single(
    () => new UnionChooseFlagControl(UI_ViewOthersUnionFlag, guildScenes.flags),
  )

  private saveChooseFlag = 1
  declare private take: (flag: number) => void

  openScene(chosen: number, take: (flag: number) => void): void {
    this.saveChooseFlag = chosen
    this.take = take
    this.scene.showScene()
  }

  protected override draw(): void {
    this.view.m_list_flag.fill(SociatyFlagTableDataUtils.getAllChooseFlag(), (cell, { id, url }) => {
      cell.icon = url
      cell.c_chosen.pageIf('chosen', id === this.saveChooseFlag)
      cell.setClick(cell, () => {
        this.take(id)
        this.hideScene()
      })
    })
  }
}
