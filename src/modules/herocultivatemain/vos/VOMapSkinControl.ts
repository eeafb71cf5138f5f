import { word } from '@/globals/word'
import { ask } from '@/modules/alert/ask'
import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { canPayFor } from '@/modules/mall/otherPrice'
import { buyExchange } from '@/modules/mall/purchases'
import { MeControl } from '@/modules/me_data/MeControl'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { role } from '@/modules/protocol/role'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { game } from '@/modules/utils/game'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { all } from '@/modules/utils/shapes'
import { ExchangeTableData } from '@/staticdata/events'
import { ItemMapSkinTableData } from '@/staticdata/looks'
import { RechargeTableData } from '@/staticdata/shop'
import { SortFunCollection } from '@/utils/SortFunCollection'
import { single } from '@/utils/single'

/** How a board is had. Any other type comes from elsewhere, as its row's word tells. */
const Way = { exchange: 1, usual: 4, money: 5 } as const

export interface VOMapSkinData {
  readonly row: ItemMapSkinTableData
  readonly isHave: boolean
  readonly isEquip: boolean
}

/** The looks of the player's board in battles. */
export class VOMapSkinControl {
  static readonly getInstance = single(() => new VOMapSkinControl())

  /** Hidden ones are listed only when owned, as are those for money where nothing is sold. */
  getMapListData(): VOMapSkinData[] {
    const { mapSkinID } = MeControl.getInstance().voRole
    return all(ItemMapSkinTableData)
      .toSorted(SortFunCollection.sortMapSkinOrder)
      .map(row => {
        const isEquip = mapSkinID ? row.id === mapSkinID : row.type === Way.usual
        return { row, isEquip, isHave: isEquip || VOItemControl.getInstance().getCountByStaticId(row.id) > 0 }
      })
      .filter(({ row, isHave }) => isHave || (!row.hide && (row.type !== Way.money || game.mayRecharge())))
  }

  /** Items, or a text for money; nothing for a board that isn't sold. */
  priceOf({ type, exchangeid, rechargeid }: ItemMapSkinTableData): Drop | string | undefined {
    if (type === Way.exchange) return ExchangeTableData.getData(exchangeid)?.commonCost[0]
    const product = type === Way.money ? RechargeTableData.getData(rechargeid) : undefined
    return product && priceText(product.money)
  }

  /** Puts an owned board on, or leads to getting it. */
  choose({ row, isHave, isEquip }: VOMapSkinData): void {
    if (isEquip) return
    if (isHave) this.askToWear(row.id)
    else if (row.type === Way.exchange) this.askToBuy(row)
    else if (row.type === Way.money) RechargeControl.getInstance().buy(row.rechargeid)
    else hint(row.word)
  }

  private askToWear(id: number): void {
    const itemUUID = VOItemControl.getInstance().getItemByStaticId(id)?.serverData.uuid
    ask(word('map_skin_up', ItemTableDataUtils.getName(id)), 'use', () =>
      MeControl.getInstance().choose(role.Role_ItemMapSkinUp, { itemUUID }, Attr.ROLE_ATTR_MAPSKINID, id),
    )
  }

  private askToBuy({ id, exchangeid }: ItemMapSkinTableData): void {
    const cost = ExchangeTableData.getData(exchangeid)?.commonCost[0]
    if (!cost) return void hint(' exchangeData=null')
    if (!canPayFor(id, cost)) return
    const currency = ItemTableDataUtils.getName(cost.dropID)
    const price = `${cost.dropNum}${/^\w/.test(currency) ? ' ' : ''}${currency}`
    const question = word('map_skin_buy', price, ItemTableDataUtils.getName(id))
    ask(question, 'buy', () => buyExchange(exchangeid), { costs: [cost] })
  }
}
