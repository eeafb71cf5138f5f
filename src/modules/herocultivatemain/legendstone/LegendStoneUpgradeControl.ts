import { PanelControl } from '@/common/scene/PanelControl'
import { outOf } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import {
  type UI_ItemLegendMaterial,
  UI_ViewLegendStoneUpgrade,
} from '@/guicode/viewuicode/game_hero_cultivate'
import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { takeOffGem, wearGem } from '@/modules/item_datas/lineUps'
import { leadToClaims, tellLack } from '@/modules/item_datas/unclaimed'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { openMall } from '@/modules/mall/mallWays'
import { buyExchange } from '@/modules/mall/purchases'
import { isGemTabOpen } from '@/modules/mall/redPoints'
import { ShelfId } from '@/modules/mall/ShelfId'
import { VOExchangeControl } from '@/modules/mall/vo/VOExchangeControl'
import { decideOnce } from '@/modules/panels/decideOnce'
import type { PTCL_S_Role_OnExchange } from '@/modules/protocol/mall'
import { SendRole } from '@/modules/protocol/role'
import { ItemLegendGemTableDataUtils } from '@/modules/utils/gems'
import { go } from '@/modules/utils/go'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { holds, ownedOf } from '@/modules/utils/owned'
import { ExchangeGroupTableData, ExchangeTableData } from '@/staticdata/events'
import { ItemDustSynthesisClientTableData, ItemTableData } from '@/staticdata/items'
import { single } from '@/utils/single'
import type { GemLook } from './gemWays'
import { gemScenes } from './scenes'
import { showGemFace, skillLines } from './showGemFace'
import { VOItemLegendGemControl } from './vos/VOItemLegendGemControl'
import { VOItemLegendGemData } from './vos/VOItemLegendGemData'

// It shows what was paid for here. In a script of its own it would come late, and an impatient second tap would pay again.
export { LegendStoneResultControl } from './LegendStoneResultControl'

/** How the dust that a level lacks can be bought; nothing if it can't. */
function dustOffer(cost: Drop | undefined) {
  const groupID = cost && ItemDustSynthesisClientTableData.getData(cost.dropID)?.exchangeGroupID
  const row = ExchangeTableData.getData(ExchangeGroupTableData.getData(groupID ?? 0)?.exchangeIDs[0] ?? 0)
  if (!cost || !row) return undefined
  const missing = Math.max(0, cost.dropNum - ownedOf(cost))
  const price = { ...row.commonCost[0], dropNum: missing * row.commonCost[0].dropNum }
  return { exchangeID: row.id, missing, price, isPayable: holds(price) }
}

function showMaterial(box: UI_ItemLegendMaterial, cost: Drop | undefined, isMadeUp = false): void {
  const held = cost && !isMadeUp ? ownedOf(cost) : (cost?.dropNum ?? 0)
  box.c_state.page = !cost ? 'highest' : held < cost.dropNum ? 'lacking' : 'enough'
  box.m_loader_icon.url = ItemTableData.getData(cost?.dropID ?? 0)?.icon ?? ''
  box.m_txt_num.text = cost ? outOf(held, cost.dropNum) : word('common_max')
  box.setClick(box, () => cost && go.itemInfo(cost.dropID))
}

const LACKING = 'legend_stone_star_material_no_enough'

/** One gem with its skills by star. The player's own is levelled, starred and worn here; a missing one composed. */
export class LegendStoneUpgradeControl extends PanelControl<UI_ViewLegendStoneUpgrade> {
  static readonly getInstance = single(
    () => new LegendStoneUpgradeControl(UI_ViewLegendStoneUpgrade, gemScenes.upgrade),
  )

  private readonly bag = VOItemControl.getInstance()
  declare private opened: RealItem
  private look: GemLook | undefined
  /** The exchange that this page has asked for. Only its reply is followed by a level. */
  private buying = 0
  /** What the tick for purchases was set for. Finer dust takes diamonds in place of gold, so it needs a tick of its own. */
  private dust = 0

  openScene(gem: RealItem, look?: GemLook): void {
    this.opened = gem
    this.look = look
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    decideOnce(view.m_btn_strength, view, () => this.levelUp())
    decideOnce(view.m_btn_awaken, view, () => this.starUp())
    view.m_btn_compound.onClick(this, this.compose)
    decideOnce(view.m_btn_set, view, () => this.wear())
    view.m_item_dust.onClick(this, this.redraw)
    this.redPoint(view.m_btn_set, () => VOItemLegendGemControl.getInstance().shouldBeWorn(this.m_data))
    this.redPoint(view.m_btn_awaken, () => this.m_data.isstar)
    this.redPoint(view.m_btn_strength, () => this.m_data.islevelup)
  }

  override updateOnShow(): void {
    this.buying = 0
    // The box that lets dust pay for what is missing has to be ticked anew each time.
    this.view.m_item_dust.selected = false
    this.watch(this.bag, 'ITEM_CHANGE', 'BATTLE_ARRAY_CHANGE')
    this.hear(VOExchangeControl.getInstance(), 'EXCHANGE_DONE', this.recieveStoneUpgradePage)
  }

