import type { Component } from '../Component'

/** Behaviour for a plain component whose children bear agreed names: it finds them there and binds their events. */
export interface IComponentPlug {
  dataSource?: any
  resetComponent(component: Component): void
}

export type PlugClass<T extends IComponentPlug = IComponentPlug> = abstract new (...args: any[]) => T
