import type { IPoolObject } from '@/common/pool/IPoolObject'
import { restoreSprite } from '@/common/pool/restoreSprite'
import { Sprite } from '@/engine/Sprite'
import { type DragData, DragType } from '@/modules/dragdrop/DragData'
import { Component } from '@/uikit/Component'
import { EventUI } from '@/uikit/EventUI'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { Camp } from '../../kinds'
import { PlayerActions } from '../../record/PlayerActions'
import type { VOTowerPosition } from '../../vos/VOTowerPosition'
import { PveTowerPositionControl } from './PveTowerPositionControl'

interface Hero {
  readonly id: number
}

/** The list of a mode whose player chooses where heroes stand puts itself here. Until then squares do nothing. */
export const heroSelection = {
  selected: (): Hero | undefined => undefined,
  selectFirst: (): void => {},
}

/** A square on which a hero can be deployed, by a tap or a drop. Hidden, it counts as used. */
export class ItemTowerPosition extends Sprite implements IPoolObject {
  static readonly pool = new ObjectPoolItemUtils(ItemTowerPosition)

  m_index = 0
  private m_vo: VOTowerPosition | undefined
  /** The map draws the square: this only takes the finger. */
  private readonly m_itemTowerInteractive = new Component()

  constructor() {
    super()
    this.addChild(this.m_itemTowerInteractive.displayObject)
    this.m_itemTowerInteractive
      .onClick(this, this.towerPosition_clickHandler)
      .on(EventUI.DROP, this, this.itemTowerBuild_dragHandler)
  }

  update(square: VOTowerPosition, width: number, height: number): void {
    this.m_vo = square
    this.m_index = square.index
    this.m_itemTowerInteractive.setSize(width, height).name = `Tower_brand_${square.index}`
  }

  getVOTowerPosition(): VOTowerPosition | undefined {
    return this.m_vo
  }

  showOrHideTowerPosition(show: boolean): void {
    this.visible = show
  }

  resetToPool(): void {
    restoreSprite(this)
    this.touchable = true
    this.m_vo = undefined
  }

  private towerPosition_clickHandler(): void {
    PveTowerPositionControl.getInstance().showOrHideAllAnimation(false)
    this.createTower(heroSelection.selected())
  }

  private itemTowerBuild_dragHandler(dragged: DragData<keyof typeof DragType, Hero> | undefined): void {
    if (dragged?.type === DragType.select_hero) this.createTower(dragged.data)
  }

  private createTower(hero: Hero | undefined): void {
    if (!hero || this.m_vo?.camp !== Camp.own) return
    PlayerActions.getInstance().act({ type: 'deploy', camp: Camp.own, heroId: hero.id, square: this.m_index })
    heroSelection.selectFirst()
  }
}
