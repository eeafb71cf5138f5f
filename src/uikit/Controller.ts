import { Dispatcher } from '@/engine/Dispatcher'
import type { Component } from './Component'
import { EventUI } from './EventUI'
import type { ControllerEntry } from './format'

/**
 * Keeps a component on one of several named pages, which decide how its children look. Every real change
 * fires "fui_state_changed" at once, whoever made it; a handler may change the page again.
 */
export class Controller<Page extends string = string> extends Dispatcher {
  readonly name: string
  private readonly pages: readonly string[]
  private index: number

  constructor(
    entry: ControllerEntry,
    private readonly owner?: Component,
  ) {
    super()
    this.name = entry.name
    this.pages = entry.pages
    this.index = entry.pages.length ? 0 : -1
  }

  get pageCount(): number {
    return this.pages.length
  }

  /** Values outside the pages are clamped; -1 without pages. */
  get selectedIndex(): number {
    return this.index
  }
  set selectedIndex(value: number) {
    const index = Math.min(Math.max(Math.trunc(value) || 0, 0), this.pages.length - 1)
    if (index === this.index) return
    this.index = index
    this.owner?.pageChanged(this)
    this.event(EventUI.STATE_CHANGED, this)
  }

  /** The open page. A view's class knows the names, so a wrong one does not compile. */
  get page(): Page {
    return this.selectedPage as Page
  }
  set page(name: Page) {
    this.selectedPage = name
  }

  /** For two pages: opens this one while the condition holds, and else the other. */
  pageIf(name: Page, condition: unknown): void {
    const place = this.pages.indexOf(name)
    this.selectedIndex = condition ? place : Number(place === 0)
  }

  /** For names that come from data. A name that does not exist opens page 0: ask `hasPage` to keep the page then. */
  get selectedPage(): string {
    return this.pages[this.index] ?? ''
  }
  set selectedPage(name: string | number) {
    this.selectedIndex = this.pages.indexOf(String(name))
  }

  hasPage(name: string | number): boolean {
    return this.pages.includes(String(name))
  }
}
