import { mkdir, writeFile } from 'node:fs/promises'
import { join, resolve } from 'node:path'
import type { ComponentEntry, PackageFile } from '../../src/uikit/format'
import { writeAtlas } from '../atlas/atlas'
import { SCALE } from '../atlas/render'
import { classesOf, type ViewName } from './classes'
import { addressOfSource, Compiler } from './compile'
import { Findings } from './findings'
import { packageId, packageIdIn } from './ids'
import { Pictures } from './pictures'
import { lacking, registerOf } from './register'
import { type PackageSamples, samplesOf } from './samples'
import { takeIn } from './sources'
import type { ComponentSource } from './vocabulary'

export interface Built {
  findings: Findings
  file: PackageFile
  samples: PackageSamples
  /** Keys of the words that its texts show. */
  words: string[]
  /** Item ids of the pictures that it takes from the common package. */
  borrowed: string[]
  /** Ids of the packages whose components or pictures it shows, its own included. */
  uses: string[]
}

/** The package whose pictures all others share. */
export const COMMON = 'basic_component'

export interface Task {
  name: string
  /** Its sources, and those of all components that they use. */
  own: string[]
  used: string[]
  /** Folder of the content server's files. */
  out: string
  /** Item ids of the pictures of the common package. */
  common: string[]
}

/** Compiles a package; writes package file, atlas pages and classes unless something is wrong. */
export async function buildPackage({ name, own, used, out, common }: Task): Promise<Built> {
  const findings = new Findings()
  const names = new Map<string, ViewName>()
  const sources = new Map<string, ComponentSource>()
  for (const path of [...own, ...used]) {
    findings.file = path
    const source = takeIn(path, await import(/* @vite-ignore */ resolve(path)))
    if (!source) {
      findings.error('exports no component of its name')
      continue
    }
    const [, , packageName, file] = path.split('/')
    names.set(addressOfSource(source)!, { packageName, name: file.slice(0, -4) })
    if (own.includes(path)) sources.set(path, source)
  }
  const pictures = new Pictures(name, { packageName: COMMON, ids: new Set(common) })
  const words = new Set<string>()
  const components: Record<string, ComponentEntry> = {}
  const register = registerOf(name)
  for (const [path, source] of sources) {
    findings.file = path
    const url = addressOfSource(source)!
    const view = new Compiler(source, pictures, findings, words).compile(names.get(url)!.name)
    components[url.slice(13)] = view
    for (const text of register[view.name] ? lacking(view, register[view.name]) : []) findings.error(text)
  }
  const file: PackageFile = { id: packageId(name), name, atlas: [], scale: SCALE, pictures: {}, components }
  const uses = [
    ...new Set(
      JSON.stringify(file.components)
        .match(/ui:\/\/\w{8}/g)
        ?.map(packageIdIn),
    ),
    file.id,
  ]
  const samples = samplesOf(name, sources, pictures, findings)
  if (!findings.errors.length) {
    const gui = join(out, 'gui')
    await mkdir(gui, { recursive: true })
    const atlas = await writeAtlas(pictures.own, gui, name)
    Object.assign(file, { atlas: atlas.pages, pictures: atlas.pictures })
    await writeFile(join(gui, `${name}.fui`), JSON.stringify(file))
    await mkdir(CLASSES, { recursive: true })
    await writeFile(
      join(CLASSES, `${name}.ts`),
      classesOf(file, url => names.get(url)!),
    )
  }
  return {
    findings,
    file,
    samples,
    words: [...words],
    borrowed: [...pictures.borrowed],
    uses: [...new Set(uses)],
  }
}

export const CLASSES = 'src/guicode/viewuicode'
