/*
 * Lists spare skins with the reward for each group and asks the server to break down one group or
 * all of them. The list comes from VOHeroSkinControl, which is asked for new data on each show.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewHeroSkinResolve } from '@/guicode/viewuicode/game_hero_cultivate'
import { DropType } from '@/modules/item_datas/itemKinds'
import { showItem } from '@/modules/panels/drops'
import { fitToList } from '@/modules/panels/fitToList'
import { isComing } from '@/modules/panels/replies'
import { mall, SendMall } from '@/modules/protocol/mall'
import { HeroSkinGroupTableDataUtils } from '@/modules/utils/HeroSkinGroupTableDataUtils'
import { single } from '@/utils/single'
import { heroScenes } from '../scenes'
import { VOHeroSkinControl } from '../vos/VOHeroSkinControl'

/**
 * Sent as the groupID, it stands for all groups at once.
 */
const ALL_GROUPS = 0

const resolve = (groupID: number) => SendMall.__cs__p_role_receiveitemheroskindecomposeprize({ groupID })

/**
 * Goes from the group to its hero and from both to the permanent skin; a gap at either step gives
 * 0.
 */
function skinOf(groupId: number): number {
  const heroId = HeroSkinGroupTableDataUtils.getHeroSkinResolveDataByGroupID(groupId)?.heroID ?? 0
  return HeroSkinGroupTableDataUtils.getHeroSkinGroupTableData(heroId, groupId)?.heroPermanentSkinID ?? 0
}

/** Breaks spare skins down into rewards. */
export class HeroSkinResolveControl extends PanelControl<UI_ViewHeroSkinResolve> {
  static readonly getInstance = single(
    () => new HeroSkinResolveControl(UI_ViewHeroSkinResolve, heroScenes.skinResolve),
  )

  private readonly store = VOHeroSkinControl.getInstance()

  override initOnceWhenOnShow(): void {
    this.view.m_btn_all_reward.onClick(this, () => {
      resolve(ALL_GROUPS)
      this.hideScene()
    })
  }

  override updateOnShow(): void {
    // Watching starts before the request, so the change that the answer brings isn't missed.
    this.watch(this.store, 'RESOLVE_CHANGE')
    this.store.requestResolveData()
  }

  protected override draw(): void {
    const spares = this.store.m_resolveData
    // While the data is still on its way the page counts as having spares, so an empty list isn't
    // announced too early.
    this.view.c_state.pageIf('spares', spares.length || isComing(mall.Role_SyncItemHeroSkinDecomposeData))
    this.view.m_item_list.fill(spares, (row, { groupID, skinNum, prize }) => {
      showItem(row.m_item_skin, { dropType: DropType.item, dropID: skinOf(groupID), dropNum: skinNum })
      // Just the first prize of a group has a place in the row.
      showItem(row.m_item_reward, prize[0])
      row.m_btn_reward.setClick(row, () => resolve(groupID))
    })
    fitToList(this.view, this.view.m_item_list)
  }
}
