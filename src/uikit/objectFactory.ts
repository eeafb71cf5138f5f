import { report } from '@/engine/report'
import type { Component } from './Component'
import type { ChildEntry, ComponentType } from './format'
import { addressOf, findComponent } from './packages'
import type { UIObject } from './UIObject'

type ObjectClass = new () => UIObject
type ComponentClass = new () => Component
type Kind = ChildEntry['kind'] | ComponentType

const kinds = new Map<Kind, ObjectClass>()
const bound = new Map<string, ComponentClass>()

/**
 * Makes the objects of views. It knows no class itself: the kit's own plug in from `kinds.ts`, the game's by
 * the bindings, which must stand before the first view is made.
 */
export const objectFactory = {
  bindKind(kind: Kind, objectClass: ObjectClass): void {
    kinds.set(kind, objectClass)
  },

  /** The class of the component at an address, wherever it is placed. */
  bindClass(url: string, componentClass: ComponentClass): void {
    bound.set(url, componentClass)
  },

  /** Makes the component at an address; nothing when there is none. */
  createByUrl(url: string | undefined | null): Component | undefined {
    const entry = url ? findComponent(url) : undefined
    if (!url || !entry) {
      report.note(`no component at "${url}"`)
      return undefined
    }
    const componentClass = bound.get(url) ?? (kinds.get(entry.type) as ComponentClass)
    const made = new componentClass()
    made.construct(entry, url)
    return made
  },

  /** Makes a component by the names of its package and itself. */
  create(packageName: string, itemName: string): Component | undefined {
    return objectFactory.createByUrl(addressOf(packageName, itemName))
  },

  /** Makes a child as a view declares it, not yet set up. */
  createChild(entry: ChildEntry): UIObject {
    if (entry.kind === 'component') {
      const made = objectFactory.createByUrl(entry.of)
      if (made) return made
    }
    return new (kinds.get(entry.kind)!)()
  },
}
