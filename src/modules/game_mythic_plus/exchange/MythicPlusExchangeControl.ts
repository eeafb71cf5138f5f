/*
 * Sells the wares from the exchange tables for the mode's coins. limitOf gives what is left of a
 * ware, and isEarned decides on the red points, both on the buttons here and through hasRedPoint
 * on the button that leads here. A purchase is just a request to the server.
 */
import { showRedPoint } from '@/common/scene/showRedPoint'
import { word } from '@/globals/word'
import { UI_ViewMythicPlusExchange } from '@/guicode/viewuicode/game_mythic_plus'
import { iconOf } from '@/modules/activitys/kit/showCost'
import { DropType } from '@/modules/item_datas/itemKinds'
import { showCostButton } from '@/modules/items/showCostButton'
import { canPay } from '@/modules/mall/purchases'
import { showItem } from '@/modules/panels/drops'
import { SendRole } from '@/modules/protocol/role'
import type { MysticRealmExchangeTableData } from '@/staticdata/pve'
import { single } from '@/utils/single'
import { MythicPanel } from '../MythicPanel'
import { countOfItem } from '../parts'
import { mythicScenes } from '../scenes'
import { groups, limitOf, wares } from './wares'

/** The mode's shop. */
export class MythicPlusExchangeControl extends MythicPanel<UI_ViewMythicPlusExchange> {
  static readonly getInstance = single(
    () => new MythicPlusExchangeControl(UI_ViewMythicPlusExchange, mythicScenes.exchange),
  )

  get hasRedPoint(): boolean {
    return wares().some(ware => this.isEarned(ware))
  }

  /** It takes a key level, and can be had. */
  private isEarned(ware: MysticRealmExchangeTableData): boolean {
    return (
      ware.condLevel > 0 &&
      ware.condLevel <= this.data.bestLevel &&
      limitOf(ware, this.data).left > 0 &&
      ware.cost.every(({ dropID, dropNum }) => countOfItem(dropID) >= dropNum)
    )
  }

  protected override draw(): void {
    const { view } = this
    // The balance at the top is that of the first group's first coin.
    const [coin] = groups()[0].costID
    view.m_loader_icon.url = iconOf({ dropType: DropType.item, dropID: coin, dropNum: 1 })
    view.m_txt_num.text = countOfItem(coin)
    view.m_list_shop.fill(wares(), (cell, ware) => {
      const { left, text } = limitOf(ware, this.data)
      cell.name = `ware_${ware.id}`
      // The level is checked first, so a ware that is both too high and sold out reads as too low.
      // A ware without limits has an infinite left and stays on sale.
      cell.c_state.page =
        ware.condLevel > this.data.bestLevel ? 'level too low' : left > 0 ? 'on sale' : 'claimed'
      cell.m_txt_limit.text = text
      cell.m_txt_condition.text = this.data.isResting
        ? word('final_prize_missed')
        : word('mythic_needs_level', ware.condLevel)
      // The name comes from what showItem returns; if that is nothing, the text is empty.
      cell.m_txt_name.text = showItem(cell, ware.prize[0])?.data.database.getName() ?? ''
      showCostButton(cell.m_btn_exchange, ware.cost[0])
      showRedPoint(cell.m_btn_exchange, this.isEarned(ware))
      // The button shows the first cost, but canPay is given the whole list, and the request goes
      // out only if it agrees.
      cell.m_btn_exchange.setClick(
        cell,
        () => canPay(ware.cost) && SendRole.__cs__p_role_mysticrealmexchange({ exchangeID: ware.id }),
      )
    })
  }
}