  protected override draw(): void {
    const { view, m_data: gem, isWorn } = this
    const { m_item: item, m_leveldata: level } = gem
    const dust = gem.levelCost?.dropID ?? 0
    if (dust !== this.dust) view.m_item_dust.selected = false
    this.dust = dust
    showGemFace(view.m_item_gem, gem)
    view.m_txt_fight.text = word('legend_stone_info_text_fight_value') + gem.baseFightValue
    const higher = ItemLegendGemTableDataUtils.getGemDataByLevel(item.id, item.serverData.level + 1)
    const [gain, more] = [level, higher].map(row => (row?.attr[0]?.value ?? 0) / 100)
    const gained = word('legend_gem_level_gain', gain)
    view.m_txt_level.text = higher
      ? word('panel_aside', gained, word('panel_named', word('common_level', higher.level), `+${more}%`))
      : gained
    const lines = skillLines(gem, isWorn)
    const next = lines.findIndex(({ isActive }) => !isActive)
    view.m_list_skill.fill(lines, (row, { star, isAwakened, title, text, isActive }) => {
      row.c_state.pageIf('active', isActive)
      row.c_awaken.pageIf('awakened', isAwakened)
      row.m_txt_star.text = star
      row.m_txt_info.text = [title, text].filter(Boolean).join('<br>')
    })
    view.m_list_skill.turnTo(next < 0 ? lines.length - 1 : next)
    view.c_mode.page = gem.isHeld ? 'own' : this.look === 'wanted' ? 'missing' : 'look'
    view.m_btn_set.visible = !!gem.m_tabledata?.canWear
    view.m_btn_set.title = word(isWorn ? 'legend_gem_take_off' : 'legend_gem_wear')
    view.m_btn_compound.visible = gem.m_compound || isGemTabOpen()
    view.m_btn_compound.title = word(gem.m_compound ? 'legend_gem_compose' : 'legend_gem_go_get')
    view.m_btn_strength.grayed = !gem.levelCost
    view.m_btn_awaken.grayed = !gem.starCost
    showMaterial(view.m_item_fragment, gem.composeCost)
    showMaterial(view.m_item_star, gem.starCost)
    showMaterial(view.m_item_level, gem.levelCost, !!this.dustToBuy)
    this.refreshDustAotoSynthesis(item.id)
  }

  private refreshDustAotoSynthesis(gemID: number): void {
    const { view, m_data: gem } = this
    const cost = ItemLegendGemTableDataUtils.getGemDataByLevel(gemID, gem.m_item.serverData.level)?.cost[0]
    const offer = dustOffer(cost)
    view.m_item_dust.visible = !!offer
    // Where nothing is missing the price would be 0, which looks as if the player had no dust.
    view.m_item_price.visible = !!offer?.missing
    if (!cost || !offer) return
    view.m_item_dust.title = word('dust_auto_synthesis_tips', ItemTableDataUtils.getName(cost.dropID))
    showMaterial(view.m_item_price, offer.price)
    view.m_item_price.m_txt_num.text = offer.price.dropNum
  }

  /** A gem that was composed here is the bag's from then on. */
  private get m_data(): VOItemLegendGemData {
    return new VOItemLegendGemData(
      (this.look === 'wanted' && this.bag.getItemByStaticId(this.opened.id)) || this.opened,
    )
  }

  private get gemUUID() {
    return this.m_data.m_item.serverData.uuid
  }

  private get isWorn(): boolean {
    return this.look === 'worn' || this.bag.currentBattleArrayGem === this.m_data.m_item
  }

  private get dustToBuy() {
    const offer = dustOffer(this.m_data.levelCost)
    return this.view.m_item_dust.selected && offer?.missing && offer.isPayable ? offer : undefined
  }

  private levelUp(): void {
    const { m_data: gem, dustToBuy } = this
    this.buying = 0
    if (!gem.levelCost) hint('legend_stone_max_level')
    else if (gem.islevelup) SendRole.__cs__p_role_itemlegendgemlevelup({ gemUUID: this.gemUUID })
    else if (!dustToBuy)
      tellLack((this.view.m_item_dust.selected && dustOffer(gem.levelCost)?.price) || gem.levelCost, LACKING)
    else if (leadToClaims({ ...gem.levelCost, dropNum: dustToBuy.missing })) return
    else if (buyExchange(dustToBuy.exchangeID, dustToBuy.missing)) this.buying = dustToBuy.exchangeID
  }

  private recieveStoneUpgradePage({ exchangeID }: PTCL_S_Role_OnExchange): void {
    if (this.buying && exchangeID === this.buying) this.levelUp()
  }

  private starUp(): void {
    const { starCost, isstar } = this.m_data
    if (!starCost) hint('legend_stone_max_star')
    else if (!isstar) tellLack(starCost, LACKING)
    else SendRole.__cs__p_role_itemlegendgemstarup({ gemUUID: this.gemUUID })
  }

  private compose(): void {
    if (this.m_data.m_compound) SendRole.__cs__p_role_itemlegendgemcompose({ gemID: this.opened.id })
    else openMall(ShelfId.gemDraw)
  }

  private wear(): void {
    const arrayID = this.bag.voHeroBattleArrayIDData.m_defineID
    if (this.isWorn) takeOffGem(arrayID)
    else {
      wearGem(arrayID, this.gemUUID)
      this.hideScene()
    }
  }
}
