import type { Component } from './Component'
import type { IComponentPlug, PlugClass } from './uikit_extension_core/IComponentPlug'
import type { UIList } from './uikit_extension_core/UIList'

const nothing = (): void => {}

/** Stands in for a plug that an object lacks: takes every call and every value, and does nothing. */
const defaultPlug: any = new Proxy(
  {},
  { get: (_, key) => (typeof key === 'string' && key !== 'then' ? nothing : undefined), set: () => true },
)

/** What the game hangs on every UI object: a data source, the callbacks of a list, component plugs. */
export class GObjectBase {
  /** Called by a list for every row: index, row, the row's record. */
  m_listItemRender: ((index: number, item: any, record: any) => void) | undefined | null
  /** Gives a list the address of the row component for an index and its record. */
  m_listItemProvider: ((index: number, record: any) => string | undefined | null) | undefined | null

  private source: any
  private plugs: IComponentPlug[] | undefined

  get dataSource(): any {
    return this.source
  }
  set dataSource(value: any) {
    this.source = value
  }

  get asUIList(): UIList {
    return this as unknown as UIList
  }

  /** Makes a plug, lets it find its children in this object, and keeps it. */
  createComponentPlug<T extends IComponentPlug>(plugClass: new () => T): T {
    const plug = new plugClass()
    plug.resetComponent(this as unknown as Component)
    this.plugs ??= []
    this.plugs.push(plug)
    return plug
  }

  /** The first plug of a class; without one, a plug on which every call does nothing. */
  getComponentPlug<T extends IComponentPlug>(plugClass: PlugClass<T>): T {
    return (this.plugs?.find(plug => plug instanceof plugClass) as T | undefined) ?? defaultPlug
  }
}
