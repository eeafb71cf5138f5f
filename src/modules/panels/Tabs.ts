import { showRedPoint } from '@/common/scene/showRedPoint'
import type { Inner, ViewControl } from '@/common/scene/ViewControl'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import type { UI_TabCommon } from '@/guicode/viewuicode/basic_component'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { isLedTo } from '@/modules/item_datas/unclaimed'
import type { Button } from '@/uikit/Button'
import type { Component } from '@/uikit/Component'
import type { Controller } from '@/uikit/Controller'
import { riseIn, riseWithTab } from '@/uikit/riseIn'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import type { PartControl } from './PartControl'
import { shareBar } from './shareBar'

export interface Tab {
  /** Its button in the view; or else its title and picture in the list of tabs. */
  readonly button?: Button
  readonly title?: WordKey
  readonly icon?: string
  /** What is shown while the tab is open. */
  readonly part?: PartControl
  /** Whether the tab is there at all. */
  wanted?(): unknown
  /** Asked at a tap. A hook that says no also tells the player why. */
  mayOpen?(): boolean
  /** It bears a lock. `mayOpen` tells at a tap why. */
  isShut?(): unknown
  /** What can be claimed on it. It has a red point for that, and whoever is led to one of these comes to this tab. */
  prizes?(): readonly Drop[]
  /** What else it has a red point for. */
  redPoint?(): unknown
  /** The player has come to this tab. */
  opened?(): void
}

interface Holders<Key extends string> {
  /** Gets a row for each tab that is wanted. */
  readonly list?: UIList<UI_TabCommon>
  /** The rows share the list's whole width. */
  readonly fillsWidth?: boolean
  /** Stands on the page that has the open tab's name. */
  readonly pages?: Controller<Key>
}

const isLit = ({ redPoint, prizes }: Tab): boolean => !!(redPoint?.() || prizes?.().length)

/** The tabs of a panel. Made in `initOnceWhenOnShow`; from then on they are drawn with their host, which asks `current`. */
export class Tabs<Key extends string> implements Inner {
  private readonly keys: Key[]
  private chosen: Key | undefined
  private shown: Key | undefined

  constructor(
    private readonly host: ViewControl<Component>,
    private readonly tabs: Readonly<Record<Key, Tab>>,
    private readonly holders: Holders<NoInfer<Key>> = {},
  ) {
    this.keys = Object.keys(tabs) as Key[]
    for (const key of this.keys) tabs[key].button?.onClick(this, this.tapped, [key])
    host.addInner(this)
  }

  /**
   * The tab that was chosen last; while that one is not wanted, its neighbour: the next one, or else the last.
   * Whoever has come to a neighbour stays there, also when a nearer one appears.
   */
  get current(): Key {
    const { wanted, keys, chosen, shown } = this
    if (shown && chosen && !wanted.includes(chosen) && wanted.includes(shown)) return shown
    const from = chosen ? keys.indexOf(chosen) : 0
    return wanted.find(key => keys.indexOf(key) >= from) ?? wanted.at(-1) ?? keys[0]
  }

  open(key: Key): void {
    this.chosen = key
    this.host.redraw()
  }

  /** For a panel that opens: on the first tab with a red point, so that what waits there is seen; or else on this one. */
  openLit(key: Key): void {
    this.open(this.wanted.find(each => isLit(this.tabs[each])) ?? key)
  }

  onShown(): void {
    // Wherever the panel was to open: whoever comes for a prize is to see it.
    if (!this.shown)
      this.chosen = this.wanted.find(key => isLedTo(this.tabs[key].prizes?.() ?? [])) ?? this.chosen
    const { tabs, holders, current, wanted } = this
    if (this.shown !== current) this.turnTo(current)
    if (holders.pages) holders.pages.page = current
    holders.list?.fill(wanted, (button, key) => this.drawRow(button, key))
    if (holders.list && holders.fillsWidth) shareBar(holders.list)
    if (holders.list) holders.list.selectedIndex = wanted.indexOf(current)
    for (const key of this.keys) {
      const { button, part } = tabs[key]
      if (part) part.view.visible = part === tabs[current].part
      if (!button) continue
      button.visible = wanted.includes(key)
      button.selected = key === current
      showRedPoint(button, isLit(tabs[key]))
    }
    tabs[current].part?.onShown()
  }

  onClosed(): void {
    if (this.shown !== undefined) this.tabs[this.shown].part?.onClosed()
    this.shown = undefined
  }

  private get wanted(): Key[] {
    return this.keys.filter(key => !this.tabs[key].wanted || this.tabs[key].wanted())
  }

  private turnTo(key: Key): void {
    const { view } = this.host
    const { part } = this.tabs[key]
    if (this.shown !== undefined && part) riseIn(part.view)
    else if (this.shown !== undefined) {
      // Lists that several tabs share now hold other rows. A part has lists of its own.
      view.rewind()
      riseWithTab(view, this.holders.list)
    }
    this.onClosed()
    this.shown = key
    this.tabs[key].opened?.()
  }

  private drawRow(button: UI_TabCommon, key: Key): void {
    const { title, icon = '', isShut } = this.tabs[key]
    button.name = `tab_${key}`
    button.title = title ? word(title) : ''
    button.icon = icon
    button.selected = key === this.current
    button.c_lock.pageIf('locked', isShut?.())
    button.setClick(this, this.tapped, [key])
    showRedPoint(button, isLit(this.tabs[key]))
  }

  /** A button selects itself at a tap, so a refusal is drawn too. */
  private tapped(key: Key): void {
    this.open(this.tabs[key].mayOpen?.() === false ? this.current : key)
  }
}
