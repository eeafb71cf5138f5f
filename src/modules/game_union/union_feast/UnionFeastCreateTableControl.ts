import { word } from '@/globals/word'
import { UI_ViewUnionFeastCreateTable } from '@/guicode/viewuicode/game_union'
import { hint } from '@/modules/hint/hint'
import { showCostButton } from '@/modules/items/showCostButton'
import { canPay } from '@/modules/mall/purchases'
import { showDrops } from '@/modules/panels/drops'
import { SendSociaty } from '@/modules/protocol/sociaty'
import { SociatyDinnerTableDataUitls } from '@/modules/utils/guild'
import type { SociatyDinnerTableData } from '@/staticdata/guild'
import { single } from '@/utils/single'
import { guildScenes } from '../scenes'
import { SeatDialog } from './FeastPanel'
import { percent, rewardsLeftText } from './showFeast'

/** Opens a table of one of the kinds. */
export class UnionFeastCreateTableControl extends SeatDialog<UI_ViewUnionFeastCreateTable> {
  static readonly getInstance = single(
    () => new UnionFeastCreateTableControl(UI_ViewUnionFeastCreateTable, guildScenes.feastCreate),
  )

  declare private kind: SociatyDinnerTableData

  override initOnceWhenOnShow(): void {
    this.view.m_btn_open_table.onClick(this, () => {
      const { whyNoTable } = this.feast
      if (whyNoTable) hint(whyNoTable)
      else if (canPay(this.kind.cost))
        SendSociaty.__cs__p_sociaty_dinner_table_create({ tableId: this.kind.id })
    })
  }

  override updateOnShow(): void {
    super.updateOnShow()
    // Nobody pays diamonds today because of yesterday's table.
    this.kind = SociatyDinnerTableDataUitls.tableMap.values[0]
  }

  protected drawDialog(): void {
    const { view } = this
    view.m_list_cost.fill(SociatyDinnerTableDataUitls.tableMap.values, (card, kind) => {
      card.c_chosen.pageIf('chosen', kind.id === this.kind.id)
      card.icon = kind.icon_small
      card.title = word(kind.title)
      card.m_txt_count.text = word('union_feast_seats', kind.seats)
      card.m_txt_num.text = percent(kind.addition / 10_000)
      card.setClick(card, () => {
        this.kind = kind
        this.redraw()
      })
    })
    view.m_txt_receive_num.text = rewardsLeftText()
    showDrops(view.m_list_reward, this.kind.drops)
    showCostButton(view.m_btn_open_table, this.kind.cost[0])
    view.m_btn_open_table.grayed = !!this.feast.whyNoTable
  }
}
