/*
 * Shows one piece of goods with its description, the number owned and up to several prices, and
 * reports a tap on a price to the opener. Both ways of opening end in openMallBuyPanel1, which
 * stores goods, prices and handler before the scene is shown, as draw reads them from the fields.
 * The description is put together by the functions at the end, each of which returns an empty
 * string for goods that aren't its concern. The handler lives for one showing: buying takes it
 * out, and hiding drops it.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { type Done, tell } from '@/engine/Callback'
import { withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import type { UI_ProgressCommon } from '@/guicode/viewuicode/basic_component'
import { UI_ViewMallBuy } from '@/guicode/viewuicode/game_mall'
import { showCost } from '@/modules/activitys/kit/showCost'
import { betterThan } from '@/modules/game_partner/partnerWays'
import { fashionGain } from '@/modules/game_role_closet/fashionGain'
import { positionOf, VORoleClosetControl } from '@/modules/game_role_closet/vos/VORoleClosetControl'
import { showCosts } from '@/modules/gameItems/chestViews'
import { lookBonusLine } from '@/modules/gameRole/lookBonusLine'
import { showCardsHeld, showProgress, showTopLevel } from '@/modules/herocultivatemain/cardProgress'
import { skinEffects } from '@/modules/herocultivatemain/skinEffects'
import { type Drop, DropType, ItemId, ItemType } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { VOItemPartner } from '@/modules/item_datas/VOItemPartner'
import { tapCell } from '@/modules/items/cellTap'
import { MeControl } from '@/modules/me_data/MeControl'
import { fitToText } from '@/modules/panels/fitToText'
import { VoThemeBoxControl } from '@/modules/themebox/vos/VoThemeBoxControl'
import { ItemFashionLevelTableDataUtils } from '@/modules/utils/fashion'
import { game } from '@/modules/utils/game'
import { HeroSkinGroupTableDataUtils } from '@/modules/utils/HeroSkinGroupTableDataUtils'
import { ItemCompanionTableDataUtils, ItemTableDataUtils } from '@/modules/utils/items'
import { ItemHeroSkinTableData } from '@/staticdata/looks'
import { single } from '@/utils/single'
import { mallScenes } from '../scenes'

/** The panel is made for sentences of this height. */
const LONGEST_INFO = { height: 100 }

/** Shows goods with their price. It tests nothing: whoever opens it pays in their handler. */
export class MallBuyControl extends PanelControl<UI_ViewMallBuy> {
  static readonly getInstance = single(() => new MallBuyControl(UI_ViewMallBuy, mallScenes.buy))

  /**
   * Has no value until openMallBuyPanel1 sets it, so the scene must be shown through that method.
   */
  private m_voitemBase!: VOItemBase
  private m_dropItemVec: readonly Drop[] = []
  private m_handler: Done | null | undefined

  /**
   * For a single price. A missing or null price becomes an empty list, and the panel shows the
   * goods without a buy button's price.
   */
  openMallBuyPanel(goods: VOItemBase, price?: Drop | null, handler?: Done | null): void {
    this.openMallBuyPanel1(goods, price ? [price] : [], handler)
  }

  openMallBuyPanel1(goods: VOItemBase, prices: readonly Drop[], handler?: Done | null): void {
    this.m_voitemBase = goods
    this.m_dropItemVec = prices
    this.m_handler = handler
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    // This button just closes the panel; the handler is dropped in updateOnHide without being
    // told.
    this.view.m_btn_confirm.onClick(this, this.hideScene)
    // Both buttons lead to the same purchase. The first shows a single price, the second a list of
    // them.
    for (const button of [this.view.m_btn_type, this.view.m_btn_type1]) button.onClick(this, this.buy)
    this.view.m_click.onClick(this, () => tapCell(this.m_voitemBase, this.view.m_item_expression))
  }

  override updateOnHide(): void {
    // The control is reused, and a handler left behind could answer for the goods of the next
    // opening.
    this.m_handler = undefined
  }

  protected override draw(): void {
    const { view, m_voitemBase: goods, m_dropItemVec: prices } = this
    const owned = game.ownCount(goods.id, DropType.item)
    view.m_txt_name.text = goods.getName()
    const isEmote = goods.baseData?.type === ItemType.expression
    // Emotes and other goods have a loader each. The one not in use is emptied, or it would keep
    // the picture of the goods shown before.
    view.m_item_loader.url = isEmote ? '' : goods.getIcon()
    view.m_item_expression.m_loader_expression.url = isEmote ? goods.getIcon() : ''
    view.m_txt_num.text = `x${withCommas(goods.count)}`
    view.c_quality.selectedIndex = goods.baseData?.quality ?? 0
    view.m_txt_have.text = owned ? word('mall_have', owned) : word('UI_describe_56')
    // The first description that isn't empty wins, and the item's general purpose serves where the
    // three special ones have nothing to say. Empty lines are filtered out before joining, so they
    // leave no gaps in the text.
    view.m_txt_info.text = [
      ofSkin(goods) || ofFashion(goods) || ofPartner(goods) || ItemTableDataUtils.getPurpose(goods.id),
      lookBonusLine(goods),
      ItemTableDataUtils.getFuture(goods.id),
      goods.limitTime,
      whatDoesSo(goods),
    ]
      .filter(Boolean)
      .join('\n')
    // No prices, one price and more than one each have a page: a list of 3 gives 'several prices',
    // an empty one 'no price'.
    view.c_btn.page = prices.length > 1 ? 'several prices' : prices.length ? 'price' : 'no price'
    showCost(view.m_btn_type, prices[0])
    showCosts(view.m_btn_type1, VODropItemControl.getInstance().getVecVoitemBaseByVecDropItem(prices))
    this.updateHeroData()
    // Comes last, since it fits the panel to the text set above.
    fitToText(view, view.m_txt_info, LONGEST_INFO)
  }

