import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { type UI_ItemFundPrize, UI_ViewGrowUpFundMain } from '@/guicode/viewuicode/activity_groupfund'
import { eventNews, hasRedPoint, shownEvent } from '@/modules/activitys/events'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { shownTracks } from '@/modules/gameItems/trackPrize'
import { hint } from '@/modules/hint/hint'
import { showItem } from '@/modules/panels/drops'
import { type Tab, Tabs } from '@/modules/panels/Tabs'
import { SendActivity } from '@/modules/protocol/activity'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { takesMoney } from '@/modules/recharge/refusals'
import { ActivityMultipleFundTableDataUtils } from '@/modules/utils/funds'
import type { NewGrowthFundTableData } from '@/staticdata/funds'
import { RoguelikeTableData } from '@/staticdata/pve'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { single } from '@/utils/single'
import { fundScenes } from '../scenes'
import {
  firstDue,
  fundTypes,
  type VoActivityFundTierData,
  VoActivityMultipleFundsControl,
} from '../vos/VoActivityMultipleFundsControl'

/** The name of a fund's tab. Numbers alone would sort themselves, whatever the table says. */
const tabOf = (clientType: number): string => `fund_${clientType}`

/** A tab for each fund, and its tiers with the free prizes on one side and the paid ones on the other. */
export class ActivityMultipleFundsMainControl extends PanelControl<UI_ViewGrowUpFundMain> {
  static readonly getInstance = single(
    () => new ActivityMultipleFundsMainControl(UI_ViewGrowUpFundMain, fundScenes.ladders),
  )

  declare private tabs: Tabs<string>
  private openedOn = 0

  showScene({ clientType }: VOActivityInfo): void {
    this.openedOn = clientType
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const tab = (clientType: number): [string, Tab] => {
      const { btnName, url } = ActivityMultipleFundTableDataUtils.getDataByClientType(clientType)!
      return [
        tabOf(clientType),
        {
          title: btnName as WordKey,
          icon: url,
          wanted: () => shownEvent(clientType),
          redPoint: () => hasRedPoint(clientType),
        },
      ]
    }
    const tabs = Object.fromEntries(fundTypes().map(tab))
    this.tabs = new Tabs(this, tabs, { list: this.view.m_list_activitys, fillsWidth: true })
  }

  override updateOnShow(): void {
    this.watch(eventNews, 'EVENT_NEWS')
    this.tabs.open(tabOf(this.openedOn))
  }

  private get shownType(): number {
    return fundTypes().find(clientType => tabOf(clientType) === this.tabs.current) ?? 0
  }

  protected override draw(): void {
    const { view } = this
    const activityID = shownEvent(this.shownType)?.m_atyID ?? 0
    const fund = VoActivityMultipleFundsControl.getInstance().fundOf(activityID)
    if (!fund) return void this.hideScene()
    const { m_freeGroupData: free, m_vipGroupData: paid, m_rechargeTab: product } = fund
    view.c_recahrge_type.selectedIndex = free[0].m_fundTabData.condType - 1
    view.c_btn_state.pageIf('bought', fund.m_isRecharge)
    view.m_txt_title.text = word(product.name)
    view.m_btn_buy.title = priceText(product.money)
    view.m_txt_line.visible = !fund.m_isRecharge
    view.m_btn_buy.setClick(this, () => RechargeControl.getInstance().requestRecharge(product))
    const tracks = shownTracks(fund.m_isRecharge)
    view.c_tracks.page = tracks
    view.m_list_reward.fill(free, (row, tier, at) => {
      row.c_tracks.page = tracks
      row.name = `tier_${at + 1}`
      row.c_type_condition.pageIf('reached', tier.m_hasCond)
      row.c_unlock.pageIf('open', fund.m_isRecharge || tier.m_hasCond)
      row.m_txt_lev.text = conditionText(tier.m_fundTabData)
      showPrizes(row.m_free_list, tier)
      showPrizes(row.m_vip_list, paid[at])
    })
    const due = firstDue(fund)
    const isAllReached = free.every(tier => tier.m_hasCond)
    // A fund that was just bought pays from its first tier on.
    const shelf = `${this.tabs.current} ${fund.m_isRecharge}`
    view.m_list_reward.openAt(due >= 0 ? due : isAllReached ? free.length - 1 : 0, true, shelf)
  }
}

/** A tap on a prize that is due claims all that is due in the fund. One that only waits for the purchase says so. */
function showPrizes(list: UIList<UI_ItemFundPrize>, tier: VoActivityFundTierData): void {
  const { activityID } = tier.m_fundTabData
  const needsFund = tier.m_hasCond && tier.state === 'not reached'
  list.fill(tier.m_prizeData, (cell, prize) => {
    cell.c_state.page = tier.state
    cell.m_click.setClick(cell, () =>
      SendActivity.__cs__p_activity_newgrowthfund_receiveprize({ activityID }),
    )
    showItem(cell, prize, tier.state !== 'can be claimed')
    cell.setClick(cell, () => needsFund && takesMoney() && hint('fund_buy_first'))
  })
}

function conditionText({ condLevel, condScore, condRound, condRoguelikeID }: NewGrowthFundTableData): string {
  if (condLevel) return word('common_level', condLevel)
  if (condScore) return word('mirror_arena_text2', condScore)
  if (condRound) return word('Task_describe_4001', condRound)
  const trial = condRoguelikeID ? RoguelikeTableData.getData(condRoguelikeID) : undefined
  return trial ? word(trial.number) : ''
}
