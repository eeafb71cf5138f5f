import type {
  UI_ButtonRankPrize,
  UI_ItemRechargeRank,
} from '@/guicode/viewuicode/activity_anniversary_recharge'
import type { UI_ItemMilestone } from '@/guicode/viewuicode/basic_component'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showMilestones } from '@/modules/activitys/kit/milestoneTrack'
import { isMe, rankedPlayer } from '@/modules/game_setting/panel_rank/rankedPlayer'
import { RankListRequestControl } from '@/modules/game_setting/panel_rank/vos/RankListRequestControl'
import type { RankEntry, RankPage, RankRole } from '@/modules/game_setting/panel_rank/vos/rankList'
import { fillPage } from '@/modules/panels/pages'
import { showRank } from '@/modules/panels/players'
import { SendActivity } from '@/modules/protocol/activity'
import { priceText } from '@/modules/recharge/priceText'
import { RankListPrizeTableDataUtils } from '@/modules/utils/leagues'
import type { Component } from '@/uikit/Component'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { AnniRechargeRankRewardPreviewControl } from './AnniRechargeRankRewardPreviewControl'
import { curRechargeNumShow } from './amounts'
import { prizePlace } from './prizePlace'
import { tiersOf, VoAnniRechargeRankControl } from './VoAnniRechargeRankControl'

type RankView = Component & {
  readonly m_item_rank: UIList<UI_ItemRechargeRank>
  readonly m_item_rank_me: UI_ItemRechargeRank
  readonly m_item_reward: UIList<UI_ItemMilestone>
}

/** What both rankings show: the list, the player's own row and the tiers of their total. */
export abstract class RechargeRankPage<View extends RankView> extends EventPage<View> {
  private readonly store = VoAnniRechargeRankControl.getInstance()
  private readonly ranks = RankListRequestControl.getInstance()

  /** The entries that stand in the list. */
  protected abstract listed(page: RankPage | undefined): readonly RankEntry[]
  /** Whether the amount at another player's place can be read in full. */
  protected abstract isUnmasked(place: number, ownPlace: number): boolean
  /** The total that the prizes of the first places ask for. */
  protected abstract readonly least: number

  private get rankType(): number {
    return this.activity.m_activityTableData.param2
  }

  protected get page(): RankPage | undefined {
    return this.ranks.pageOf(this.rankType)
  }

  override updateOnShow(): void {
    this.ranks.shownOn(this)
    this.hear(this.store, 'RECORD_CHANGE', this.turnTo)
    this.turnTo()
  }

  private turnTo(page = 1): void {
    this.ranks.requestRankData(this.rankType, page, this.activityID)
  }

  protected override draw(): void {
    const { view, page, store, activityID } = this
    const paging = {
      page: page?.page ?? 1,
      pages: page?.maxpage ?? 0,
      turnTo: (to: number) => this.turnTo(to),
    }
    fillPage(view.m_item_rank, this.listed(page), paging, (row, { rankData }) =>
      this.showRow(row, rankData.role!, rankData.realrank, rankData.score),
    )
    view.m_item_rank_me.visible = !!page?.self
    if (page?.self) this.showRow(view.m_item_rank_me, page.self, page.playerrank, store.totalOf(activityID))
    showMilestones(view.m_item_reward, store.milestones(activityID), need => this.claim(need), priceText)
  }

  private showRow(row: UI_ItemRechargeRank, role: RankRole, place: number, money: number): void {
    showRank(row, rankedPlayer(role), place, this.amountOf(role, place, money), isMe(role))
    // Whoever has paid gets a prize behind the end of the list, too.
    row.m_btn_box.visible = money > 0
    this.showPrize(row.m_btn_box, place, money)
  }

  protected amountOf(role: RankRole, place: number, money: number): string {
    const isOpen = isMe(role) || this.isUnmasked(place, this.page?.playerrank ?? 0)
    return isOpen ? priceText(money) : curRechargeNumShow(money)
  }

  protected qualifies(money: number): boolean {
    return money >= this.least
  }

  protected showPrize(button: UI_ButtonRankPrize, place: number, money: number): void {
    const paidAs = prizePlace(place, this.qualifies(money))
    const prize = RankListPrizeTableDataUtils.getRnkData(this.rankType, paidAs)
    button.c_rank.selectedIndex = (prize?.clientKey ?? 1) - 1
    button.setClick(this, () =>
      AnniRechargeRankRewardPreviewControl.getInstance().showPreview(prize, this.least),
    )
  }

  private claim(need: number): void {
    const { activityID, prizeID } = tiersOf(this.activityID).find(tier => tier.rechargeNum === need)!
    SendActivity.__cs__p_acticity_accumulaterechargeranklist_receiverechargereward({ activityID, prizeID })
  }
}
