import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { UI_ViewFarmLease } from '@/guicode/viewuicode/game_farm'
import { hint } from '@/modules/hint/hint'
import { fitToList } from '@/modules/panels/fitToList'
import { FOR_EVER } from '@/modules/protocol/farm'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { RechargeResultControl } from '@/modules/recharge/RechargeResultControl'
import type { FarmLandTableData } from '@/staticdata/minigames'
import { RechargeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { bears, cropsToPlant, rowOf, stateOf } from '../lands'
import { farmScenes } from '../scenes'
import { VOFarmControl, type VOFarmLandData } from '../vo/VOFarmControl'

/** A lease runs from the moment it is paid for: nobody should buy it who has no seed, or a free field for it. */
function promptFor(land: VOFarmLandData | undefined): WordKey {
  if (land?.isHaveCrops) return 'farm_lease_prompt'
  const crops = cropsToPlant()
  const hasRoom = VOFarmControl.getInstance().role.lands.some(
    each => stateOf(each) === 'empty' && crops.some(crop => bears(rowOf(each), crop)),
  )
  if (hasRoom) return 'farm_lease_free_field'
  return crops.length ? 'farm_lease_prompt' : 'farm_lease_no_seed'
}

/** Leases a land, or makes its lease longer. */
export class FarmLeaseControl extends PanelControl<UI_ViewFarmLease> {
  static readonly getInstance = single(() => new FarmLeaseControl(UI_ViewFarmLease, farmScenes.lease))

  private readonly store = VOFarmControl.getInstance()
  private land!: FarmLandTableData

  openFarmLeasePanel(land: FarmLandTableData): void {
    this.land = land
    this.scene.showScene()
  }

  override updateOnShow(): void {
    this.watch(this.store, 'FARM_CHANGE')
    this.hear(RechargeResultControl.getInstance(), 'EVENT_PAID', this.hideScene)
  }

  protected override draw(): void {
    const { view } = this
    const land = this.store.landOf(this.land.id)
    const { expireCD = 0, leaseEndsAt } = land ?? {}
    view.m_txt_prompt.text = word(promptFor(land))
    const format = (seconds: number): string =>
      word('farm_lease_time_prompt') + TimeUtils.formaterTwoUnit(seconds)
    this.countdown(view.m_txt_time, leaseEndsAt || undefined, { format })
    const isForEver = !leaseEndsAt && expireCD === FOR_EVER
    if (isForEver) view.m_txt_time.text = word('farm_permanent_lease')
    view.c_isGet.pageIf('leased', leaseEndsAt || isForEver)
    view.m_list_lease.fill(this.land.vecRechargeID, (row, id) => {
      const product = RechargeTableData.getData(id)!
      row.m_txt_name.text = word(product.name)
      row.m_btn_buy.title = priceText(product.money)
      row.m_btn_buy.setClick(this, () =>
        expireCD === FOR_EVER ? hint('farm_permanent_use') : RechargeControl.getInstance().buy(id),
      )
    })
    fitToList(view, view.m_list_lease)
  }
}
