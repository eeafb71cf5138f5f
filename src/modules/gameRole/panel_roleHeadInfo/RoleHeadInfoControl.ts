import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewRoleHeadInfo } from '@/guicode/viewuicode/game_role'
import { hasDetails, isSpecialGoods } from '@/modules/item_datas/itemInfo'
import { DropType, ItemType } from '@/modules/item_datas/itemKinds'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { ItemGoodsControl } from '@/modules/items/ItemGoodsControl'
import { game } from '@/modules/utils/game'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { playEmoji } from '../EmojiSlots'
import { lookBonusLine } from '../lookBonusLine'
import { roleScenes } from '../scenes'

/** Pages of `is_gem_fragment`. */
const Form = { picture: 0, fragment: 1, special: 2 } as const

/**
 * What there is to know of one item: its picture, where it comes from, what it adds, how long it lasts and how many one has.
 */
export class RoleHeadInfoControl extends PanelControl<UI_ViewRoleHeadInfo> {
  static readonly getInstance = single(
    () => new RoleHeadInfoControl(UI_ViewRoleHeadInfo, roleScenes.headInfo),
  )

  private item!: RealItem

  showRoleHead(id: number): void {
    const item = VOItemFactory.createItemDataBy(id)
    if (!item) return
    this.item = item
    // Opened as a pop view, because a tap beside it closes those.
    this.scene.showPopView(undefined)
  }

  override updateOnShow(): void {
    const { view, item } = this
    const { type, expiryTime } = item.baseData
    const isTimed = type !== ItemType.ordinary && expiryTime > 0
    view.c_type.selectedIndex = type
    view.m_txt_name.text = item.getName()
    const lines = [
      ItemTableDataUtils.getInfo(item.id),
      ItemTableDataUtils.getSource(item.id),
      ItemTableDataUtils.getFuture(item.id),
      lookBonusLine(item),
      countLine(item),
    ]
    view.m_txt_source.text = lines.filter(Boolean).join('\n')
    view.c_time_show_state.pageIf('lifetime shown', isTimed)
    if (isTimed) view.m_txt_time.text = word('use_item_time') + TimeUtils.formaterTwoUnit(expiryTime)
    this.showPicture()
    if (type === ItemType.expression) playEmoji(view.m_loader_icon, item.id)
  }

  private showPicture(): void {
    const { view, item } = this
    const isSpecial = isSpecialGoods(item.id) || item.baseData.type === ItemType.hero
    const form = isSpecial ? Form.special : hasDetails(item) ? Form.fragment : Form.picture
    view.c_is_gem_fragment.selectedIndex = form
    view.m_loader_icon.url = item.getIcon()
    view.m_loader_quality.url = item.getHeadQualityIcon()
    const slot = item.baseData.type === ItemType.runeStone ? view.m_item_rune : form ? view.m_item : undefined
    if (slot)
      ItemGoodsControl.getInstance().createItemGoods(this.scene.sceneId, item, slot, false, true)?.setSmall()
  }
}

/** Of goods that pile up. Of a hero only those who lack it come here. */
const countLine = ({ id, baseData: { type, canStacking } }: RealItem): string =>
  canStacking && type !== ItemType.hero ? word('mall_have', game.ownCount(id, DropType.item)) : ''
