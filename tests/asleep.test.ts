import { readFile } from 'node:fs/promises'
import { expect, test } from 'vitest'
import { buffClasses } from '../src/modules/battle/base/buff/buffClasses'
import { BuffType } from '../src/modules/battle/base/buff/buffTypes'
import { AttackerAttribute } from '../src/modules/battle/base/damage/steps'
import { EffectType } from '../src/modules/battle/base/skilleffect/effectTypes'
import { TowerAttribute } from '../src/modules/battle/base/tower/attributes'
import type { Column } from '../src/staticdata/columns'
import { CSVPveBuffData, CSVSkillEffectTableData } from '../src/staticdata/skills'
import { filesIn } from '../tools/building/cache'
import { columnReads } from '../tools/checks/columnReads'
import { comparedValues } from '../tools/checks/comparedValues'
import { maps } from '../tools/maps/entries'
import { contentRows } from '../tools/tables/build'

// A rule that no row of the content sets off doesn't exist for a player. This finds such rules; `content/asleep.txt` says
// why each may sleep. Whoever gives one a row strikes its line.

interface Table {
  readonly block: string
  readonly columns: Readonly<Record<string, Column>>
}

const files = import.meta.glob<Record<string, Table>>(['../src/staticdata/*.ts', '!**/*.test.ts'], {
  eager: true,
})
const tables = Object.values(files)
  .flatMap(file => Object.entries(file))
  .filter(([, { block, columns }]) => block && columns)

/** What clients tell each other in battles is left out. */
const messages = import.meta.glob<Record<string, new () => object>>(
  ['../src/modules/protocol/*.ts', '!**/fight.ts', '!**/*.test.ts'],
  { eager: true },
)

