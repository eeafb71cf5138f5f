import { Component } from './Component'
import { objectFactory } from './objectFactory'

/** Rows that wait to be used again, by their addresses. They are as their last use left them. */
export class RowPool {
  private readonly waiting = new Map<string, Component[]>()

  /** A row of the component at an address; nothing when there is no such component. */
  take(address: string): Component | undefined {
    return this.waiting.get(address)?.pop() ?? objectFactory.createByUrl(address)
  }

  /** Holds the place of an index that has no row: without size, never seen. */
  takeEmpty(): Component {
    const known = this.waiting.get('')?.pop()
    if (known) return known
    const empty = new Component()
    empty.visible = false
    return empty
  }

  give(row: Component): void {
    const same = this.waiting.get(row.resourceUrl)
    if (same) same.push(row)
    else this.waiting.set(row.resourceUrl, [row])
  }
}
