import { readdirSync, readFileSync } from 'node:fs'
import type { ChildEntry, ComponentEntry } from '../../src/uikit/format'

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

type Register = Record<string, RegisterEntry>

/** Read once a run. */
const registers = new Map<string, Register>(
  readdirSync(FOLDER).map(file => [file.slice(0, -5), JSON.parse(readFileSync(`${FOLDER}/${file}`, 'utf8'))]),
)

export const registeredPackages = (): string[] => [...registers.keys()]

export const registerOf = (packageName: string): Register => registers.get(packageName) ?? {}

/** The register tells buttons and bars apart, which are all components; a rich text does what a text does. */
const isKind = (kind: ChildEntry['kind'], wanted: string): boolean =>
  kind === wanted ||
  (kind === 'richtext' && wanted === 'text') ||
  (kind === 'component' && !ELEMENTS.has(wanted))

const ELEMENTS = new Set('text richtext input image loader graph list movieclip group'.split(' '))

/** What a view lacks of its entry, one line each. It may have more. */
export function lacking(view: ComponentEntry, entry?: RegisterEntry): string[] {
  if (!entry) return []
  const missing: string[] = []
  const children = new Map(view.children.map(child => [child.name, child]))
  for (const { name, kind } of entry.children) {
    const child = children.get(name)
    if (!child) missing.push(`lacks the ${kind} "${name}"`)
    else if (!isKind(child.kind, kind)) missing.push(`"${name}" is a ${child.kind}, not a ${kind}`)
  }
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
