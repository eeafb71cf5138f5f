import type { ChildEntry, ComponentEntry, PackageFile } from '../../src/uikit/format'
import { address } from './ids'

/** Classes of the kit by kind of child or component. */
const KIT: Record<Exclude<ChildEntry['kind'], 'component'> | ComponentEntry['type'], string> = {
  text: 'TextField',
  richtext: 'RichText',
  input: 'TextInput',
  image: 'ImageView',
  loader: 'LoaderBase',
  graph: 'GraphHolder',
  list: 'uikit_extension_core/UIList',
  movieclip: 'MovieClip',
  group: 'Group',
  component: 'Component',
  button: 'Button',
  label: 'Label',
  progress: 'ProgressBar',
  slider: 'Slider',
  combo: 'ComboBox',
}

export interface ViewName {
  packageName: string
  name: string
}

/** The typed classes of a package's views, for the game's code. */
export function classesOf(file: PackageFile, viewAt: (url: string) => ViewName): string {
  const imports = new Set<string>()
  const kit = (kind: keyof typeof KIT, value = false) => {
    const name = KIT[kind].split('/').at(-1)!
    imports.add(`import ${value ? '' : 'type '}{ ${name} } from '@/uikit/${KIT[kind]}'`)
    return name
  }
  const typeOf = (child: ChildEntry): string => {
    if (child.kind === 'list' && child.of) return `${kit('list')}<${classAt(child.of)}>`
    return child.kind === 'component' ? classAt(child.of) : kit(child.kind)
  }
  const classAt = (url: string): string => {
    const { packageName, name } = viewAt(url)
    if (packageName === file.name) return `UI_${name}`
    imports.add(`import type * as ${packageName} from './${packageName}'`)
    return `${packageName}.UI_${name}`
  }
  const classes = Object.entries(file.components).map(([id, view]) => {
    const members = view.children.flatMap(child =>
      child.name ? [[member('m_', child.name), typeOf(child)]] : [],
    )
    for (const { name, pages } of view.controllers ?? [])
      members.push([member('c_', name), `Controller<${oneOf(pages)}>`])
    for (const { name } of view.transitions ?? []) members.push([member('t_', name), 'Transition'])
    const base = kit(view.type, true)
    return [
      `export const UI_${view.name} = /* @__PURE__ */ viewClass<UI_${view.name}>('${address(file.name, id)}', ${base})`,
      `export interface UI_${view.name} extends ${base} {`,
      ...members.map(([name, type]) => `  ${name}: ${type}`),
      '}',
    ].join('\n')
  })
  const text = classes.join('\n\n')
  for (const name of ['Controller', 'Transition'])
    if (new RegExp(`: ${name}\\b`).test(text)) imports.add(`import type { ${name} } from '@/uikit/${name}'`)
  const values = new Set([...imports].filter(line => !line.startsWith('import type')))
  // A class that is extended is imported once, as a value.
  const lines = [...imports].filter(line => !values.has(line.replace('import type', 'import')))
  return [
    '// Written by the view compiler.',
    "import { viewClass } from '@/uikit/viewClass'",
    ...[...lines, ...values].sort(),
    '',
    text,
    '',
  ].join('\n')
}

const oneOf = (pages: readonly string[]): string =>
  [...new Set(pages)].map(page => JSON.stringify(page)).join(' | ') || 'never'

const member = (prefix: string, name: string): string => (name.startsWith(prefix) ? name : prefix + name)
