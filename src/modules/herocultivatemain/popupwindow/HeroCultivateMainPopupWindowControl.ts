import { PanelControl } from '@/common/scene/PanelControl'
import { PopPlace } from '@/common/scene/popViewPlace'
import { UI_ItemHeroCultivateUse } from '@/guicode/viewuicode/game_hero_cultivate'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import type { UIObject } from '@/uikit/UIObject'
import { single } from '@/utils/single'
import { HeroEntry, openHeroInfo } from '../heroWays'
import { heroScenes } from '../scenes'

/** The menu under a hero of the line-up: look at it, or give it another slot. */
export class HeroCultivateMainPopupWindowControl extends PanelControl<UI_ItemHeroCultivateUse> {
  static readonly getInstance = single(
    () => new HeroCultivateMainPopupWindowControl(UI_ItemHeroCultivateUse, heroScenes.slotMenu),
  )

  declare private hero: VOItemHero
  declare private use: () => void

  openPopUpWindow(hero: VOItemHero, cell: UIObject, use: () => void): void {
    this.hero = hero
    this.use = use
    this.scene.showPopView(cell, PopPlace.below)
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_information.onClick(this, () =>
      this.closeAnd(() => openHeroInfo(this.hero, HeroEntry.own)),
    )
    this.view.m_btn_use.onClick(this, () => this.closeAnd(this.use))
  }

  private closeAnd(next: () => void): void {
    this.hideScene()
    next()
  }
}
