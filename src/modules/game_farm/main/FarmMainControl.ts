import { PanelControl } from '@/common/scene/PanelControl'
import { timer } from '@/engine/Timer'
import { withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import { type UI_ItemFarmLand, UI_ViewFarmMain } from '@/guicode/viewuicode/game_farm'
import { ask } from '@/modules/alert/ask'
import type { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import { CommonHelpControl } from '@/modules/common_tips/CommonHelpControl'
import { hint } from '@/modules/hint/hint'
import { SendFarm } from '@/modules/protocol/farm'
import { takesMoney } from '@/modules/recharge/refusals'
import { game } from '@/modules/utils/game'
import { ItemTableData } from '@/staticdata/items'
import { FarmCropTableData } from '@/staticdata/minigames'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { FarmBone } from '../farmBones'
import { FarmPlantingRewardGetControl } from '../farmrewardget/FarmPlantingRewardGetControl'
import { rowOf, stateOf } from '../lands'
import { FarmLeaseControl } from '../lease/FarmLeaseControl'
import { FarmPlantingListControl } from '../planting/FarmPlantingListControl'
import { farmScenes } from '../scenes'
import { freeSpeedUpOf, maySpeedUp, speedUp } from '../speedup/speedUp'
import { VOFarmControl, type VOFarmLandData } from '../vo/VOFarmControl'

const ROOT_OUT_MS = 900

const iconOf = (item = 0): string => ItemTableData.getData(item)?.icon ?? ''

/** The lease ran out, so what stands on the land has stopped growing. */
const hasLapsed = (land: VOFarmLandData): boolean => rowOf(land).isLock && !land.isRechargeLock

const hasHarvest = ({ prize, solePrize }: VOFarmLandData): boolean => prize.length + solePrize.length > 0

/** The farm. A tap on a land does what can be done with it; on a crop it opens the land's menu. */
export class FarmMainControl extends PanelControl<UI_ViewFarmMain> {
  static readonly getInstance = single(() => new FarmMainControl(UI_ViewFarmMain, farmScenes.main))

  private readonly store = VOFarmControl.getInstance()
  /** The land whose menu is open. */
  private m_farmID = 0

  override initOnceWhenOnShow(): void {
    this.view.m_btn_help.onClick(this, () => CommonHelpControl.getInstance().showCommonHelp('farm_help'))
    this.view.m_away.onClick(this, () => this.openMenu(0))
  }

  override updateOnShow(): void {
    this.m_farmID = 0
    this.watch(this.store, 'FARM_CHANGE')
  }

  protected override draw(): void {
    // Where no money is taken, nobody can lease a land.
    const lands = this.store.role.lands.filter(land => game.mayRecharge() || stateOf(land) !== 'to lease')
    this.view.m_list_land.fill(lands, (view, land) => this.showLand(view, land))
  }

  private showLand(view: UI_ItemFarmLand, land: VOFarmLandData): void {
    const isFull = land.isHaveCrops && land.prizeNum >= land.prizeMaxNum
    const showFreeSpeedUp = (): void => {
      view.c_isspeedup.page = freeSpeedUpOf(land) ?? 'none'
      view.m_btn_speedup.grayed = !maySpeedUp(land)
    }
    view.c_state.page = stateOf(land)
    view.c_button.pageIf('menu', land.isHaveCrops && land.farmlandID === this.m_farmID)
    showFreeSpeedUp()
    view.m_txt_score.text = rowOf(land).conditionMaxScore
    view.m_loader_crop.url = view.m_loader_kind.url = iconOf(land.itemID)
    view.m_btn_reward.icon = iconOf(land.prize[0]?.dropID)
    view.m_btn_reward.title = `x${withCommas(land.prize[0]?.dropNum ?? 0)}`
    view.m_btn_speedup.visible = land.nextPrizeAt > 0
    view.m_btn_remove.grayed = hasHarvest(land)
    view.m_btn_renew.visible = rowOf(land).isLock && land.expireCD >= 0
    // Nothing more ripens on a land whose lease ends first.
    const endsFirst = land.leaseEndsAt > 0 && land.leaseEndsAt < land.nextPrizeAt
    view.c_countdown.pageIf("to the lease's end", endsFirst)
    this.countdown(view.m_txt_time, (endsFirst ? land.leaseEndsAt : land.nextPrizeAt) || undefined, {
      // A wait that has become short enough can be ended by a share.
      format(seconds) {
        showFreeSpeedUp()
        return TimeUtils.formaterTwoUnit(seconds)
      },
    })
    if (!land.nextPrizeAt) view.m_txt_time.text = word(isFull ? 'farm_get_reward_max' : 'farm_lease_over')
    view.m_btn_land.setClick(this, () => this.tapLand(land))
    view.m_btn_reward.setClick(this, () => this.harvest(land))
    view.m_btn_remove.setClick(this, () => this.rootOut(land, view))
    view.m_btn_renew.setClick(this, () => this.lease(land))
    for (const button of [view.m_btn_speedup, view.m_btn_free]) button.setClick(this, () => speedUp(land))
  }

  /** Of this land alone; 0 closes it. */
  private openMenu(farmID: number): void {
    this.m_farmID = farmID
    this.redraw()
  }

  private tapLand(land: VOFarmLandData): void {
    const state = stateOf(land)
    // Behind the offer of a new lease the menu stays, for who would rather root the crop out.
    const isToOpen = this.m_farmID !== land.farmlandID || hasLapsed(land)
    this.openMenu(land.isHaveCrops && isToOpen ? land.farmlandID : 0)
    if (state === 'locked') hint('farm_open', rowOf(land).conditionMaxScore)
    else if (state === 'to lease' || hasLapsed(land)) this.lease(land)
    else if (state === 'empty') FarmPlantingListControl.getInstance().openFarmPlantingListPanel(rowOf(land))
  }

  private lease(land: VOFarmLandData): void {
    if (takesMoney()) FarmLeaseControl.getInstance().openFarmLeasePanel(rowOf(land))
  }

  private harvest(land: VOFarmLandData): void {
    if (FarmCropTableData.getData(land.itemID)?.prizeExtraMultiple)
      FarmPlantingRewardGetControl.getInstance().openFarmGetReward(land.farmlandID)
    else this.store.harvest(land, false)
  }

  private rootOut({ farmlandID }: VOFarmLandData, view: UI_ItemFarmLand): void {
    const agree = (): void => {
      // It may have ripened while the question was open.
      if (this.mayRootOut(farmlandID))
        this.playRootOut(view, () => SendFarm.__cs__p_role_farmrootout({ farmlandID }))
    }
    if (this.mayRootOut(farmlandID)) ask(word('farm_remove_title'), 'rootOut', agree)
  }

  /** Not before its harvest is taken, as the player is told. */
  private mayRootOut(farmID: number): boolean {
    const land = this.store.landOf(farmID)
    if (!land?.isHaveCrops) return false
    if (hasHarvest(land)) hint('farm_reward_not_remove')
    return !hasHarvest(land)
  }

  /** Shows the axe at work, and then calls `then`, also if the player has left the farm meanwhile. */
  private playRootOut(view: UI_ItemFarmLand, then: () => void): void {
    const axe = view.m_item_remove_bone as ItemBoneBase
    if (view.c_is_remove_bone.page === 'rooted out') return
    view.c_is_remove_bone.page = 'rooted out'
    this.openMenu(0)
    axe.update(FarmBone.rootOut, true, () => {})
    timer.once(ROOT_OUT_MS, view, () => {
      view.c_is_remove_bone.page = 'plain'
      axe.recover()
      then()
    })
  }
}
