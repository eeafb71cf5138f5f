import { Point } from '@/engine/Point'
import { stage } from '@/engine/Stage'
import { Button } from './Button'
import type { Component } from './Component'
import type { Controller } from './Controller'
import { EventUI } from './EventUI'
import { objectFactory } from './objectFactory'
import { root } from './root'
import type { UIObject } from './UIObject'
import type { UIList } from './uikit_extension_core/UIList'

/** Package and component that show the choices: a list `list_choose` of rows with a title. */
const CHOICES = ['basic_component', 'ViewDropDownList'] as const
/** More choices than these scroll: "all" and six kinds stand in view together. */
const MOST_IN_VIEW = 7

/**
 * A button that opens a list of choices and shows the chosen one. Its controllers `button` and `arrow` stand on
 * page 1 while the list is open; code closes it by setting `button` to 0.
 */
export class ComboBox extends Button {
  /** What the choices stand for, in their order. */
  values: readonly any[] = []
  private _items: readonly string[] = []
  private _icons: readonly string[] = []
  private _selectedIndex = -1
  private choices: Component | undefined
  private wasOpen = false

  get items(): readonly string[] {
    return this._items
  }
  set items(items: readonly string[]) {
    this._items = items
    this.selectedIndex = Math.max(0, this._selectedIndex)
  }

  /** Addresses of pictures beside the texts. */
  get icons(): readonly string[] {
    return this._icons
  }
  set icons(icons: readonly string[]) {
    this._icons = icons
    this.showChoice()
  }

  /** The chosen one, -1 while there are none. Set by code it fires no event. */
  get selectedIndex(): number {
    return this._selectedIndex
  }
  set selectedIndex(index: number) {
    this._selectedIndex = Math.max(-1, Math.min(index, this._items.length - 1))
    this.showChoice()
  }

  get value(): any {
    return this.values[this._selectedIndex]
  }

  private showChoice(): void {
    this.title = this._items[this._selectedIndex] ?? ''
    this.icon = this._icons[this._selectedIndex] ?? ''
  }

  override press(down: boolean): void {
    // The press itself closes an open list: the tap that follows must not open it again.
    if (down) this.wasOpen = this.selected
    super.press(down)
  }

  override tap(event: unknown): void {
    super.tap(event)
    if (!this.wasOpen) this.open()
  }

  override pageChanged(controller: Controller): void {
    super.pageChanged(controller)
    if (controller.name === 'button' && !this.selected && this.choices?.parent) root.hidePopup(this.choices)
  }

  private open(): void {
    const choices = this.choices ?? this.makeChoices()
    const list = choices?.getChild<UIList>('list_choose')
    if (!choices || !list) return
    choices.width = Math.max(choices.designWidth, this.width)
    list.dataSource = this._items
    list.selectedIndex = this._selectedIndex
    const last = list.getChildAt(Math.min(this._items.length, MOST_IN_VIEW) - 1)
    // Half a row more tells that there are others below.
    const rest = this._items.length > MOST_IN_VIEW ? 0.5 : 0
    choices.height += (last ? last.y + last.height * (1 + rest) : 0) - list.height
    list.scrollToView(this._selectedIndex)
    this.showOpen(true)
    this.placeOpen()
    stage.on('resize', this, this.placeOpen)
  }

  private placeOpen(): void {
    const { x, y } = this.placeFor(this.choices!)
    root.showPopup(this.choices!, x, y, () => {
      stage.off('resize', this, this.placeOpen)
      this.showOpen(false)
    })
  }

  private showOpen(open: boolean): void {
    this.selected = open
    const arrow = this.getController('arrow')
    if (arrow) arrow.selectedIndex = open ? 1 : 0
  }

  /** Below the box, or above it where there is no room. */
  private placeFor(choices: Component): Point {
    const place = root.displayObject.globalToLocal(
      this.displayObject.localToGlobal(new Point(0, this.height)),
    )
    if (place.y + choices.height > root.height) place.y -= this.height + choices.height
    return place.set(Math.max(0, Math.min(place.x, root.width - choices.width)), Math.max(0, place.y))
  }

  private makeChoices(): Component | undefined {
    this.choices = objectFactory.create(...CHOICES)
    const list = this.choices?.getChild<UIList>('list_choose')
    if (!list) return undefined
    list.m_listItemRender = (index, row: Component, text: string) => {
      row.title = text
      row.icon = this._icons[index] ?? ''
    }
    list.on(EventUI.CLICK_ITEM, this, this.choose)
    return this.choices
  }

  private choose(row: UIObject): void {
    this.selectedIndex = (row.parent as UIList).indexOfRow(row)
    root.hidePopup(this.choices)
    this.event(EventUI.STATE_CHANGED, this)
  }
}
