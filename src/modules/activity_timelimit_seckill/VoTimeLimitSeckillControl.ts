import { secondsUntil } from '@/common/time/serverClock'
import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import { VOEquipmentControl } from '@/modules/herocultivatemain/heroequipment/vos/VOEquipmentControl'
import { currentRelic, RelicState } from '@/modules/herocultivatemain/heroequipment/vos/VOEquipmentData'
import type { PTCL_S_Role_GetSecKillRecharge, PTCL_T_SecKill_Bag } from '@/modules/protocol/role'
import { slotOf } from '@/modules/utils/ClientSlot'
import { SeckillGroupTabDataUtils, SeckillTableDataUtils } from '@/modules/utils/funds'
import { game } from '@/modules/utils/game'
import type { SecKillRechargeGroupTableData, SecKillRechargeTableData } from '@/staticdata/funds'
import { single } from '@/utils/single'
import { BagGroup } from './bagKinds'

/** A bag that the server has granted, with its rows. */
export interface Bag extends PTCL_T_SecKill_Bag {
  readonly row: SecKillRechargeTableData
  readonly group: SecKillRechargeGroupTableData
}

/** The record of the hero whose relics a bag is for. */
export function relicOwnerOf({ groupID, group }: Bag) {
  const relics = VOEquipmentControl.getInstance()
  const owner = group.type === BagGroup.relic ? relics.getHeroAttrLevelUpInfoByItemID(groupID) : undefined
  return owner && relics.getHeroItemEquipmentDataByID(owner.id)
}

/**
 * The relic into which a bag's shards go next. A bag is listed under the last one, since it is of use until that is
 * complete.
 */
export function relicOf(bag: Bag) {
  const owner = relicOwnerOf(bag)
  return owner && currentRelic(owner)
}

/** The hero or the relic that a bag helps on. */
export const subjectOf = (bag: Bag): number => relicOf(bag)?.m_equipID ?? bag.groupID

const isOfNoUse = (bag: Bag): boolean => relicOf(bag)?.m_equipmentState === RelicState.complete

/** The bags that are on sale for the player, and which offers they have seen. */
export class VoTimeLimitSeckillControl extends Dispatcher<'SALE_CHANGE'> {
  static readonly getInstance = single(() => new VoTimeLimitSeckillControl())

  private readonly role = perRole(() => ({ bags: [] as Bag[] }))

  responseSeckillRecharge({ errorcode, secVec }: PTCL_S_Role_GetSecKillRecharge): void {
    const told = errorcode ? [] : secVec.flatMap(({ groups }) => groups.values.flatMap(({ data }) => data))
    this.role.bags = told.flatMap(bag => {
      const row = SeckillTableDataUtils.getDataByBagId(bag.bagID)?.[0]
      const group = SeckillGroupTabDataUtils.getDataByCondItemId(bag.groupID)
      return row && group ? { ...bag, row, group } : []
    })
    this.event('SALE_CHANGE')
  }

  /** In the server's order, without those that have ended or whose relic can't grow any more. */
  get m_timeLimitSeckillData(): Bag[] {
    return this.role.bags.filter(bag => secondsUntil(bag.refreshTime) > 0 && !isOfNoUse(bag))
  }

  /** Whether no offer with this mark was ever seen. */
  checkFirstShowSeckill(clientID: number): boolean {
    return !game.clientData(slotOf(clientID))
  }

  refreshFirstShowSeckill(clientID: number): void {
    if (this.checkFirstShowSeckill(clientID)) game.setClientData(slotOf(clientID), clientID)
  }
}
