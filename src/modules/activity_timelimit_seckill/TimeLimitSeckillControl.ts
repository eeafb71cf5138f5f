import { PanelControl } from '@/common/scene/PanelControl'
import { showRedPoint } from '@/common/scene/showRedPoint'
import { storage } from '@/engine/Storage'
import { word } from '@/globals/word'
import { type UI_ButtonNextBag, UI_ViewSeckillGiftBag } from '@/guicode/viewuicode/activity_timelimit_seckill'
import { EquipmenUpgradeControl } from '@/modules/herocultivatemain/heroequipment/equipment/EquipmenUpgradeControl'
import { HeroEntry } from '@/modules/herocultivatemain/heroWays'
import { heroOf } from '@/modules/herocultivatemain/vos/heroLists'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { showDrops } from '@/modules/panels/drops'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { go } from '@/modules/utils/go'
import { ItemHeroAttrLevelUpLevelTableDataUtils as Levels } from '@/modules/utils/items'
import { ItemTableData } from '@/staticdata/items'
import { RechargeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { asClock } from './saleClock'
import { flashBagScenes } from './scenes'
import {
  type Bag,
  relicOf,
  relicOwnerOf,
  subjectOf,
  VoTimeLimitSeckillControl,
} from './VoTimeLimitSeckillControl'

/** One bag at a time, the newest first, between small pictures of its neighbours. The device keeps which were seen. */
export class TimeLimitSeckillControl extends PanelControl<UI_ViewSeckillGiftBag> {
  static readonly getInstance = single(
    () => new TimeLimitSeckillControl(UI_ViewSeckillGiftBag, flashBagScenes.main),
  )

  private readonly store = VoTimeLimitSeckillControl.getInstance()
  /** The bag that is shown, also at the next opening: others may come and end meanwhile. 0 for the newest. */
  private bagID = 0
  private readonly clock = { format: asClock, ended: () => this.redraw() }

  override updateOnShow(): void {
    this.watch(this.store, 'SALE_CHANGE')
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
  }

  /** Whoever leaves at the newest finds the newest again, even if that is another one by then. */
  override updateOnHide(): void {
    if (this.bagID === this.store.m_timeLimitSeckillData.at(-1)?.bagID) this.bagID = 0
  }

  protected override draw(): void {
    const { view, store } = this
    const bags = store.m_timeLimitSeckillData.toReversed()
    if (!bags.length) return void this.hideScene()
    const bag = bags.find(({ bagID }) => bagID === this.bagID) ?? bags[0]
    const at = bags.indexOf(bag)
    this.bagID = bag.bagID
    storage.setItem(String(bag.bagID), '')
    this.showBag(bag)
    this.showNeighbour(view.m_btn_left_bag, bag, bags[at - 1])
    this.showNeighbour(view.m_btn_right_bag, bag, bags[at + 1])
    for (const { group } of bags) store.refreshFirstShowSeckill(group.clientID)
  }

  private showBag(bag: Bag): void {
    const { view } = this
    const product = RechargeTableData.getData(bag.rechargeID)!
    const subject = ItemTableData.getData(subjectOf(bag))!
    const need = nextLevelOf(bag)
    view.m_txt_title.text = word(product.name)
    view.m_txt_hero_name.text = word(subject.name_word)
    view.m_loader_hero.url = subject.icon
    view.m_mask_click.setClick(this, () => openSubject(bag))
    view.c_need.pageIf('next level', need)
    view.m_bar_num.max = need?.max ?? 1
    view.m_bar_num.value = need?.value ?? 0
    view.m_txt_original_price.text = priceText(product.original_cost)
    view.m_loader_special.url = product.special_label
    view.m_btn_recharge.title = priceText(product.money)
    view.m_btn_recharge.setClick(this, () => RechargeControl.getInstance().requestRecharge(product))
    showDrops(view.m_list_reward, product.prize)
    this.countdown(view.m_txt_time, bag.refreshTime, this.clock)
  }

  /** It tells its time only where that isn't the shown one's. */
  private showNeighbour(button: UI_ButtonNextBag, shown: Bag, bag: Bag | undefined): void {
    button.visible = !!bag
    const end = bag?.refreshTime
    this.countdown(button.m_txt_time, end === shown.refreshTime ? undefined : end, this.clock)
    if (!bag) return
    button.icon = bag.row.icon_small || ItemTableData.getData(subjectOf(bag))!.icon_small
    button.m_txt_name.text = word(RechargeTableData.getData(bag.rechargeID)!.name)
    showRedPoint(button, storage.getItem(String(bag.bagID)) === undefined)
    button.c_quality.selectedIndex = Levels.getHeroItemLevelTableData(subjectOf(bag), 1)?.quality ?? 0
    button.setClick(this, () => {
      this.bagID = bag.bagID
      this.redraw()
    })
  }
}

/** How much the player has of what the next level of the hero or the relic costs. */
function nextLevelOf(bag: Bag): { value: number; max: number } | undefined {
  const items = VOItemControl.getInstance()
  const cost = relicOf(bag)?.m_attrLevelUpLevTab.cost.at(0)
  if (cost) return { value: Math.min(cost.dropNum, items.getCountByStaticId(cost.dropID)), max: cost.dropNum }
  const hero = items.getItemByStaticId(bag.groupID)
  if (!(hero instanceof VOItemHero) || !hero.levelData || !hero.levelupInfo) return undefined
  const max = hero.levelData.needCount
  return { value: max - hero.levelupInfo.count, max }
}

function openSubject(bag: Bag): void {
  const owner = relicOwnerOf(bag)
  const hero = owner ? undefined : heroOf(bag.groupID)
  if (owner) EquipmenUpgradeControl.getInstance().openEquipmentView(owner)
  else if (hero) go.heroInfo(hero, HeroEntry.preview)
}
