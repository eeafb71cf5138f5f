import { existsSync, readdirSync, readFileSync } from 'node:fs'
import type { ComponentEntry } from '../../src/uikit/format'

/** What the game's code asks of a view. */
export interface RegisterEntry {
  use: string
  /** Its address, where code knows it by heart. */
  url?: string
  children: { name: string; kind: string }[]
  controllers: { name: string; pages: string[] }[]
  transitions: { name: string; labels: string[] }[]
}

const FOLDER = 'content/ui/register'

export const registeredPackages = (): string[] => readdirSync(FOLDER).map(file => file.slice(0, -5))

export function registerOf(packageName: string): Record<string, RegisterEntry> {
  const file = `${FOLDER}/${packageName}.json`
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {}
}

/** What a view lacks of its entry, one line each. It may have more. */
export function lacking(view: ComponentEntry, entry?: RegisterEntry): string[] {
  if (!entry) return []
  const missing: string[] = []
  const children = new Map(view.children.map(child => [child.name, child]))
  for (const { name, kind } of entry.children)
    if (!children.has(name)) missing.push(`lacks the ${kind} "${name}"`)
  const controllers = new Map(view.controllers?.map(one => [one.name, one]))
  for (const { name, pages } of entry.controllers) {
    const count = controllers.get(name)?.pages.length
    if (count === undefined) missing.push(`lacks the controller "${name}" with ${pages.length} pages`)
    else if (count < pages.length)
      missing.push(`controller "${name}" has ${count} pages, not ${pages.length}: ${pages.join(', ')}`)
  }
  for (const { name, labels } of entry.transitions) {
    const steps = view.transitions?.find(one => one.name === name)?.steps
    if (!steps) missing.push(`lacks the transition "${name}"`)
    const known = new Set(steps?.flatMap(step => [step.label, step.endLabel]))
    for (const label of labels)
      if (!known.has(label)) missing.push(`transition "${name}" lacks the label "${label}"`)
  }
  return missing
}
