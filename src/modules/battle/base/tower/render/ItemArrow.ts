/*
 * Wraps one arrow animation in a pooled sprite that takes no touches. The sprite's `visible` flag
 * and the animation's page are switched separately, so the animation can stop while the arrow
 * stays in place.
 */
import type { IPoolObject } from '@/common/pool/IPoolObject'
import { restoreSprite } from '@/common/pool/restoreSprite'
import { Sprite } from '@/engine/Sprite'
import { UI_ItemTowerArrowAnimation } from '@/guicode/viewuicode/game_pve'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'

/** Points at a square where a hero can be deployed. */
export class ItemArrow extends Sprite implements IPoolObject {
  static readonly pool = new ObjectPoolItemUtils(ItemArrow)

  m_index = 0
  private readonly m_itemTowerArrowAnimation = UI_ItemTowerArrowAnimation.createInstance()

  constructor() {
    super()
    const arrow = this.m_itemTowerArrowAnimation
    this.size(arrow.width, arrow.height).addChild(arrow.setXY(15, 20).displayObject)
    this.touchable = false
  }

  showOrHide(show: boolean): void {
    this.visible = show
    this.showOrHideAnimation(show)
  }

  showOrHideAnimation(show: boolean): void {
    // Both flags must be true: asking for the animation on a hidden arrow leaves it off. That is
    // why `showOrHide` sets `visible` first.
    this.m_itemTowerArrowAnimation.c_arrow_show.pageIf('shown', this.visible && show)
  }

  resetToPool(): void {
    restoreSprite(this)
    this.showOrHideAnimation(false)
  }
}
