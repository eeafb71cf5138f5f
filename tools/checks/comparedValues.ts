import { readFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import { parseAst } from 'vite'
import type { ColumnRead } from './columnReads'

interface Node {
  readonly type: string
  readonly start: number
  readonly [field: string]: any
}

/** A number or text that code tells apart, and how the code calls it. */
export interface Named {
  readonly value: unknown
  readonly name: string
}

interface Source {
  readonly file: string
  readonly lines: readonly number[]
  readonly body: readonly Node[]
  /** By where the name of a property stands: what is around it. */
  readonly around: ReadonlyMap<number, Node>
}

/** What code compares the columns with: by `===`, by looking into a list of constants, or as the key of one. */
export async function comparedValues(
  reads: readonly ColumnRead[],
): Promise<{ read: ColumnRead; values: Named[] }[]> {
  const compared = []
  for (const read of reads) {
    const source = await sourceOf(read.file)
    const around = source?.around.get(source.lines[read.line - 1] + read.place - 1)
    const values = source && around ? await constantsIn(otherSideOf(around), source) : []
    if (values.length) compared.push({ read, values })
  }
  return compared
}

const sources = new Map<string, Promise<Source | undefined>>()

function sourceOf(file: string): Promise<Source | undefined> {
  if (!sources.has(file))
    sources.set(
      file,
      parse(file).catch(() => undefined),
    )
  return sources.get(file)!
}

async function parse(file: string): Promise<Source> {
  const text = await readFile(file, 'utf8')
  const { body } = parseAst(text, { lang: file.endsWith('x') ? 'tsx' : 'ts' }) as unknown as { body: Node[] }
  const around = new Map<number, Node>()
  const walk = (node: Node, parent: Node): void => {
    if (node.type === 'MemberExpression' && !node.computed) around.set(node.property.start, parent)
    // What wraps the column doesn't matter: `row?.type`, `row.type!`.
    const holder = /^(ChainExpression|TSNonNullExpression|ParenthesizedExpression)$/.test(node.type)
      ? parent
      : node
    for (const part of Object.values(node).flat()) if (part?.type) walk(part, holder)
  }
  for (const node of body) walk(node, node)
  const lines = [0, ...[...text.matchAll(/\n/g)].map(({ index }) => index + 1)]
  return { file, lines, body, around }
}

function otherSideOf(around: Node): Node | undefined {
  switch (around.type) {
    case 'BinaryExpression':
      return /^[!=]==?$/.test(around.operator)
        ? isConstant(around.left)
          ? around.left
          : around.right
        : undefined
    case 'MemberExpression':
      return around.computed ? { type: 'Keys', start: 0, of: around.object } : undefined
    case 'CallExpression':
      return /^(includes|has|get)$/.test(around.callee.property?.name) ? around.callee.object : undefined
    case 'SwitchStatement':
      return { type: 'ArrayExpression', start: 0, elements: around.cases.map((one: Node) => one.test) }
  }
  return undefined
}

const isConstant = (node: Node): boolean =>
  node.type === 'Literal' || /^[A-Z]/.test((node.type === 'MemberExpression' ? node.object : node).name ?? '')

async function constantsIn(node: Node | null | undefined, source: Source, name?: string): Promise<Named[]> {
  const inAll = async (nodes: readonly (Node | null)[]) =>
    (await Promise.all(nodes.map(one => constantsIn(one, source)))).flat()
  switch (node?.type) {
    case 'Literal':
      return [{ value: node.value, name: name ?? String(node.value) }]
    case 'UnaryExpression':
      return node.operator === '-'
        ? [{ value: -node.argument.value, name: name ?? `-${node.argument.value}` }]
        : []
    case 'TSAsExpression':
    case 'TSSatisfiesExpression':
    case 'ParenthesizedExpression':
      return constantsIn(node.expression, source, name)
    case 'ArrayExpression':
      return inAll(node.elements)
    case 'SpreadElement':
      return constantsIn(node.argument, source)
    case 'NewExpression':
      return node.callee.name === 'Set' ? inAll(node.arguments) : []
    case 'Identifier': {
      const declared = await declarationOf(node.name, source)
      return declared ? constantsIn(declared.node, declared.source, name ?? node.name) : []
    }
    case 'MemberExpression': {
      const declared = node.object.type === 'Identifier' && (await declarationOf(node.object.name, source))
      const member = declared && propertiesOf(declared.node).find(one => one.key.name === node.property.name)
      return member
        ? constantsIn(member.value, declared.source, `${node.object.name}.${node.property.name}`)
        : []
    }
    case 'Keys': {
      const declared = node.of.type === 'Identifier' && (await declarationOf(node.of.name, source))
      if (!declared) return []
      const keys = propertiesOf(declared.node).filter(one => one.computed || one.key.type === 'Literal')
      const found = await Promise.all(keys.map(one => constantsIn(one.key, declared.source)))
      return found.flat().map(one => ({ ...one, name: `${node.of.name}[${one.name}]` }))
    }
  }
  return []
}

function propertiesOf(node: Node): readonly Node[] {
  const object = /^TS(As|Satisfies)Expression$/.test(node.type) ? node.expression : node
  if (object.type !== node.type) return propertiesOf(object)
  return object.type === 'ObjectExpression'
    ? object.properties.filter((one: Node) => one.type === 'Property')
    : []
}

/** Of a constant at the top of a file, or of the one that it comes from. */
async function declarationOf(
  name: string,
  source: Source,
): Promise<{ node: Node; source: Source } | undefined> {
  for (const statement of source.body) {
    const declaration = statement.declaration ?? statement
    const found = declaration.declarations?.find((one: Node) => one.id.name === name)
    if (found?.init) return { node: found.init, source }
    const imported = statement.specifiers?.find((one: Node) => one.local?.name === name)
    if (statement.type === 'ImportDeclaration' && imported) {
      const path: string = statement.source.value
      const from = path.startsWith('.') ? join(dirname(source.file), path) : path.replace(/^@\//, 'src/')
      const other = await sourceOf(`${from}.ts`)
      return other && declarationOf(imported.imported?.name ?? name, other)
    }
  }
  return undefined
}
