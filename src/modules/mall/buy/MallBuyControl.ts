import { PanelControl } from '@/common/scene/PanelControl'
import type { Done } from '@/engine/Callback'
import { tell } from '@/engine/Callback'
import { word } from '@/globals/word'
import { UI_ViewMallBuy } from '@/guicode/viewuicode/game_mall'
import { showCost } from '@/modules/activitys/kit/showCost'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { DropType, ItemType } from '@/modules/item_datas/itemKinds'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { ItemHeroLevelTableDataUtils } from '@/modules/utils/heroes'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { single } from '@/utils/single'
import { mallScenes } from '../scenes'

const LOOKS: readonly number[] = [ItemType.head, ItemType.headFrame, ItemType.chatBubble]

/** Shows goods with their price. It tests nothing: whoever opens it pays in their handler. */
export class MallBuyControl extends PanelControl<UI_ViewMallBuy> {
  static readonly getInstance = single(() => new MallBuyControl(UI_ViewMallBuy, mallScenes.buy))

  private m_voitemBase!: VOItemBase
  private m_dropItemVec: readonly Drop[] = []
  private m_handler: Done | null | undefined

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
    this.view.m_btn_confirm.onClick(this, this.hideScene)
    this.view.m_click.onClick(this, this.showMore)
  }

  override updateOnHide(): void {
    this.m_handler = undefined
  }

  protected override draw(): void {
    const { view, m_voitemBase: goods, m_dropItemVec: prices } = this
    const owned = game.ownCount(goods.id, DropType.item)
    view.m_txt_name.text = goods.getName()
    view.m_item_loader.url = goods.getIcon()
    view.m_txt_num.text = `x${goods.count}`
    view.c_quality.selectedIndex = goods.baseData?.quality ?? 0
    view.m_txt_have.text = owned ? word('mall_have', owned) : word('UI_describe_56')
    view.m_txt_info.text = goods.limitTime || ItemTableDataUtils.getInfo(goods.id)
    view.c_btn.pageIf('price', prices.length)
    view.m_list_exchange_btn.fill(prices, (button, price) => {
      button.name = 'btn_type'
      button.width = prices.length > 1 ? 160 : 260
      showCost(button, price)
      button.setClick(this, this.buy)
    })
    this.updateHeroData()
  }

  /** How near a hero is to its next level. */
  private updateHeroData(): void {
    const { view, m_voitemBase: goods } = this
    const hero =
      goods.baseData?.type === ItemType.hero && VOItemControl.getInstance().getItemByStaticId(goods.id)
    const level =
      hero && ItemHeroLevelTableDataUtils.getHeroLevelDataByIDAndLevel(hero.id, hero.serverData.level)
    view.m_txt_have.visible = !hero
    view.c_hero_lv.page = !hero ? 'not owned' : game.canLevelUp(hero) ? 'can level up' : 'cannot level up'
    if (!level) return
    const { m_bar_blue: bar } = view
    const isTop = !level.cost.length
    bar.max = isTop ? 1 : level.needCount
    bar.value = isTop ? 1 : game.ownCount(level.heroCard, DropType.item)
    if (isTop) bar.m_title.text = word('mall_top_level')
  }

  private showMore(): void {
    const goods = this.m_voitemBase
    if (!goods.isReal()) return
    const { type } = goods.baseData
    if (LOOKS.includes(type)) go.itemInfo(goods.id)
    else if (type === ItemType.heroSkin) go.heroSkin(goods)
    else if (type === ItemType.hero || type === ItemType.partner)
      VOItemControl.getInstance().showItemTool(goods)
  }

  private buy(): void {
    const { m_handler: handler } = this
    this.m_handler = undefined
    this.hideScene()
    tell('purchase', handler)
  }
}
