import type { Equipment } from '@/utils/ItemUtils'
import type { VOItemBase } from './VOItemBase'

/** The general equipment that an item carries, and whether its fight value has to be counted anew. */
export class VOOwnedItems {
  readonly arrItemsOwned: Equipment[] = []
  private changed = false

  constructor(readonly owned: VOItemBase) {}

  isEmpty(): boolean {
    return !this.arrItemsOwned.length
  }

  setChangeMark(): void {
    this.changed = true
  }

  getChangeMark(): boolean {
    return this.changed
  }

  resetChangemark(): void {
    this.changed = false
  }
}
