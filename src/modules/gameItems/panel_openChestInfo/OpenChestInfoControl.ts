import { LanguageContorl } from '@/common/language/LanguageContorl'
import { UI_ViewOpenChestInfo } from '@/guicode/viewuicode/game_items'
import { endGains } from '@/modules/item_datas/gains'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { SHARE_TASKS, type ShareScreen, shareScreens } from '@/modules/platform_sdk/shareScreens'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { DropTableDataUtils } from '@/modules/utils/drops'
import { game } from '@/modules/utils/game'
import { hostButton } from '@/utils/hostButton'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { showRebate } from '../chestViews'
import { Circle, canFlaunt, flauntOf, isWorthFlaunting, takesPosts } from '../flaunt'
import { flyRewards } from '../flyItem/flyRewards'
import { GainsControl } from '../GainsControl'
import { REWARDS_CLOSED, rewardEvents } from '../rewardEvents'
import { sortList } from '../rewardItems'
import { chestScenes } from '../scenes'
import { WaitingBoxes } from '../vos/WaitingBoxes'

/** All that opened chests have brought. Closing it lets the next chest open. */
export class OpenChestInfoControl extends GainsControl<UI_ViewOpenChestInfo> implements ShareScreen {
  static readonly getInstance = single(
    () => new OpenChestInfoControl(UI_ViewOpenChestInfo, chestScenes.opened),
  )

  m_isShareReward = 0
  m_isClickBtnShare = 0
  private m_boxID = 0
  private experience: readonly Drop[] = []

  protected get list() {
    return this.view.m_list_hero
  }

  showRewardInfo(prize: readonly Drop[], boxID = 0): void {
    const shown = prize.filter(({ dropType }) => dropType !== DropType.experience)
    this.items = sortList(VODropItemControl.getInstance().getVOItemArrayByRewardItem(shown))
    this.experience = prize.filter(drop => !shown.includes(drop))
    this.m_boxID = boxID
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    super.initOnceWhenOnShow()
    shareScreens.openedChest = this
    view.m_btn_flaunt.onClick(this, () => this.share({}))
    view.m_btn_share_wechat.onClick(this, () => this.share({ share_type: Circle.chat, shareID: undefined }))
    view.m_btn_circle_of_friends.onClick(this, () =>
      this.share({ share_type: Circle.friends, shareID: undefined }),
    )
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.watch(game.taskEvents, 'TASK_CHANGE')
  }

  protected override draw(): void {
    const { view } = this
    const [prize] = DropTableDataUtils.getVecShowDropItemList(
      VOTaskControl.getInstance().sharePrizeOf(SHARE_TASKS.reward),
    )
    const experience = sumOf(this.experience, ({ dropNum }) => dropNum)
    view.c_btn_num.pageIf('with share buttons', canFlaunt() && this.items.some(isWorthFlaunting))
    view.m_btn_circle_of_friends.grayed = !takesPosts()
    view.m_btn_circle_of_friends.touchable = !view.m_btn_circle_of_friends.grayed
    this.m_isShareReward = prize ? 1 : 0
    view.c_isgetsharereward.pageIf('share reward shown', prize)
    view.m_loader_share_reward.url = prize instanceof VOItemBase ? prize.getIcon(true) : ''
    view.m_txt_share_num.text = `x${prize?.count ?? 0}`
    view.c_exp.pageIf('experience line', experience)
    view.m_txt_exp.text = `+${experience}`
    showRebate(view, this.m_boxID)
  }

  override updateOnHide(): void {
    super.updateOnHide()
    this.m_isClickBtnShare = 0
    game.releaseTimeBox()
    flyRewards(this.experience)
    endGains()
    WaitingBoxes.getInstance().goOn()
    rewardEvents.event(REWARDS_CLOSED)
  }

  /** A host may draw a share button of its own over ours. */
  private share(how: object): void {
    this.m_isClickBtnShare = 1
    PlatformSdkControl.getInstance().shareFlauntResults({
      ...flauntOf(this.items.find(isWorthFlaunting)!),
      ...how,
      language: LanguageContorl.getInstance().LanguageType,
      ...hostButton(this.view.m_btn_circle_of_friends),
    })
  }
}