/** As the files of the battle name what a wave or a map may say. */
const FIELDS = /(?<=^ {2})\w+(?=\??: )|(?<=')add\w+/gm
const PROPERTIES = /(?<=(numberOf\(object, |properties\.get\()')\w+/g
const waves = import.meta.glob('../content/entries/named/*.ts', { eager: true, import: 'default' })

const rowsOf = new Map<string, Readonly<Record<string, unknown>>[]>()
for (const { table, rows } of contentRows())
  rowsOf.set(table.block, [...(rowsOf.get(table.block) ?? []), ...rows])

/** What the rows of a table have in a column; of lists, what stands in them. */
const valuesIn = ({ block, columns }: Table, column: string): Set<unknown> =>
  new Set(rowsOf.get(block)?.flatMap(row => row[column] ?? columns[column]?.read()))

interface Gain {
  readonly type?: number
  readonly value?: number
  readonly paramAttribute?: number
}

const isNothing = (value: unknown): boolean =>
  !value || (typeof value === 'object' && !Object.values(value).some(Boolean))
const isFilled = (table: Table, column: string): boolean =>
  [...valuesIn(table, column)].some(value => !isNothing(value))

function sleepingEffects(): string[] {
  const types = valuesIn(CSVSkillEffectTableData, 'type')
  return Object.entries(EffectType).flatMap(([name, type]) =>
    types.has(type) || name.startsWith('spare') ? [] : `effect ${name}`,
  )
}

function sleepingBuffs(): string[] {
  const types = valuesIn(CSVPveBuffData, 'type')
  const names = Object.fromEntries(Object.entries(BuffType).map(([name, type]) => [type, ` ${name}`]))
  return buffClasses()
    .flatMap(one => one.types)
    .flatMap(type => (types.has(type) ? [] : `buff ${type}${names[type] ?? ''}`))
}

/** Attributes that a hit asks for, and no row gives: `{ type, value }`, or `{ paramAttribute, ... }`. */
function sleepingAttributes(): string[] {
  const gains = [...rowsOf.values()].flat().flatMap(row => Object.values(row).flat()) as Gain[]
  const given = new Set(gains.map(gain => gain && (gain.paramAttribute ?? (gain.value && gain.type))))
  return Object.entries({ ...AttackerAttribute, ...TowerAttribute }).flatMap(([name, type]) =>
    given.has(type) ? [] : `attribute ${type} ${name}`,
  )
}

/** Fields of messages that the client reads and the server never names. */
async function sleepingFields(): Promise<string[]> {
  const [read, sent] = await Promise.all([wordsIn(['src/modules'], READ), wordsIn(['server'])])
  return Object.values(messages)
    .flatMap(Object.entries)
    .filter(([name]) => /^PTCL_[ST]_/.test(name))
    .flatMap(([name, Message]) =>
      Object.keys(new Message())
        .filter(field => read.has(field) && !sent.has(field))
        .map(field => `message ${name}.${field}`),
    )
}

/** Columns that code reads and no row fills, or that rows fill and nothing names. */
function sleepingColumns(read: ReadonlySet<string>, namesInCode: ReadonlySet<string>): string[] {
  return tables.flatMap(([name, table]) => {
    if (!rowsOf.get(table.block)?.length) return `${name} has no rows`
    return Object.entries(table.columns).flatMap(([column, { kind }]) => {
      if (kind === 'key') return []
      const isRead = read.has(`${name}.${column}`)
      if (!isFilled(table, column)) return isRead ? `${name}.${column} is never filled` : []
      return isRead || namesInCode.has(column) ? [] : `${name}.${column} is never read`
    })
  })
}

/** Values that code tells apart in a column, and no row has. */
async function sleepingValues(reads: Awaited<ReturnType<typeof columnReads>>): Promise<string[]> {
  const compared = await comparedValues(reads)
  return compared.flatMap(({ read, values }) => {
    const table = tables.find(([name]) => name === read.table)?.[1]
    if (!table || !isFilled(table, read.column)) return []
    const present = valuesIn(table, read.column)
    return values
      .filter(({ value }) => !present.has(value))
      .map(
        ({ value, name }) =>
          `${read.table}.${read.column} is never ${name === `${value}` ? name : `${value} ${name}`}`,
      )
  })
}

/** Names that a file of the battle looks for in waves or maps, and none of them has. */
async function neverSaid(kind: string, file: string, names: RegExp, entries: unknown): Promise<string[]> {
  const code = await readFile(`src/modules/battle/base/${file}`, 'utf8')
  const asked = new Set([...code.matchAll(names)].map(([name]) => name))
  const said = JSON.stringify(entries)
  return [...asked].filter(name => !said.includes(`"${name}":`)).map(name => `${kind} ${name}`)
}

/** A field that is read: `reply.rank`, or `{ rank } = reply`. */
const READ = /(?<=\.)\w+\b(?! = |\()|(?<=[{,]\s*)\w+(?=\s*[,}:])/g

async function wordsIn(folders: readonly string[], pattern = /\w+/g): Promise<Set<string>> {
  const paths = (await Promise.all(folders.map(filesIn))).flat()
  const code = paths.filter(
    path => /\.ts$/.test(path) && !/staticdata|guicode|protocol|\.test\.ts$/.test(path),
  )
  const texts = await Promise.all(code.map(path => readFile(path, 'utf8')))
  return new Set(texts.flatMap(text => text.match(pattern) ?? []))
}

test('every rule has a row that sets it off, or a reason to sleep', async () => {
  const reads = await columnReads()
  const readColumns = new Set(reads.map(({ table, column }) => `${table}.${column}`))
  const found = new Set([
    ...sleepingEffects(),
    ...sleepingBuffs(),
    ...sleepingAttributes(),
    ...(await sleepingFields()),
    ...sleepingColumns(readColumns, await wordsIn(['src', 'server'])),
    ...(await sleepingValues(reads)),
    ...(await neverSaid('wave', 'monster/spawnScript.ts', FIELDS, waves)),
    ...(await neverSaid('map', 'map/PveMapControl.ts', PROPERTIES, maps)),
  ])
  const listed: string[] = (await readFile('content/asleep.txt', 'utf8')).match(/(?<=^ {2})\S.*/gm) ?? []
  expect({
    'sleeps without a reason: give it a row, or say why in content/asleep.txt': [...found].filter(
      rule => !listed.includes(rule),
    ),
    'is awake: strike its line in content/asleep.txt': listed.filter(rule => !found.has(rule)),
  }).toEqual({
    'sleeps without a reason: give it a row, or say why in content/asleep.txt': [],
    'is awake: strike its line in content/asleep.txt': [],
  })
})
