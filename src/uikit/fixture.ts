import type { Component } from './Component'
import type { ChildEntry, ComponentEntry, PackageFile } from './format'
import { objectFactory } from './objectFactory'
import { registerPackage } from './packages'
import './UIPackage'

type EntryByKind = { [E in ChildEntry as E['kind']]: E }

let packages = 0

/** For tests: a child with what most don't care about filled in. */
export const child = <K extends ChildEntry['kind']>(
  kind: K,
  name: string,
  more: Partial<EntryByKind[K]> = {},
): ChildEntry => ({ kind, name, place: [0, 0, 10, 10], ...more }) as unknown as ChildEntry

/** For tests: registers a package of components, as their item ids and names, and gives its id. */
export function fixturePackage(
  components: Record<string, Partial<ComponentEntry>>,
  pictures: PackageFile['pictures'] = {},
): string {
  const id = `f${String(packages++).padStart(7, '0')}`
  const entries = Object.entries(components).map(([name, entry]) => [
    name,
    { name, type: 'component', size: [100, 100], children: [], ...entry },
  ])
  const file = {
    id,
    name: id,
    atlas: ['page.png'],
    scale: 1,
    pictures,
    components: Object.fromEntries(entries),
  }
  registerPackage(file as PackageFile, 'resource/gui/')
  return id
}

/** For tests: makes one component from its description. */
export function fixture<T extends Component = Component & Record<string, any>>(
  entry: Partial<ComponentEntry>,
): T {
  return objectFactory.create(fixturePackage({ View: entry }), 'View') as T
}
