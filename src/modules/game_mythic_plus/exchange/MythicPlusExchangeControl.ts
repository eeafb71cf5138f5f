import { word } from '@/globals/word'
import { UI_ViewMythicPlusExchange } from '@/guicode/viewuicode/game_mythic_plus'
import { DropType } from '@/modules/item_datas/itemKinds'
import { showCostButton } from '@/modules/items/showCostButton'
import { canPay } from '@/modules/mall/purchases'
import { showItem } from '@/modules/panels/drops'
import { SendRole } from '@/modules/protocol/role'
import { rowsOf } from '@/modules/utils/shapes'
import { MysticRealmExchangeGroupTableData, MysticRealmExchangeTableData } from '@/staticdata/pve'
import { single } from '@/utils/single'
import { MythicPanel } from '../MythicPanel'
import { countOfItem, iconOf } from '../parts'
import { mythicScenes } from '../scenes'

const groups = rowsOf(MysticRealmExchangeGroupTableData)
const all = rowsOf(MysticRealmExchangeTableData)
const wares = () => all().filter(({ id }) => groups().some(({ exchangeIDs }) => exchangeIDs.includes(id)))

/** The mode's shop. */
export class MythicPlusExchangeControl extends MythicPanel<UI_ViewMythicPlusExchange> {
  static readonly getInstance = single(
    () => new MythicPlusExchangeControl(UI_ViewMythicPlusExchange, mythicScenes.exchange),
  )

  /** A ware that takes a key level can be had. */
  get hasRedPoint(): boolean {
    return wares().some(
      ware =>
        ware.condLevel &&
        ware.condLevel <= this.data.bestLevel &&
        this.limitOf(ware).left > 0 &&
        ware.cost.every(({ dropID, dropNum }) => countOfItem(dropID) >= dropNum),
    )
  }

  protected override draw(): void {
    const { view } = this
    const [coin] = groups()[0].costID
    view.m_loader_icon.url = iconOf({ dropType: DropType.item, dropID: coin, dropNum: 1 })
    view.m_txt_num.text = countOfItem(coin)
    view.m_list_shop.fill(wares(), (cell, ware) => {
      const { left, text } = this.limitOf(ware)
      cell.name = `ware_${ware.id}`
      cell.c_state.page =
        ware.condLevel > this.data.bestLevel ? 'level too low' : left > 0 ? 'on sale' : 'claimed'
      cell.m_txt_limit.text = text
      cell.m_txt_condition.text = this.data.isResting
        ? word('final_prize_missed')
        : word('mythic_needs_level', ware.condLevel)
      showItem(cell, ware.prize[0])
      showCostButton(cell.m_btn_exchange, ware.cost[0])
      cell.m_btn_exchange.setClick(
        cell,
        () => canPay(ware.cost) && SendRole.__cs__p_role_mysticrealmexchange({ exchangeID: ware.id }),
      )
    })
  }

  /** The tightest of its limits. */
  private limitOf({ id, condDayNum, condWeekNum, condSeasonNum }: MysticRealmExchangeTableData) {
    const { dayNum = 0, weekNum = 0, totleNum = 0 } = this.data.exchangeData.groups.getObj(id) ?? {}
    const limits = [
      ['mythic_limit_day', condDayNum, dayNum],
      ['mythic_limit_week', condWeekNum, weekNum],
      ['mythic_limit_season', condSeasonNum, totleNum],
    ] as const
    const [tightest] = limits
      .flatMap(([key, most, used]) => (most ? { left: most - used, text: word(key, most - used) } : []))
      .sort((a, b) => a.left - b.left)
    return tightest ?? { left: Number.POSITIVE_INFINITY, text: '' }
  }
}