  /** How near a hero or a partner is to its next level. */
  private updateHeroData(): void {
    const { view, m_voitemBase: goods } = this
    const own = VOItemControl.getInstance().getItemByStaticId(goods.id)
    // Looks at the player's own copy, not at the goods. A hero or partner that isn't owned yet has
    // no growth to show and keeps the line about the number owned.
    const grows = own instanceof VOItemHero || own instanceof VOItemPartner
    view.m_txt_have.visible = !grows
    view.c_growth.pageIf('grows', grows)
    if (own instanceof VOItemHero) showCardsHeld(view.m_bar, own)
    else if (own instanceof VOItemPartner) showMaterialHeld(view.m_bar, own)
  }

  /**
   * The handler is taken out first, because hiding clears the field. The panel is hidden before
   * the handler is told, so a handler that opens this panel again doesn't have it closed behind
   * it.
   */
  private buy(): void {
    const { m_handler: handler } = this
    this.m_handler = undefined
    this.hideScene()
    tell('purchase', handler)
  }
}

/** The queue card brings nothing to whoever has the season's pass, or opens chests at once. */
function whatDoesSo({ id }: VOItemBase): string {
  // The order decides between the two reasons: with a lifetime card the season's pass isn't looked
  // at.
  if (id !== ItemId.autoQueueCard) return ''
  if (MeControl.getInstance().voRole.lifeTimeCard) return word('mall_in_lifetime_card')
  return VoThemeBoxControl.getInstance().m_dataThemebox?.isRecharge ? word('mall_in_season_pass') : ''
}

/** Whose skin it is, and what it gives. Nothing of other goods. */
function ofSkin({ id }: VOItemBase): string {
  const skin = ItemHeroSkinTableData.getData(id)
  if (!skin) return ''
  // The wording tells whether the player has the hero who wears the skin.
  const key = game.ownItem(skin.heroID) ? 'hero_skin_of' : 'hero_skin_of_missing'
  const group = HeroSkinGroupTableDataUtils.getHeroSkinGroupTableData(skin.heroID, skin.heroSkinGroupID)
  // Each effect becomes a line of its own under the hero's name; without a group the name stands
  // alone.
  const effects = group ? skinEffects(group).map(([when, what]) => word('panel_named', when, what)) : []
  return [word(key, ItemTableDataUtils.getName(skin.heroID)), ...effects].join('\n')
}

/** What a fashion gives as soon as it is owned, and what its slot still waits for. */
function ofFashion(goods: VOItemBase): string {
  // Level 1 is what a newly owned fashion has. Goods without such a row are no fashion and give an
  // empty string.
  const gives = ItemFashionLevelTableDataUtils.getFashionDataByIDAndLevel(goods.id, 1)
  if (!gives) return ''
  const closed = VORoleClosetControl.getInstance().whyClosed(positionOf(goods))
  return [fashionGain(gives), ...(closed ? [word('closet_not_worn_yet', closed)] : [])].join('\n')
}

/** What a partner does, at the level to which one more raises the player's own; or who comes along in its place. */
function ofPartner(goods: VOItemBase): string {
  const own = VOItemControl.getInstance().getItemByStaticId(goods.id)
  // The list counts from 0, so the player's level is at the same time the index of the next one:
  // level 3 reads index 3, the fourth entry, and a partner not yet owned reads index 0. Past the
  // end there is no entry, and draw falls back to the general purpose.
  const level = ItemCompanionTableDataUtils.getCompanionLevel(goods.id)?.[own?.serverData.level ?? 0]
  if (!level) return ''
  // If a better partner would come along instead, its name replaces the skill text.
  const better = betterThan(goods.id)
  return better
    ? word('partner_other_is_carried', better.getName())
    : word('item_partner_txt_skill_title') + word(level.carryInfo, level.carryPrize[0]?.dropNum)
}

function showMaterialHeld(
  bar: UI_ProgressCommon,
  { isMax, partnerData, partnerLevelData }: VOItemPartner,
): void {
  // The top level is tested first, as the other branch relies on the data of a next step being
  // there. Otherwise the bar sets the material owned against the material needed, such as 12 of
  // 20.
  if (isMax) showTopLevel(bar)
  else showProgress(bar, game.ownCount(partnerData!.stuffId, DropType.item), partnerLevelData!.stuffNum)
}
