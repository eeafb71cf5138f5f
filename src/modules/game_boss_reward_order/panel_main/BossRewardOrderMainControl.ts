import { TypeMatching } from '@/consts/TypeMatching'
import { word } from '@/globals/word'
import { UI_ViewBossRewardOrderMain } from '@/guicode/viewuicode/boss_reward_order'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { JoinRoomControl } from '@/modules/gameMatch/panel_room/JoinRoomControl'
import { hint } from '@/modules/hint/hint'
import { showSteps } from '@/modules/playassemble/kit/showSteps'
import { stepOf } from '@/modules/playassemble/steps'
import { rowsOf } from '@/modules/utils/shapes'
import { DropTableData } from '@/staticdata/items'
import { BossRewardOrderGroupTableData, BossRewardOrderPrizeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { BossRewardOrderDegreeControl } from '../panel_degree/BossRewardOrderDegreeControl'
import { bountyScenes } from '../scenes'
import { bountySetting, VOBossRewardOrderControl } from '../vos/VOBossRewardOrderControl'

const prizeRows = rowsOf(BossRewardOrderPrizeTableData)

/** The prizes for kills come with the battle that earns them. */
export class BossRewardOrderMainControl extends EventPage<UI_ViewBossRewardOrderMain> {
  static readonly getInstance = single(
    () => new BossRewardOrderMainControl(UI_ViewBossRewardOrderMain, bountyScenes.main),
  )

  private get order() {
    return VOBossRewardOrderControl.getInstance().getData(this.activityID)
  }

  private get areAllKilled(): boolean {
    return this.order.killBossNum >= bountySetting('kill_num')
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_join.onClick(this, () =>
      JoinRoomControl.getInstance().showScene(TypeMatching.MATCH_TYPE_BOSS_REWARD_ORDER),
    )
    this.view.m_btn_match.onClick(this, () => {
      if (this.areAllKilled) hint('bounty_all_killed')
      else BossRewardOrderDegreeControl.getInstance().showScene(this.activity)
    })
  }

  protected override draw(): void {
    const { view, order } = this
    const steps = prizeRows().map(({ id, killNum, dropid }) =>
      stepOf(killNum, DropTableData.getData(dropid)!.showDropItemList, 0, order.rewardInfo.containsKey(id)),
    )
    view.m_loader_boss_icon.url =
      BossRewardOrderGroupTableData.getData(this.activity.m_activityTableData.param1)?.bossIcon ?? ''
    for (const [bar, count, most] of [
      [view.m_item_kill_num, order.killBossNum, bountySetting('kill_num')],
      [view.m_item_help_kill_num, order.helpKillBossNum, bountySetting('help_kill_num')],
    ] as const)
      Object.assign(bar, { max: most, value: count, title: `${count}/${most}` })
    view.m_btn_match.grayed = this.areAllKilled
    view.m_txt_line.visible = !this.areAllKilled
    showSteps(view.m_list_prize, steps, kills => word('bounty_kills', kills))
  }
}
