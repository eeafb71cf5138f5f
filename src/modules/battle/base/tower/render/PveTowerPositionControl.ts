/*
 * Keeps the pooled squares on which heroes are deployed, and the arrows that point at them.
 * Squares arrive one at a time through the tile handler, and `m_items` is the list from which
 * arrows, queries and touch switching all work. A square's `visible` flag doubles as its state:
 * visible is free, hidden is used. `createArrows` copies positions, so it belongs after the
 * squares have been placed.
 */
import type { TiledObject } from '@/common/tiledmap/data/TiledObject'
import type { TiledTile } from '@/common/tiledmap/data/TiledTile'
import { SortFunCollection } from '@/utils/SortFunCollection'
import { single } from '@/utils/single'
import { Camp } from '../../kinds'
import { PveMapControl } from '../../map/PveMapControl'
import { BattleScreen } from '../../render/BattleScreen'
import { ItemArrow } from './ItemArrow'
import { ItemTowerPosition } from './ItemTowerPosition'

/** From a square's upper left corner to the middle of its arrow. */
const ARROW = { x: 38, y: -18 }

/** The deployment squares that the map's tiles make, and the arrows over them. */
export class PveTowerPositionControl {
  static readonly getInstance = single(() => new PveTowerPositionControl())

  /** By rising `m_index`. */
  readonly m_items: ItemTowerPosition[] = []
  readonly m_arrows: ItemArrow[] = []

  createTowerPositionHandler(
    { image }: TiledTile,
    { name, properties }: TiledObject,
  ): ItemTowerPosition | undefined {
    const camp = Number(properties.get('camp') ?? Camp.own)
    // The object's name is the square's index. If the map control knows no such square for the
    // camp, the tile gets no item.
    const square = PveMapControl.getInstance().getVOTowerPosition(Number(name), camp)
    if (!square) return undefined
    const item = ItemTowerPosition.pool.getObj()
    item.update(square, image.width, image.height)
    this.m_items.push(item)
    // Tiles may come in any order, and the search for the first free square relies on the sorting.
    this.m_items.sort(SortFunCollection.sortTowerPosition)
    return item
  }

  createArrows(): void {
    // Old arrows go back to the pool first, so a repeated call does not double them.
    this.removeArrows()
    for (const { m_index, x, y } of this.m_items) {
      const arrow = ItemArrow.pool.getObj()
      arrow.m_index = m_index
      // `ARROW` gives the middle, so half the size comes off: at x 100 an arrow 40 wide starts at
      // 100 + 38 - 20 = 118.
      arrow.pos(x + ARROW.x - arrow.width / 2, y + ARROW.y - arrow.height / 2)
      arrow.zOrder = arrow.y
      arrow.showOrHide(true)
      this.m_arrows.push(BattleScreen.getInstance().m_viewPveContainer.addToRoleLayer(arrow))
    }
  }

  showOrHideAllAnimation(show: boolean): void {
    for (const arrow of this.m_arrows) arrow.showOrHideAnimation(show)
  }

  /** A square that the map lacks counts as used. */
  isUseTowerPosition(index: number): boolean {
    return !this.m_items.find(item => item.m_index === index)?.visible
  }

  getCanBuzhenLength(): number {
    return this.m_items.length
  }

  /** The first free square; -1 if there is none. */
  getNoneBuzhengPosition(): number {
    return this.m_items.find(item => item.visible)?.m_index ?? -1
  }

  /** No square is used. */
  isNoneBuzheng(): boolean {
    // With no squares at all this is true, although `getNoneBuzhengPosition` then returns -1.
    return this.m_items.every(item => item.visible)
  }

  enabledOrDisabled(enabled: boolean): void {
    for (const item of this.m_items) item.touchable = enabled
  }

  destroy(): void {
    // `splice(0)` empties the list before the items go back, so no pooled item stays listed.
    for (const item of this.m_items.splice(0)) ItemTowerPosition.pool.putObj(item)
    this.removeArrows()
  }

  private removeArrows(): void {
    for (const arrow of this.m_arrows.splice(0)) ItemArrow.pool.putObj(arrow)
  }
}
