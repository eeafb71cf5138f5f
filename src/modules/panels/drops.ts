import { SceneControl } from '@/common/scene/SceneControl'
import type { UI_ItemRandomChestReward } from '@/guicode/viewuicode/game_items'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import type { ItemGoods } from '@/modules/items/ItemGoods'
import { ItemGoodsControl, type ItemSubject } from '@/modules/items/ItemGoodsControl'
import type { Component } from '@/uikit/Component'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'

/** Items or drops; or the id of a drop row, for what that row shows. */
export type Drops = readonly ItemSubject[] | number

export const itemsOf = (drops: Drops): readonly ItemSubject[] =>
  typeof drops === 'number' ? VODropItemControl.getInstance().getShowDropItemListById(drops) : drops

/** Shows one item in a slot, or in a cell's slot "item". A tap tells of it. */
export function showItem(
  cell: Component,
  item: ItemSubject | undefined,
  takesTaps = true,
): ItemGoods | undefined {
  const slot = cell.getChild<Component>('item') ?? cell
  const cover = cell.getChild('click')
  if (cover) cover.touchable = !takesTaps
  return ItemGoodsControl.getInstance().createItemGoods(sceneAround(cell), item ?? NOTHING, slot, takesTaps)
}

/** Fills a list of slots or reward cells. `each` does more with a row: marks it as claimed, say. */
export function showDrops<Row extends Component>(
  list: UIList<Row>,
  drops: Drops,
  each?: (row: Row) => void,
): void {
  list.fill(itemsOf(drops), (row, item) => {
    showItem(row, item)
    each?.(row)
  })
}

/** Fills a `NamedDropList`. */
export function showNamedDrops(list: UIList<UI_ItemRandomChestReward>, drops: Drops): void {
  list.fill(itemsOf(drops), (row, item) => {
    row.m_txt_name.text = showItem(row, item)?.data.database.getName() ?? ''
  })
}

/** Pages of a cell's `state`, for states that are counted from 0. */
export const REWARD_PAGES = ['plain', 'can be claimed', 'claimed'] as const

export const NOTHING = { dropType: 0, dropID: 0, dropNum: 0 }

/** Cells go back to their pool when this scene is gone. */
function sceneAround(slot: Component): number {
  const scenes = SceneControl.getInstance().scenes()
  for (let view: Component | undefined = slot; view; view = view.parent) {
    const scene = scenes.find(one => one.m_viewRender === view)
    if (scene) return scene.sceneId
  }
  return 0
}
