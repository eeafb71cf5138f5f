import { PanelControl } from '@/common/scene/PanelControl'
import { PopPlace } from '@/common/scene/popViewPlace'
import { Point } from '@/engine/Point'
import { UI_ViewEquipSuitTips } from '@/guicode/viewuicode/game_hero_equip'
import { hint } from '@/modules/hint/hint'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import type { UIObject } from '@/uikit/UIObject'
import { single } from '@/utils/single'
import { AttrChangeTipsControl } from '../AttrChangeTipsControl'
import { equipScenes } from './scenes'
import { showSuit } from './showSuit'
import { suitsOf } from './vos/VoItemHeroEquipBagControl'

const suitOf = (hero: VOItemHero) => hero.m_equipSuitIDVec?.[0] ?? suitsOf(hero.id)[0]

/** The suit that is made for a hero, and how much of it is worn. */
export class ItemEquipSuitTipsControl extends PanelControl<UI_ViewEquipSuitTips> {
  static readonly getInstance = single(
    () => new ItemEquipSuitTipsControl(UI_ViewEquipSuitTips, equipScenes.suit),
  )

  declare private hero: VOItemHero

  openSuitTipsPage(hero: VOItemHero, button: UIObject): void {
    this.hero = hero
    AttrChangeTipsControl.getInstance().refreshFlyTipsStop()
    if (suitOf(hero)) this.scene.showPopView(button, PopPlace.rightAbove, new Point(-button.width / 4, 0))
    else hint('equip_suit_none')
  }

  protected override draw(): void {
    showSuit(this.view.m_item_suit, suitOf(this.hero), this.hero)
  }
}
