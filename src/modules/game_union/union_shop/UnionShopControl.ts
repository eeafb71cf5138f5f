/*
 * Draws the shop's luck bar, boxes and log of winners, and stages the reveal of a hero that was
 * won. A press on the reward button hands `reveal` to the store, which can then call it with the
 * hero and a function that shows the prize. `reveal` locks the view and runs the strip to the
 * hero; `endReveal` unlocks it, shows the prize and lets the strip idle again after a rest. Each
 * way out of a reveal must pass through `endReveal`, or the view stays locked and the prize
 * unseen.
 */
import { timer } from '@/engine/Timer'
import { withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import type { UI_ItemUnionShopBox, UI_ViewUnionShop } from '@/guicode/viewuicode/game_union'
import { withChestInfo, withRandomChestInfo } from '@/modules/gameItems/chests'
import { hint } from '@/modules/hint/hint'
import { ItemType } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { showCostButton } from '@/modules/items/showCostButton'
import { canPay } from '@/modules/mall/purchases'
import { MeControl } from '@/modules/me_data/MeControl'
import { PartControl } from '@/modules/panels/PartControl'
import { showGender } from '@/modules/panels/players'
import { isComing } from '@/modules/panels/replies'
import { SendSociaty, sociaty } from '@/modules/protocol/sociaty'
import { all } from '@/modules/utils/shapes'
import { SociatyShopBoxTableData } from '@/staticdata/guild'
import { ItemTableData } from '@/staticdata/items'
import { GUILD_COIN } from '../guildKinds'
import { showBar } from '../showGuild'
import { isLuckFull, luck, mostLuck, VOUnionShopControl } from '../vo/VOUnionShopControl'
import { HeroStrip } from './HeroStrip'

/** The strip rests on the hero that was won. */
const REST_MS = 2500

/** Three boxes for guild coins. Each brings luck, and full luck a legend. */
export class UnionShopControl extends PartControl<UI_ViewUnionShop> {
  private readonly store = VOUnionShopControl.getInstance()
  private readonly strip = new HeroStrip(this.view.m_hero_list)
  /** Shows the hero towards which the strip runs. */
  private showPrize: (() => void) | undefined

  override initOnceWhenOnShow(): void {
    this.view.m_btn_reward.onClick(this, () => {
      // The details page has a second shop.
      this.store.reveal = this.reveal
      if (isLuckFull()) SendSociaty.__cs__p_role_sociatyshop_receiveluckyprize({})
      else hint('union_shop_luck_lacking')
    })
  }

  override updateOnShow(): void {
    this.watch(this.store, 'SHOP_LOG_CHANGE')
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
    this.watch(MeControl.getInstance(), 'RESORCE_CHANGE')
    this.store.requestShopOpenBoxLog()
    // The strip was stopped on hide, so each show has to start it again.
    this.strip.idle(this.store.getGoldCardHerosData())
  }

  override updateOnHide(): void {
    // Each shop has its own `reveal` function. The comparison keeps a shop that hides from taking
    // away the one that another shop has set.
    if (this.store.reveal === this.reveal) this.store.reveal = undefined
    // A run cut short by hiding still shows its prize. This comes before the timer is cleared,
    // because `endReveal` itself sets the timer that would start the strip again on a hidden page.
    this.endReveal()
    timer.clear(this.strip, this.strip.idle)
    this.strip.stop()
  }

  protected override draw(): void {
    const { view } = this
    const log = this.store.m_roleRewardInfo
    showBar(view.m_progress_bar, luck(), mostLuck(), word('union_shop_luck', `${luck()}/${mostLuck()}`))
    view.c_reward_state.pageIf('full', isLuckFull())
    view.m_txt_coin_num.text = VOItemControl.getInstance().getCountByStaticId(GUILD_COIN)
    view.m_list_box.fill(all(SociatyShopBoxTableData), showBox)
    // While the log is still awaited, the winners' page stays, so that an empty log isn't
    // announced too early.
    view.c_msg_state.pageIf('winners', log.length || isComing(sociaty.Sociaty_RoleGetShopOpenBoxLog))
    // A row shows only the first prize of its entry.
    view.m_item_info_list.fill(log, (row, { nickName, sex, prizes: [prize] }) => {
      showGender(row.m_item_gender, sex)
      row.m_loader_icon.url = ItemTableData.getData(prize.dropID)?.icon_small ?? ''
      row.m_txt_info.text = word('txt_reward_box_info_log1', nickName)
      row.m_txt_msg.text = word('txt_reward_box_info_log2', `x${withCommas(prize.dropNum)}`)
    })
  }

  private readonly reveal = (heroID: number, show: () => void): void => {
    this.showPrize = show
    this.view.touchable = false
    // A rest from the reveal before may still be running. Its `idle` would clear the tween of this
    // run, `arrived` would not be called, and the view would stay locked.
    timer.clear(this.strip, this.strip.idle)
    // A hero that is not on the strip gets no run, and the prize shows at once.
    if (!this.strip.runTo(heroID, () => this.endReveal())) this.endReveal()
  }

  private endReveal(): void {
    const { showPrize } = this
    // Makes a second call harmless, such as hiding the page after the strip has arrived.
    if (!showPrize) return
    // Forgotten before it is called, so that nothing `showPrize` sets off can show the same prize
    // twice.
    this.showPrize = undefined
    this.view.touchable = true
    timer.once(REST_MS, this.strip, this.strip.idle)
    showPrize()
  }
}

function showBox(card: UI_ItemUnionShopBox, { id, cost, luckyValue }: SociatyShopBoxTableData): void {
  const box = VOItemFactory.createItemDataBy(id)!
  card.m_loader_icon.url = box.getIcon()
  card.m_txt_name.text = box.getName()
  card.m_txt_luck.text = word('union_shop_luck', `+${luckyValue}`)
  showCostButton(card.m_loader_btn, cost[0])
  // Grayed but still clickable: the click then tells the player to collect the luck prize first.
  card.m_loader_btn.grayed = isLuckFull()
  card.m_loader_btn.setClick(card, () => {
    if (isLuckFull()) hint('union_shop_get_box_reward_alert')
    else if (canPay(cost)) SendSociaty.__cs__p_role_sociatyshop_openbox({ boxID: id, num: 1 })
  })
  card.m_click.setClick(card, () => {
    if (ItemTableData.getData(id)?.type === ItemType.chest) withChestInfo(panel => panel.showInfoScene(id))
    else withRandomChestInfo(panel => panel.showRewardsInfo(id))
  })
}
