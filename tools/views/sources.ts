import { basename, dirname } from 'node:path'
import type { ComponentSource } from './vocabulary'

export interface SourceHome {
  file: string
  packageName: string
  name: string
}

const homes = new WeakMap<ComponentSource, SourceHome>()

export const isComponent = (value: unknown): value is ComponentSource =>
  typeof value === 'function' && 'tree' in value && 'options' in value

/** Where a component is written: `content/ui/<package>/<Component>.tsx`. Known once its file has been taken in. */
export const homeOf = (source: ComponentSource): SourceHome | undefined => homes.get(source)

/** Takes in the component of a file, which bears the file's name. */
export function takeIn(file: string, module: Record<string, unknown>): ComponentSource | undefined {
  const name = basename(file, '.tsx')
  const source = module[name]
  if (!isComponent(source)) return undefined
  homes.set(source, { file, packageName: basename(dirname(file)), name })
  return source
}
