/*
 * Opens a page for a skin id by finding its table row, from which the hero and the group to select
 * are derived. The list of skins is an inner part made once, which asks for the hero through a
 * function and so follows each newly opened skin.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewHeroSkinShow } from '@/guicode/viewuicode/game_hero_cultivate'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { HeroSkinGroupTableDataUtils } from '@/modules/utils/HeroSkinGroupTableDataUtils'
import type { ItemHeroSkinTableData } from '@/staticdata/looks'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { HeroInfoChildSkinPage } from '../herocultivateinfo/infoChildPage/HeroInfoChildSkinPage'
import { watchHeroes } from '../plugParts'
import { heroScenes } from '../scenes'
import { heroOf } from '../vos/heroLists'

/** A skin that was tapped anywhere, among the others of its hero. */
export class HeroSkinPageControl extends PanelControl<UI_ViewHeroSkinShow> {
  static readonly getInstance = single(() => new HeroSkinPageControl(UI_ViewHeroSkinShow, heroScenes.skin))

  declare private skin: ItemHeroSkinTableData
  declare private skins: HeroInfoChildSkinPage

  private get hero(): VOItemHero {
    return heroOf(this.skin.heroID)!
  }

  openHeroSkinPage(skinId: number): void {
    const skin = HeroSkinGroupTableDataUtils.getItemHeroSkinTabBySkinID(skinId)
    // An unknown id is logged and the page stays as it was, so skin is set whenever the page is
    // shown.
    if (!skin) {
      LogUtils.log(`check in ItemHeroSkinTableData relaship  skinID${skinId}is null`)
      return
    }
    this.skin = skin
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.skins = this.addInner(new HeroInfoChildSkinPage(this.view.m_item_skin, () => this.hero))
  }

  override updateOnShow(): void {
    // Set on each show, because the inner part outlives the page's closing and would keep the
    // earlier group.
    this.skins.m_skinIDGroupID = this.skin.heroSkinGroupID
    this.view.m_txt_title.text = this.hero.getName()
    watchHeroes(this)
  }
}
