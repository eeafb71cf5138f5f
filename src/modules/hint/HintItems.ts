import { LayerControl } from '@/common/layers/LayerControl'
import type { Component } from '@/uikit/Component'
import { DisplayUtils } from '@/utils/DisplayUtils'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'

/** Something that shows itself for a while, again and again. */
export interface ShownItem<Shown> {
  readonly renderSelf: Component
  /** Shows this, from the start. */
  update(shown: Shown): void
  /** Stops its movement. */
  clear(): void
}

/** Items that come, are seen for a while and go back to their pool. */
export abstract class HintItems<Item extends ShownItem<Shown>, Shown> {
  /** The oldest first. */
  protected readonly hintItemVector: Item[] = []
  protected readonly pool: ObjectPoolItemUtils<Item>

  constructor(itemClass: new () => Item) {
    this.pool = new ObjectPoolItemUtils(itemClass)
  }

  /** Floats an item, centred on the screen. Beyond `most` the oldest one goes. */
  protected float(shown: Shown, most: number): Item {
    if (this.hintItemVector.length >= most) this.clearItem(this.hintItemVector[0])
    const item = this.pool.getObj()
    item.update(shown)
    DisplayUtils.centerGObjectByStage(item.renderSelf)
    LayerControl.getInstance().addToTopMAXLayer(item.renderSelf)
    this.hintItemVector.push(item)
    return item
  }

  /** For when none of them is true any more. */
  clearAll(): void {
    for (const item of [...this.hintItemVector]) this.clearItem(item)
  }

  /** Takes an item away. One that is gone already stays as it is. */
  clearItem(item: Item | undefined): void {
    const at = item ? this.hintItemVector.lastIndexOf(item) : -1
    if (!item || at < 0) return
    this.hintItemVector.splice(at, 1)
    item.renderSelf.removeFromParent()
    item.clear()
    this.pool.putObj(item)
  }
}
