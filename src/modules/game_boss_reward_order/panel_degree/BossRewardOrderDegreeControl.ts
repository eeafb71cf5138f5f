import { TypeMatching } from '@/consts/TypeMatching'
import { word } from '@/globals/word'
import {
  type UI_ItemBossRewardOrderRanks,
  UI_ViewBossRewardOrderDegree,
} from '@/guicode/viewuicode/boss_reward_order'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { FightType } from '@/modules/battle/base/fightTypes'
import { promisedPrize } from '@/modules/battle/public_ui/end_parts/prizeMedals'
import { openCreateRoom } from '@/modules/gameMatch/panel_room/roomWays'
import { HeroEntry, openHeroInfo } from '@/modules/herocultivatemain/heroWays'
import { openMall } from '@/modules/mall/mallWays'
import { ShelfId } from '@/modules/mall/ShelfId'
import { showDrops } from '@/modules/panels/drops'
import { heroAt, showTeam } from '@/modules/playassemble/kit/showTeam'
import { shownDrops } from '@/modules/utils/drops'
import { BossRewardOrderInfoTableDataUtils } from '@/modules/utils/leagues'
import { BossRewardOrderGroupTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { bountyScenes } from '../scenes'
import { type Army, armiesOf, getDefaultDegree } from '../vos/armies'
import { VOBossRewardOrderControl } from '../vos/VOBossRewardOrderControl'

const prizeOf = (dropID: number) => promisedPrize(FightType.bountyBoss, shownDrops(dropID))

export class BossRewardOrderDegreeControl extends EventPage<UI_ViewBossRewardOrderDegree> {
  static readonly getInstance = single(
    () => new BossRewardOrderDegreeControl(UI_ViewBossRewardOrderDegree, bountyScenes.degree),
  )

  private get nowBossGroup(): number {
    return this.activity.m_activityTableData.param1
  }

  private get bosses() {
    return BossRewardOrderInfoTableDataUtils.getOrderInfoList(this.nowBossGroup) ?? []
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    for (const tab of [view.m_tab_easy, view.m_tab_normal, view.m_tab_hard]) tab.onClick(this, this.redraw)
  }

  override updateOnShow(): void {
    this.view.c_degreeType.selectedIndex = getDefaultDegree(this.bosses)
  }

  protected override draw(): void {
    const { view } = this
    const boss = this.bosses[view.c_degreeType.selectedIndex]
    view.m_loader_boss_icon.url = BossRewardOrderGroupTableData.getData(this.nowBossGroup)?.bossIcon ?? ''
    showDrops(view.m_list_reward, prizeOf(boss.killDropID))
    showDrops(view.m_list_reward_help, prizeOf(boss.helpDropID))
    view.m_list_army.fill(armiesOf(boss), (row, army) => showArmy(row, army, boss.id))
  }
}

function conditionOf({ lockType, lockLevel, levelsMissing }: Army, captain: string): string {
  if (lockType === 'captain missing') return word('txt_boss_reward_order_need_hero', captain)
  const condition = word('txt_boss_reward_order_condition', captain, lockLevel)
  return levelsMissing
    ? word('panel_aside', condition, word('txt_boss_reward_order_need_lv', levelsMissing))
    : condition
}

function showArmy(row: UI_ItemBossRewardOrderRanks, army: Army, bossID: number): void {
  const heroes = army.heros.map(heroAt)
  const captain = heroes[0]?.getName() ?? ''
  row.c_type.page = army.lockType
  row.m_txt_army_name.text = word('txt_boss_reward_order_army', captain)
  row.m_txt_condition.text = conditionOf(army, captain)
  showTeam(row.m_list_hero, heroes)
  row.m_btn_get.setClick(row, () => openMall(ShelfId.bigChest))
  row.m_btn_grow.setClick(row, () => heroes[0] && openHeroInfo(heroes[0], HeroEntry.own))
  row.m_btn_enter.setClick(row, () => {
    VOBossRewardOrderControl.getInstance().createRoomParam = [bossID, army.id]
    openCreateRoom(TypeMatching.MATCH_TYPE_BOSS_REWARD_ORDER)
  })
}
