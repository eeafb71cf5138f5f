import { PanelControl } from '@/common/scene/PanelControl'
import { showRedPoint } from '@/common/scene/showRedPoint'
import { panelOnDemand } from '@/common/subloading/onDemand'
import { browser, MiniGame } from '@/engine/browser'
import { tweens } from '@/engine/Tweens'
import { withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import {
  type UI_ItemPatrolBox,
  type UI_ItemPatrolScenery,
  UI_ViewPatrolMain,
} from '@/guicode/viewuicode/game_patrol'
import { keepSkip } from '@/modules/activitys/kit/keepSkip'
import { CommonHelpControl } from '@/modules/common_tips/CommonHelpControl'
import { VOFarmControl } from '@/modules/game_farm/vo/VOFarmControl'
import { openCharmRank, openCloset, openClosetShop, openLooks } from '@/modules/game_role_closet/closetWays'
import { dress } from '@/modules/game_role_closet/dress'
import { VORoleClosetControl } from '@/modules/game_role_closet/vos/VORoleClosetControl'
import { withChestInfo } from '@/modules/gameItems/chests'
import { counters } from '@/modules/gameItems/flyItem/counters'
import { withRewardPopUp } from '@/modules/gameItems/showRewards'
import { ServiceOpenBoxControl } from '@/modules/gameItems/vos/ServiceOpenBoxControl'
import { startPatrolGuide } from '@/modules/guide/startPatrolGuide'
import { hint } from '@/modules/hint/hint'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { showItem } from '@/modules/panels/drops'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { showPartner } from '@/modules/playassemble/kit/showPartnerDrop'
import { SendRole } from '@/modules/protocol/role'
import { flyTaskPrizesOver } from '@/modules/task/flyTaskPrizesOver'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { PatrolTableDataUtils } from '@/modules/utils/pve'
import { ItemCompanionDropSceneTableData } from '@/staticdata/fashion'
import { ItemTableData } from '@/staticdata/items'
import { RandomUtils } from '@/utils/RandomUtils'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { PatrolRewardControl } from './PatrolRewardControl'
import { RoleRoundsVipBuyControl } from './RoleRoundsVipBuyControl'
import { patrolScenes } from './scenes'
import { VOPatrolControl } from './vos/VOPatrolControl'

const openFarm = panelOnDemand(() => import('@/modules/game_farm/main/FarmMainControl'), 'FarmMainControl')

const PARTNER_DROPS = 102
const MANY = 10
const COUNT_MS = 500

/** The fifth tab: the hero on patrol, the boxes that they have found, and the prize that those lead to. */
export class PatrolMainControl extends PanelControl<UI_ViewPatrolMain> {
  static readonly getInstance = single(() => new PatrolMainControl(UI_ViewPatrolMain, patrolScenes.main))

  private readonly store = VOPatrolControl.getInstance()
  private readonly bag = VOItemControl.getInstance()
  private selected = 0
  /** The score of opened boxes shows when it has flown to the bar. */
  private isScoreOnItsWay = false

  private get boxID(): number {
    return PatrolTableDataUtils.getAllBox()[this.selected].id
  }

  override initOnceWhenOnShow(): void {
    const { view, store } = this
    flyTaskPrizesOver(this)
    view.m_item_patrol.onClick(this, () => PatrolRewardControl.getInstance().scene.showScene())
    view.m_btn_buy_vip.onClick(this, () => RoleRoundsVipBuyControl.getInstance().scene.showScene())
    view.m_btn_farm.onClick(this, openFarm)
    for (const way of [view.m_btn_closet, view.m_item_avatar]) way.onClick(this, openCloset)
    view.m_btn_boutique.onClick(this, openClosetShop)
    view.m_btn_preview.onClick(this, openLooks)
    view.m_btn_rank.onClick(this, openCharmRank)
    view.m_btn_info_1.onClick(this, () => CommonHelpControl.getInstance().showCommonHelp('patrol_help'))
    view.m_btn_info_2.onClick(this, () => withChestInfo(panel => panel.showInfoScene(this.boxID)))
    view.m_btn_prize.onClick(this, this.takeScorePrize)
    view.m_btn_receive.onClick(this, this.openBoxes)
    view.t_near.hook('next begins', () => this.bringLand())
    scatter(view.m_next)
    this.redPoint(view.m_btn_farm, () => VOFarmControl.getInstance().hasHarvest)
    this.redPoint(view.m_btn_prize, () => store.checkReceiveScorePrize())
    counters.push(({ id }) => {
      const isScore = this.isOnStage && id === store.tabledata?.cost[0].dropID
      return isScore ? { target: view.m_progress, landed() {} } : undefined
    })
  }

  override updateOnShow(): void {
    this.selected = Math.max(
      0,
      PatrolTableDataUtils.getAllBox().findIndex(({ id }) => this.bag.getCountByStaticId(id)),
    )
    this.isScoreOnItsWay = false
    this.view.c_life.page = 'walking'
    keepSkip(this.view.m_btn_skip, ClientSlot.patrolChestSkips)
    this.watch(this.store, 'PATROL_CHANGE')
    this.watch(this.bag, 'ITEM_CHANGE')
    this.watch(VORoleClosetControl.getInstance(), 'ROLE_CLOSET_CHANGE')
    this.watch(VOFarmControl.getInstance(), 'FARM_CHANGE')
    // It ends when the finds are collected, so it waits until there are some.
    if (!game.clientData(ClientSlot.patrolLearnt) && this.store.patrolData.patrolCommonPrize.length)
      startPatrolGuide()
    if (browser.miniGameType() === MiniGame.toutiao)
      PlatformSdkControl.getInstance().requestTTFeedSubscribe({ sceneId: 1 })
  }

  override updateOnHide(): void {
    this.view.c_life.page = 'still'
  }

  protected override draw(): void {
    const { view, store } = this
    const { patrolCommonPrize: prizes, patrolVip } = store.patrolData
    const boxes = PatrolTableDataUtils.getAllBox()
    view.m_item_patrol.c_state.page = store.isAtMaximum ? 'full' : prizes.length ? 'found' : 'nothing'
    view.m_item_patrol.title = `x${withCommas(sumOf(prizes, prize => prize.dropNum))}`
    view.m_btn_buy_vip.visible = !patrolVip
    dress(view.m_item_avatar, VORoleClosetControl.getInstance().curShowEquipment)
    this.countdown(view.m_txt_time, store.m_endTime, {
      format: left => store.timeText(left),
      ended: () => this.redraw(),
    })
    view.m_list_box.fill(boxes, (cell, box) => this.showBox(cell, box.id, boxes.indexOf(box)))
    view.m_txt_info.text = word(`patrol_text_info_reward_info_${this.boxID}` as string)
    view.m_btn_receive.title = word('patrol_open', Math.max(1, this.openable()))
    view.m_btn_receive.grayed = !this.openable()
    if (!this.isScoreOnItsWay) this.updateProgress()
  }

  updateProgress(isAnimated = false): void {
    const target = this.store.tabledata
    this.isScoreOnItsWay = false
    if (!this.isOnStage || !target) return
    const { m_progress: bar, m_btn_prize: prize } = this.view
    const [{ dropID, dropNum }] = target.cost
    bar.max = dropNum
    tweens.clearAll(bar)
    if (isAnimated) tweens.to(bar, { value: this.bag.getCountByStaticId(dropID) }, COUNT_MS)
    else bar.value = this.bag.getCountByStaticId(dropID)
    showItem(prize, target.prizes[0], false)
  }

  /** What has come into sight goes on from there, and new land follows. */
  private bringLand(): void {
    const { m_here: here, m_next: next } = this.view
    for (let at = 0; at < next.numChildren; at++) {
      const { x, visible } = next.getChildAt(at)!
      Object.assign(here.getChildAt(at)!, { x, visible })
    }
    scatter(next)
  }

  private showBox(cell: UI_ItemPatrolBox, id: number, at: number): void {
    const count = this.bag.getCountByStaticId(id)
    const { icon, name_word } = ItemTableData.getData(id)!
    const partner = ItemCompanionDropSceneTableData.getData(PARTNER_DROPS)?.cond.find(
      ({ cond }) => cond === id,
    )
    cell.icon = icon
    cell.title = word(name_word)
    cell.m_txt_num.text = `x${count}`
    showPartner(cell.m_item_partner, partner?.companionId)
    showRedPoint(cell, count)
    cell.c_select.pageIf('chosen', at === this.selected)
    cell.c_owned.pageIf('none', !count)
    cell.setClick(this, () => {
      this.selected = at
      this.redraw()
    })
  }

  /** One of the chosen boxes, or ten. */
  private openable(): number {
    const count = this.bag.getCountByStaticId(this.boxID)
    return count >= MANY ? MANY : Math.min(count, 1)
  }

  private openBoxes(): void {
    const box = this.bag.getItemByStaticId(this.boxID)
    const count = this.openable()
    if (!box || !count) return void hint('patrol_no_box')
    withRewardPopUp(popUp => {
      popUp.skip = this.view.m_btn_skip.selected
    })
    this.isScoreOnItsWay = true
    this.bag.setMonitorAddItem(true)
    ServiceOpenBoxControl.getInstance().sendOpenBox(box.serverData.uuid, count, true)
  }

  private takeScorePrize(): void {
    this.isScoreOnItsWay = false
    if (this.store.checkReceiveScorePrize()) SendRole.__cs__p_role_patrolscorereceiveprize({})
    else hint('patrol_score_lacking', ItemTableDataUtils.getName(this.store.tabledata?.prizes[0].dropID ?? 0))
  }
}

/** Puts what stands along the way anywhere, and leaves one to three things out. */
function scatter(land: UI_ItemPatrolScenery): void {
  const count = land.numChildren
  const missing = RandomUtils.randomMinMaxInt(1, 3)
  const first = RandomUtils.randomMinMaxInt(0, count - 1)
  for (let at = 0; at < count; at++) {
    const thing = land.getChildAt(at)!
    thing.x = RandomUtils.randomMinMaxInt(0, land.width - thing.width)
    thing.visible = (at - first + count) % count >= missing
  }
}
