import { UI_ViewUnionFeastJoinTable } from '@/guicode/viewuicode/game_union'
import { hint } from '@/modules/hint/hint'
import { showDrops } from '@/modules/panels/drops'
import { fitToLine } from '@/modules/panels/fitToLine'
import { SendSociaty } from '@/modules/protocol/sociaty'
import { single } from '@/utils/single'
import { guildScenes } from '../scenes'
import { SeatDialog } from './FeastPanel'
import { percent, rewardsLeftText, showGuests, showTableTime, titleOf } from './showFeast'
import { UnionFeastAdditionInfoControl } from './UnionFeastAdditionInfoControl'
import type { VoUnionFeastTableData } from './vos/VoUnionFeastTableData'

/** One table: to look at, or to move to from the own one. */
export class UnionFeastJoinTableControl extends SeatDialog<UI_ViewUnionFeastJoinTable> {
  static readonly getInstance = single(
    () => new UnionFeastJoinTableControl(UI_ViewUnionFeastJoinTable, guildScenes.feastJoin),
  )

  declare private table: VoUnionFeastTableData
  private isChange = false

  openScene(table: VoUnionFeastTableData, isChange: boolean): void {
    this.table = table
    this.isChange = isChange
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view, feast } = this
    view.m_btn_addition.onClick(this, () => UnionFeastAdditionInfoControl.getInstance().openScene(this.table))
    view.m_btn_join.onClick(this, () => {
      const tableId = this.table.tableUID
      // Whoever left their seat for a full table would have none.
      if (this.table.isFull) hint('union_feast_word_errcode_21')
      else if (feast.tableInfo) feast.requestSociatyDinnerTableLeave(feast.tableInfo.tableUID, tableId)
      else SendSociaty.__cs__p_sociaty_dinner_table_join({ tableId })
    })
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.hear(this.feast, 'FEAST_MUST_STAY', this.hideScene)
  }

  protected drawDialog(): void {
    const { view } = this
    const table = this.feast.latest(this.table)
    this.table = table
    view.c_show_btn.pageIf('change', this.isChange)
    view.m_txt_title.text = titleOf(table)
    view.m_loader_icon.url = table.config.icon_big
    view.m_btn_addition.title = percent(table.additionValue)
    view.m_txt_receive_num.text = rewardsLeftText()
    fitToLine(view, this.isChange ? view.m_btn_join : view.m_txt_receive_num)
    showGuests(view.m_list_member, table)
    showDrops(view.m_list_reward, table.config.drops)
    showTableTime(this, view.m_progress_assemble, table, () => this.hideScene())
  }
}
