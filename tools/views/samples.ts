import { addressOfSource } from './compile'
import type { Findings } from './findings'
import { address, pictureId } from './ids'
import type { Pictures } from './pictures'
import { layoutOf } from './sizes'
import { isComponent } from './sources'
import type { Item } from './tree'
import type { ComponentSource, Picture, Sample } from './vocabulary'

/** What the gallery puts where the game's code will write. No part of the package. */
export interface PackageSamples {
  /** By address of the component. */
  components: Record<string, ComponentSamples>
  /** Pictures that only samples show, by item id of the package `<name>_samples`. */
  pictures: Record<string, Picture>
}

export interface ComponentSamples {
  /** By child name. */
  children: Record<string, unknown>
  /** What the component shows as a whole; several stand side by side. */
  samples: Sample[]
}

/** What a sample says of the component itself. */
const OWN = new Set(['pages', 'of', 'value', 'max'])

export const SAMPLE_PICTURE = 'picture:'

export function samplesOf(
  packageName: string,
  sources: ReadonlyMap<string, ComponentSource>,
  pictures: Pictures,
  findings: Findings,
): PackageSamples {
  const all: PackageSamples = { components: {}, pictures: {} }
  const plain = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.map(plain)
    if (isComponent(value)) return addressOfSource(value)
    if (!value || typeof value !== 'object') return value
    if ('svg' in value) return SAMPLE_PICTURE + pictureAddress(value as Picture)
    return Object.fromEntries(Object.entries(value).map(([name, one]) => [name, plain(one)]))
  }
  const pictureAddress = (picture: Picture): string => {
    const known = pictures.find(picture)
    if (known) return known
    const id = pictureId(picture.key)
    all.pictures[id] = picture
    return address(`${packageName}_samples`, id)
  }
  for (const [file, source] of sources) {
    findings.file = file
    const names = new Set<string>()
    const children: Record<string, unknown> = {}
    const walk = (item: Item) => {
      const { name, sample } = item.props
      if (name) names.add(name)
      if (name && sample !== undefined) children[name] = plain(sample)
      item.children.forEach(walk)
    }
    layoutOf(source).items.forEach(walk)
    const samples = [source.options.sample ?? []].flat()
    for (const name of samples.flatMap(Object.keys))
      if (!OWN.has(name) && !names.has(name)) findings.error(`its sample fills "${name}", which is no child`)
    all.components[addressOfSource(source)!] = { children, samples: plain(samples) as Sample[] }
  }
  return all
}
