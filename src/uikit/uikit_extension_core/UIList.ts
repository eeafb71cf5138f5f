import { tweens } from '@/engine/Tweens'
import { Button } from '../Button'
import type { Component } from '../Component'
import { ListBase, ListSelection } from '../ListBase'
import type { UIObject } from '../UIObject'
import { EventUIExtension } from './EventUIExtension'

const POP_SCALE = 1.1
const POP_MS = 50

/** Of more rows than this, only those in view are made. */
const FEW_ROWS = 12

export type DrawRow<Row, Entry> = (row: Row, record: Entry, index: number) => void

/** The list that the game uses everywhere. `Row` is the class of its rows, as its view names it. */
export class UIList<Row extends Component = Component> extends ListBase {
  private showTween = false

  /** Shows a row for every record. Rows are used again: `draw` sets all that differs, and taps with `setClick`. */
  fill<Entry>(records: readonly Entry[], draw: DrawRow<Row, Entry>): void {
    this.fillMixed(records, () => this.defaultItem, draw as DrawRow<Component, Entry>)
  }

  /** The same with rows of another class than the view names. */
  fillWith<Other extends Component, Entry>(
    rowClass: { new (): Other; readonly url: string },
    records: readonly Entry[],
    draw: DrawRow<Other, Entry>,
  ): void {
    this.defaultItem = rowClass.url
    this.fill(records, draw as DrawRow<Component, Entry>)
  }

  /** The same with rows of several classes; `draw` tells them apart with `instanceof`. */
  fillMixed<Entry>(
    records: readonly Entry[],
    urlOf: (record: Entry) => string,
    draw: DrawRow<Component, Entry>,
  ): void {
    if (records.length > FEW_ROWS && !this.looping) this.setVirtual()
    this.m_listItemProvider = (_, record) => urlOf(record)
    this.m_listItemRender = (index, row, record) => draw(row, record, index)
    this.dataSource = records
  }

  /** Nothing clears the list; the same array again renders it again. */
  override get dataSource(): any {
    return super.dataSource
  }
  override set dataSource(records: any) {
    if (records === undefined || records === null) {
      this.clear()
      return
    }
    super.dataSource = records
    this.itemCount = records.length
  }

  /** No rows, no records, nothing selected. The scroll position stays for rows that come in the same frame. */
  clear(): void {
    super.dataSource = undefined
    this.clearSelection()
    this.itemCount = 0
  }

  /** The index that a child shows. */
  getRealIndeByChild(child: UIObject): number {
    return this.indexOfRow(child)
  }

  /** The child that shows an index; nothing while that one is out of view. */
  getChildByRealIndex(index: number): UIObject | undefined {
    return this.rowOfIndex(index)
  }

  /** A selected row answers with a short bounce. */
  setShowTween(on: boolean): void {
    this.showTween = on
  }

  protected override rowAddress(index: number): string | undefined | null {
    return this.m_listItemProvider
      ? this.m_listItemProvider(index, this.dataSource?.[index])
      : super.rowAddress(index)
  }

  protected override renderRow(index: number, row: UIObject): void {
    this.m_listItemRender?.(index, row, this.dataSource?.[index])
  }

  protected override rowClicked(index: number, row: UIObject, before: number): void {
    if (!(row instanceof Button) || this.selectionMode === ListSelection.none) return
    if (this.selectionMode === ListSelection.single && before >= 0 && before !== index)
      this.event(EventUIExtension.LIST_ITEM_UNSELECTED, before)
    if (!this.isSelectedByIndex(index)) {
      this.event(EventUIExtension.LIST_ITEM_UNSELECTED, index)
      return
    }
    this.event(EventUIExtension.LIST_ITEM_SELECTED, index)
    if (this.showTween) this.pop(row)
  }

  private pop(row: UIObject): void {
    row.pivot(0.5)
    tweens.to(row, { scaleX: POP_SCALE, scaleY: POP_SCALE }, POP_MS, 'linear', () =>
      tweens.to(row, { scaleX: 1, scaleY: 1 }, POP_MS),
    )
  }
}
