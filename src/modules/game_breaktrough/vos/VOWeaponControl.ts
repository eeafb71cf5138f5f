/*
 * Answers which artifacts the player owns and which of them may awaken another, and sends the
 * request to do so. Ownership is looked up in the item store at each call, so nothing is kept
 * here.
 */
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemWeapon } from '@/modules/item_datas/VOItemWeapon'
import { SendRole } from '@/modules/protocol/role'
import { ItemWeaponTableDataUtils } from '@/modules/utils/items'
import type { Int64 } from '@/utils/Int64'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { ArtifactTier } from '../trialRules'

/** Awakens artifacts. */
export class VOWeaponControl {
  static readonly getInstance = single(() => new VOWeaponControl())

  /**
   * The first item with this static id, or undefined if the player has none.
   */
  owned(id: number): RealItem | undefined {
    return VOItemControl.getInstance().getItemArrByStaticID(id)[0]
  }

  checkWeaponLevelUp(id: number): boolean {
    if (!this.owned(id)) LogUtils.error(`The player has no artifact ${id}`)
    return !!this.owned(id)
  }

  /** A first artifact that the player owns, while they lack one of its kind. */
  mayAwaken({ id, weaponJob, equipData }: VOItemWeapon): boolean {
    // The second-tier artifacts of the same job. Once all of them are owned, or if there are none,
    // `some` is false and nothing is left to awaken.
    const kind = ItemWeaponTableDataUtils.getVoItemWeaponByJob(weaponJob, ArtifactTier.second)
    return (
      equipData?.quality === ArtifactTier.first &&
      !!this.owned(id) &&
      kind.some(each => !this.owned(each.baseData.id))
    )
  }

  requestWeaponLevelUp(itemUUID: Int64): void {
    SendRole.__cs__p_role_roguelikeweaponlevelup({ itemUUID })
  }
}
