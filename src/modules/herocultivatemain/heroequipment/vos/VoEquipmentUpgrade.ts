/*
 * Sends the request to level a relic and reports the result when the reply comes in. The reply
 * brings just the relic's id, so the hero and the new level are looked up in VOEquipmentControl.
 * It also remembers for the day whether the question about stones may be skipped.
 */
import { word } from '@/globals/word'
import { hint } from '@/modules/hint/hint'
import { SendRole } from '@/modules/protocol/role'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { ItemHeroAttrLevelUpLevelTableDataUtils as Levels } from '@/modules/utils/items'
import { markSeenToday, wasSeenToday } from '@/modules/utils/seenToday'
import { single } from '@/utils/single'
import { AttrChangeTipsControl } from '../../AttrChangeTipsControl'
import { amountOf } from '../../growth'
import { withSuccess } from '../../itemheroequip/equipWays'
import { gainLines } from '../../itemheroequip/gainLines'
import { VOEquipmentControl } from './VOEquipmentControl'
import type { VOEquipmentData, VOEquipmentItemData } from './VOEquipmentData'

/** Levels a relic, and tells what has come of it. */
export class VoEquipmentUpgrade {
  static readonly getInstance = single(() => new VoEquipmentUpgrade())

  requestEquipmentUpgrade(
    { m_heroData: hero }: VOEquipmentData,
    relic: VOEquipmentItemData,
    isUseExtra: boolean,
  ): void {
    // The level sent is the one the relic has now, not the one it is to reach.
    const { m_equipID: itemID, m_smallLevel: level } = relic
    SendRole.__cs__p_role_heroitemattrlevelup({ heroID: hero?.serverData.uuid, itemID, level, isUseExtra })
  }

  /**
   * Reads the record as already holding the new level, so the bag must be up to date by the time
   * this runs; the row one level lower supplies the old values.
   */
  responseEquipmentUpgrade(itemID: number): void {
    const store = VOEquipmentControl.getInstance()
    const record = store.getHeroItemEquipmentDataByID(store.getHeroAttrLevelUpInfoByItemID(itemID)?.id ?? 0)
    if (!record) return
    const { itemid, itemLevelNum, iteminfo } = record.m_heroAttrInfoTab
    const slot = itemid.indexOf(itemID)
    const { m_smallLevel: level, m_attrLevelUpLevTab: row } = record.m_equipmentItemData[slot]
    const before = Levels.getHeroItemLevelTableData(itemID, level - 1)?.attr ?? []
    // Reaching the slot's threshold completes the relic: with 10 and 20 in the list, a total of 20
    // for the second slot opens the success page, while 19 gives the short hint and the flying
    // gains.
    if (record.m_totalLevel === itemLevelNum[slot]) {
      withSuccess(view => view.openCompleted(itemID, word(iteminfo[slot]), gainLines(before, row.attr)))
      return
    }
    hint('txt_equipment_upgrade_success_tips')
    // The rows hold full values, so the gain is a difference: 120 after 100 shows as 20.
    const gains = row.attr.map(({ type, value }) => ({ type, value: value - amountOf(before, type) }))
    AttrChangeTipsControl.getInstance().OpenAttrViewByType(gains)
  }

  checkFirstTipsPop(): boolean {
    return !wasSeenToday(ClientSlot.chaosStonesTrusted)
  }

  sendFirstTipPop(): void {
    markSeenToday(ClientSlot.chaosStonesTrusted)
  }
}
