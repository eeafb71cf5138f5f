import { word } from '@/globals/word'
import { UI_ViewUserNewFirstCharge } from '@/guicode/viewuicode/activity_first_charge'
import { showDayGifts } from '@/modules/activitys/kit/dayGifts'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { CommonTipsControl } from '@/modules/common_tips/CommonTipsControl'
import { TypeCommonTips } from '@/modules/common_tips/vos/TypeCommonTips'
import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { Tabs } from '@/modules/panels/Tabs'
import { SendActivity } from '@/modules/protocol/activity'
import { priceOf } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { takesMoney } from '@/modules/recharge/refusals'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { settingText } from '@/modules/utils/setting'
import { rowBy } from '@/modules/utils/shapes'
import { NewFirstRechargeGroupTableData } from '@/staticdata/funds'
import { single } from '@/utils/single'
import { firstChargeScenes } from '../scenes'
import { rowsOfTier, VoUserNewFirstChargeControl } from '../vos/VoUserNewFirstChargeControl'

/** `rechargeType` of the bundle of all tiers. */
const ALL_TIERS = 4

const offerOf = rowBy(NewFirstRechargeGroupTableData, 'rechargeType')
const getFirstChargeID = (rechargeType: number): number => offerOf(rechargeType)?.rechargeID ?? 0

const isSpecialBox = ({ dropID }: Drop): boolean =>
  settingText('first_recharge_special_box_id').split(',').includes(String(dropID))

/** Three tiers of a first purchase. It also greets the player at home. */
export class UserNewFirstChargeControl extends EventPage<UI_ViewUserNewFirstCharge> {
  static readonly getInstance = single(
    () => new UserNewFirstChargeControl(UI_ViewUserNewFirstCharge, firstChargeScenes.tiers),
  )

  private readonly store = VoUserNewFirstChargeControl.getInstance()
  declare private tabs: Tabs<'1' | '2' | '3'>

  private get m_btn_selected(): number {
    return Number(this.tabs.current)
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    const tab = (tier: 1 | 2 | 3) => ({
      title: `charge_tier_${tier}` as const,
      wanted: () => game.mayRecharge() || this.store.boughtTiers(this.activityID).includes(tier),
      prizes: () => this.store.duePrizes(this.activityID, [tier]),
    })
    this.tabs = new Tabs(
      this,
      { '1': tab(1), '2': tab(2), '3': tab(3) },
      { list: view.m_list_tab, fillsWidth: true },
    )
    view.m_btn_buy.onClick(this, this.buy)
    view.m_btn_one_key.onClick(this, () => RechargeControl.getInstance().request(getFirstChargeID(ALL_TIERS)))
  }

  override updateOnShow(): void {
    this.tabs.open(`${this.store.dueTier(this.activityID) ?? 1}`)
  }

  protected override draw(): void {
    const { view, store, activityID, m_btn_selected: tier } = this
    const bought = store.boughtTiers(activityID)
    view.m_btn_buy.visible = !bought.includes(tier)
    view.m_btn_buy.title = priceOf(getFirstChargeID(tier))
    view.m_btn_one_key.visible = !bought.length
    view.m_btn_one_key.title = word('charge_tiers_all', priceOf(getFirstChargeID(ALL_TIERS)))
    // Three names have no room beside each other: a tap on a gift tells its own.
    showDayGifts(
      view.m_list_day,
      rowsOfTier(activityID, tier).map(row => ({
        day: row.condRechargeTime + 1,
        prize: row.prize,
        isSpecial: row.prize.some(isSpecialBox),
        state: store.getAwardState(row),
        take: () =>
          SendActivity.__cs__p_activity_newfirstrecharge_receiveprize({
            activityID,
            gearID: tier,
            index: row.index,
          }),
        refuse: bought.includes(tier) ? undefined : () => takesMoney() && hint('first_purchase_needed'),
      })),
    )
  }

  override updateOnHide(): void {
    go.nextPopUp()
  }

  /** Before the first purchase the player is told that the rewards come over days, and that it ends the bundle. */
  private buy(): void {
    const rechargeID = getFirstChargeID(this.m_btn_selected)
    const pay = () => void RechargeControl.getInstance().request(rechargeID)
    if (this.store.boughtTiers(this.activityID).length) pay()
    else
      CommonTipsControl.getInstance().openCommonTipsView(
        TypeCommonTips.Common_Tips_type_6,
        `${word('charge_tiers_only_now', priceOf(getFirstChargeID(ALL_TIERS)))}\n${word('txt_user_first_charge_tips')}`,
        pay,
        0,
        true,
        'answer_buy',
      )
  }
}
