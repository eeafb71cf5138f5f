import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import type { PTCL_S_Role_SevenDayLegendSync, PTCL_T_SevenDayLegend_Data } from '@/modules/protocol/role'
import { SevenDayLegendTableData } from '@/staticdata/funds'
import { single } from '@/utils/single'

/** The turn that the player is in: its hero and its purchases. */
export class VoSevenDayLegendControl extends Dispatcher<'LEGEND_CHANGE'> {
  static readonly getInstance = single(() => new VoSevenDayLegendControl())

  private readonly role = perRole(() => ({ m_data: undefined as PTCL_T_SevenDayLegend_Data | undefined }))

  get serverdata(): PTCL_T_SevenDayLegend_Data | undefined {
    return this.role.m_data
  }

  /** Earned, and not claimed yet. */
  get isHeroDue(): boolean {
    const data = this.serverdata
    const row = data && SevenDayLegendTableData.getData(data.turn)
    return !!row && !data.received && data.buyCount >= row.guaranteedTimes
  }

  /** A card of the hero. */
  get duePrizes(): Drop[] {
    const data = this.serverdata
    return data && this.isHeroDue ? [{ dropType: DropType.item, dropID: data.selectedItem, dropNum: 1 }] : []
  }

  /** On the day on which the hero was claimed there is nothing more to buy. */
  get isCanBuy(): boolean {
    const data = this.serverdata
    return (
      !!data &&
      !data.received &&
      (!data.lastBuyTime || ServerTimeControl.getInstance().getPassDaysByZero(data.lastBuyTime) > 0)
    )
  }

  receiveSevenDayLegendSync({ sevenDayLegend }: PTCL_S_Role_SevenDayLegendSync): void {
    this.role.m_data = sevenDayLegend
    this.event('LEGEND_CHANGE')
  }
}
