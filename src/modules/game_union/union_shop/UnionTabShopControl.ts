import { UI_ViewUnionShopTab } from '@/guicode/viewuicode/game_union'
import { single } from '@/utils/single'
import { GuildTabPage } from '../GuildPanel'
import { guildScenes } from '../scenes'
import { UnionShopControl } from './UnionShopControl'

/** The shop as a tab of the guild's page. */
export class UnionTabShopControl extends GuildTabPage<UI_ViewUnionShopTab> {
  static readonly getInstance = single(() => new UnionTabShopControl(UI_ViewUnionShopTab, guildScenes.shop))

  protected readonly tab = 'shop'

  override initOnceWhenOnShow(): void {
    this.addInner(new UnionShopControl(this.view.m_item_union_shop))
  }
}
