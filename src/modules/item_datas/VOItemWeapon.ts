/*
 * Ties a weapon's item id to its own row and, through the job in that row, to the job's icon.
 */
import { ItemWeaponTableDataUtils } from '@/modules/utils/items'
import { ItemRoguelikeWeaponTableData, type ItemTableData } from '@/staticdata/items'
import type { ItemRoguelikeWeaponJobTableData } from '@/staticdata/looks'
import { VOItemBase } from './VOItemBase'

/** A weapon of the brave trials. */
export class VOItemWeapon extends VOItemBase {
  declare baseData: ItemTableData
  equipData: ItemRoguelikeWeaponTableData | undefined
  weaponJob = 0

  get JobData(): ItemRoguelikeWeaponJobTableData | undefined {
    return ItemWeaponTableDataUtils.getJobData(this.weaponJob)
  }

  override updateItemId(id: number): void {
    super.updateItemId(id)
    this.equipData = ItemRoguelikeWeaponTableData.getData(id)
    // An id without a row gets job 0; where no job row is found, getJobIcon gives an empty text.
    this.weaponJob = this.equipData?.equipJob ?? 0
  }

  getJobIcon(): string {
    return this.JobData?.icon ?? ''
  }
}
