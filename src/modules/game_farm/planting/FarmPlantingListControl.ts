import { PanelControl } from '@/common/scene/PanelControl'
import { secondsUntil } from '@/common/time/serverClock'
import { word } from '@/globals/word'
import { type UI_ItemFarmCrop, UI_ViewFarmPlantingList } from '@/guicode/viewuicode/game_farm'
import { ask } from '@/modules/alert/ask'
import { hint } from '@/modules/hint/hint'
import { DropType } from '@/modules/item_datas/itemKinds'
import { tellLack } from '@/modules/item_datas/unclaimed'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { showItem } from '@/modules/panels/drops'
import { SendFarm } from '@/modules/protocol/farm'
import { all } from '@/modules/utils/shapes'
import { ItemTableData } from '@/staticdata/items'
import { FarmCropTableData, FarmLandTableData } from '@/staticdata/minigames'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { bears } from '../lands'
import { farmScenes } from '../scenes'
import { VOFarmControl } from '../vo/VOFarmControl'

const nameOf = (item: number): string => word(ItemTableData.getData(item)?.name_word ?? '')

/** The crops, and how many seeds of each the player has. */
export class FarmPlantingListControl extends PanelControl<UI_ViewFarmPlantingList> {
  static readonly getInstance = single(
    () => new FarmPlantingListControl(UI_ViewFarmPlantingList, farmScenes.planting),
  )

  private land!: FarmLandTableData

  openFarmPlantingListPanel(land: FarmLandTableData): void {
    this.land = land
    this.scene.showScene()
  }

  override updateOnShow(): void {
    this.watch(VOFarmControl.getInstance(), 'FARM_CHANGE')
  }

  protected override draw(): void {
    const { id, isLock } = this.land
    const hasLeaseEnded = isLock && !VOFarmControl.getInstance().landOf(id)?.isRechargeLock
    if (hasLeaseEnded) return void this.hideScene()
    const crops = all(FarmCropTableData).toSorted((a, b) => a.sort - b.sort)
    this.view.m_list_crop.fill(crops, (row, crop) => this.showCrop(row, crop))
  }

  private showCrop(
    row: UI_ItemFarmCrop,
    { id, prizeTime, prizeNum, prize: [prize] }: FarmCropTableData,
  ): void {
    const seeds = VOItemControl.getInstance().getCountByStaticId(id)
    const fits = bears(this.land, id)
    showItem(row.m_item_seed, { dropType: DropType.item, dropID: id, dropNum: seeds })
    row.m_txt_name.text = nameOf(id)
    row.m_txt_output.text = word(
      'farm_output',
      TimeUtils.formater3(prizeTime),
      `${nameOf(prize.dropID)} x${prize.dropNum}`,
      prizeNum,
    )
    row.m_btn_plant.grayed = !seeds || !fits
    row.m_btn_plant.setClick(this, () => {
      const lands = all(FarmLandTableData)
      if (!fits) hint('farm_wrong_land', lands.find(land => bears(land, id))?.id)
      else if (!seeds) tellLack({ dropType: DropType.item, dropID: id, dropNum: 1 }, 'farm_no_seed')
      else this.plant(id, prizeTime)
    })
  }

  /** Asks first if the land's lease ends before the crop bears anything. */
  private plant(itemID: number, prizeTime: number): void {
    const { id: farmlandID } = this.land
    const leaseEnd = VOFarmControl.getInstance().landOf(farmlandID)?.leaseEndsAt ?? 0
    const send = (): void => SendFarm.__cs__p_role_farmplant({ farmlandID, itemID })
    if (!leaseEnd || secondsUntil(leaseEnd) >= prizeTime) send()
    else ask(word('farm_lease_too_short'), 'plant', send)
  }
}
