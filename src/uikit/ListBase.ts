import type { Sprite } from '@/engine/Sprite'
import { Button } from './Button'
import { EventUI } from './EventUI'
import type { ChildBase, ListEntry } from './format'
import { ListRows } from './ListRows'
import type { UIObject } from './UIObject'

/** What taps on rows do to the selection. */
export const ListSelection = { single: 0, multiple: 1, none: 3 } as const

/** A list whose rows can be tapped and selected. The selection belongs to the indexes, whatever row shows them. */
export class ListBase extends ListRows {
  selectionMode: number = ListSelection.single
  /** A tapped row that is only half in view scrolls into it. */
  scrollOnClick = true

  private readonly selection = new Set<number>()

  override setup(entry: ChildBase): void {
    super.setup(entry)
    this.selectionMode = ListSelection[(entry as ListEntry).selection ?? 'single']
    this.rows.on('click', this, this.clicked)
  }

  /** A row was tapped; the selection stands already. `before` was selected until then, -1 for none. */
  protected rowClicked(_index: number, _row: UIObject, _before: number): void {}

  /** Index of the first selected row, -1 without one. Set by code it fires no click. */
  get selectedIndex(): number {
    let first = -1
    for (const index of this.selection)
      if (index < this.itemCount && (first < 0 || index < first)) first = index
    return first
  }
  set selectedIndex(index: number) {
    this.selection.clear()
    if (index >= 0) this.selection.add(index)
    this.showSelection()
  }

  get selectCount(): number {
    let count = 0
    for (const index of this.selection) if (index < this.itemCount) count++
    return count
  }

  isSelectedByIndex(index: number): boolean {
    return this.selection.has(index)
  }

  clearSelection(): void {
    this.selectedIndex = -1
  }

  selectNone(): void {
    this.clearSelection()
  }

  selectAll(): void {
    for (let index = 0; index < this.itemCount; index++) this.selection.add(index)
    this.showSelection()
  }

  selectReverse(): void {
    for (let index = 0; index < this.itemCount; index++)
      if (!this.selection.delete(index)) this.selection.add(index)
    this.showSelection()
  }

  /** Plain buttons have no look for it. */
  protected override showSelected(index: number, row: UIObject): void {
    if (this.selectionMode === ListSelection.none) return
    if (row instanceof Button && row.mode !== 'common') row.selected = this.selection.has(index)
  }

  private showSelection(): void {
    for (let place = 0; place < this.numChildren; place++) {
      const row = this.getChildAt(place)!
      this.showSelected(this.indexOfRow(row), row)
    }
  }

  /** Something inside a row was tapped, or the row itself. */
  private clicked(event: { target: Sprite }): void {
    let sprite: Sprite | undefined = event.target
    while (sprite && sprite.parent !== this.rows) sprite = sprite.parent
    const row = sprite?.owner as UIObject | undefined
    if (row?.parent !== this) return
    const index = this.indexOfRow(row)
    const before = this.selectedIndex
    this.selectByTap(index, row)
    this.rowClicked(index, row, before)
    if (this.scrollOnClick && !this.looping) this.scrollToView(index, true)
    this.event(EventUI.CLICK_ITEM, row)
  }

  private selectByTap(index: number, row: UIObject): void {
    if (this.selectionMode === ListSelection.none) return
    if (this.selectionMode === ListSelection.single) {
      this.selectedIndex = index
      return
    }
    // A check button has changed itself already.
    const on = row instanceof Button && row.mode !== 'common' ? row.selected : !this.selection.has(index)
    if (on) this.selection.add(index)
    else this.selection.delete(index)
  }
}
