/*
 * Wraps the guild shop as one tab page and names the pictures that the page wants first. The
 * shop's behaviour lies in the inner `UnionShopControl`; this class only gives it a place.
 */
import { pictureFiles } from '@/common/assets/pictureFiles'
import type { SubloadItem } from '@/common/subloading/ISubloading'
import { UI_ViewUnionShopTab } from '@/guicode/viewuicode/game_union'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { all } from '@/modules/utils/shapes'
import { SociatyShopBoxTableData } from '@/staticdata/guild'
import { single } from '@/utils/single'
import { GuildTabPage } from '../GuildPanel'
import { guildScenes } from '../scenes'
import { UnionShopControl } from './UnionShopControl'

/** The shop as a tab of the guild's page. */
export class UnionTabShopControl extends GuildTabPage<UI_ViewUnionShopTab> {
  static readonly getInstance = single(() => new UnionTabShopControl(UI_ViewUnionShopTab, guildScenes.shop))

  /**
   * The same key under which the tab is registered with `UnionTabControl`.
   */
  protected readonly tab = 'shop'

  /** The chests; else they come last, behind the heroes that pass by. */
  firstFiles(): readonly SubloadItem[] {
    // Each row of the box table needs an item with the same id, as the result is used unchecked.
    const boxes = all(SociatyShopBoxTableData).map(({ id }) => VOItemFactory.createItemDataBy(id)!)
    return pictureFiles(boxes.map(box => box.getIcon()))
  }

  override initOnceWhenOnShow(): void {
    this.addInner(new UnionShopControl(this.view.m_item_union_shop))
  }
}
