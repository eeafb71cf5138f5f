import {
  type Field,
  fieldsOf,
  flag,
  int,
  int64,
  type Kind,
  real,
  type Structure,
  text,
} from '@/modules/protocol/data/struct'
import { HashMap } from '@/utils/HashMap'
import { Int64 } from '@/utils/Int64'
import type { TableRows } from '../../content/rows'
import type { Dice } from '../../server/dice'

/** What no client of ours would say. */
const WILD = {
  number: [-1, 0, 1, 0.5, 99, -1000, 2 ** 31, -(2 ** 31), 1e12, 2 ** 52, -(2 ** 52)],
  string: ['', ' ', '-1', '1,2,3', '{}', '[b]<i>%s$&', '__proto__', 'constructor', '\0', 'long '.repeat(300)],
  object: [new Int64(), new Int64(1), new Int64(2 ** 32 - 1, 2 ** 32 - 1)],
  boolean: [true, false],
}
type Type = keyof typeof WILD

const TYPES = new Map<Kind, Type>([
  [int, 'number'],
  [real, 'number'],
  [text, 'string'],
  [int64, 'object'],
  [flag, 'boolean'],
])

const REMEMBERED = 200

type Row = Record<string, unknown>

/** By column, in small letters: the rows of all tables that have it. An exchange group's `id` is also a `groupid`. */
const rowsWith = new Map<string, Record<string, unknown>[]>()
const tables = import.meta.glob<Record<string, TableRows>>('../../content/tables/**/*.ts', { eager: true })
for (const { table, rows = [] } of Object.values(tables).flatMap(Object.values<TableRows>))
  for (const written of rows) {
    const words = table.name.replace('TableData', '').split(/(?=[A-Z])/)
    const names = words.map((_, at) => [`${words.slice(at).join('')}id`, written.id])
    const cells = [...(written.id ? names : []), ...Object.entries(written)]
    const row = Object.fromEntries(cells.map(([name, value]) => [String(name).toLowerCase(), value]))
    for (const name of Object.keys(row)) {
      if (!rowsWith.has(name)) rowsWith.set(name, [])
      rowsWith.get(name)!.push(row)
    }
  }

/** What a row has for a field. A list of `exchangeIDs` has one for each `exchangeID`. */
function cellsOf(row: Record<string, unknown>, name: string): unknown[] {
  const key = name.toLowerCase()
  return [row[key] ?? row[`${key}s`] ?? []].flat()
}

/**
 * Makes up what a client could say, from the declarations alone: mostly what fits, since the tables and the server's own
 * words have it under the same names, and now and then what no client would say.
 */
export class Forger {
  /** By type and name of a field. */
  private readonly heard = new Map<string, unknown[]>()

  /** How often a field of the request at hand is what no client would say. */
  private wildness = 0
  /** And how often it is what the row says. */
  private faith = 0
  private readonly fields = new Map<Structure, Field[]>()
  /** Whom most long numbers mean. Empty: anybody and anything. */
  present: readonly Int64[] = []

  constructor(private readonly dice: Dice) {}

  /** Remembers what the server has told. */
  learn(value: unknown, name = ''): void {
    if (value instanceof HashMap) this.learn([...value.keys, ...value.values], name)
    else if (Array.isArray(value)) for (const each of value) this.learn(each, name)
    else if (value instanceof Int64 || typeof value !== 'object') this.remember(value, name)
    else for (const [key, each] of Object.entries(value ?? {})) this.learn(each, key)
  }

  /** What a request carries. */
  request(structure: Structure): Record<string, unknown> {
    this.wildness = this.dice.next() < 0.3 ? 0.4 : 0
    this.faith = this.dice.anyOf([0.3, 0.95])
    return this.of(structure)
  }

  /** At most so many of the requests that a client of ours could make, as far as the rows know what it may ask for. */
  all(structure: Structure, most: number): Record<string, unknown>[] {
    const fields = this.fieldsOf(structure).filter(({ of }) => of)
    const first = fields[0]?.name.toLowerCase()
    const rows = [...new Set(fields.flatMap(({ name }) => rowsWith.get(name.toLowerCase()) ?? []))]
    const known = (row: Row): number => fields.filter(({ name }) => cellsOf(row, name).length).length
    const best = rows.reduce((sum, row) => Math.max(sum, known(row)), 0)
    // A row may have other names for the fields that follow the first.
    const heads = rows.map(row => ({ [first]: row[first] }))
    const made = new Map<string, Record<string, unknown>>()
    for (const row of rows.length ? [...rows.filter(row => known(row) === best), ...heads] : [{}]) {
      let requests: Record<string, unknown>[] = [{}]
      for (const field of fields) {
        const values = this.valuesOf(field, row)
        requests = requests.flatMap(each => values.map(value => ({ ...each, [field.name]: value })))
      }
      for (const each of requests) made.set(JSON.stringify(each), each)
    }
    return this.dice.someOf([...made.values()], most)
  }

  private valuesOf(field: Field, row: Row): unknown[] {
    const type = TYPES.get(field.of!)
    const cells = cellsOf(row, field.name).filter(cell => typeof cell === type && type !== 'object')
    const small = { boolean: [true, false], number: [0, 1, 2, 3] }[type as string]
    if (!cells.length && !small) return [this.valueOf(field, row)]
    const values = cells.length ? cells : small!
    return field.rows ? values.map(value => [value]) : values
  }

  private fieldsOf(structure: Structure): Field[] {
    if (!this.fields.has(structure)) this.fields.set(structure, fieldsOf(structure))
    return this.fields.get(structure)!
  }

  private of(structure: Structure): Record<string, unknown> {
    const fields = this.fieldsOf(structure)
    // What belongs together, as an event and its prize, stands in one row.
    const known = fields.flatMap(({ name }) => [rowsWith.get(name.toLowerCase()) ?? []])
    const some = known.length
      ? Array.from({ length: 8 }, () => this.dice.anyOf(this.dice.anyOf(known)) ?? {})
      : []
    const fitting = (row: Record<string, unknown>): number =>
      fields.filter(({ name }) => cellsOf(row, name).length).length
    const row = some.reduce((best, each) => (fitting(each) > fitting(best) ? each : best), {})
    return Object.fromEntries(fields.map(field => [field.name, this.valueOf(field, row)]))
  }

  private remember(value: unknown, name: string): void {
    const key = `${typeof value} ${name.toLowerCase()}`
    const values = this.heard.get(key) ?? []
    this.heard.set(key, values)
    values[values.length < REMEMBERED ? values.length : this.dice.between(0, REMEMBERED - 1)] = value
  }

  private valueOf({ name, of, rows: many, by }: Field, row: Record<string, unknown>): unknown {
    const { dice } = this
    if (!of) return null
    if (!many) return this.single(of, name, row)
    const isLong = TYPES.has(of) && dice.next() < 0.02
    const length = isLong ? 300 : dice.between(0, 4)
    const values = Array.from({ length }, () => this.single(of, name, row))
    if (!by) return values
    const first = dice.between(0, 1)
    const areNumbered = by === int && dice.next() < 0.7
    return HashMap.of(
      values.map((value, at) => [areNumbered ? first + at : this.single(by, name, row), value]),
    )
  }

  private single(kind: Kind, name: string, row: Record<string, unknown>): unknown {
    const { dice } = this
    const type = TYPES.get(kind)
    if (!type) return this.of(kind as Structure)
    if (dice.next() < this.wildness) return dice.anyOf<unknown>(WILD[type])
    if (type === 'object' && this.present.length && dice.next() < 0.8) return dice.anyOf(this.present)
    const luck = dice.next()
    const cells = cellsOf(row, name)
    const cell = cells.length ? dice.anyOf(cells) : undefined
    if (luck < this.faith && typeof cell === type && type !== 'object') return cell
    const values = luck < 0.9 && this.recall(type, name.toLowerCase())
    if (values) return dice.anyOf(values)
    const small = dice.between(0, 6)
    return {
      number: small,
      string: String(small),
      object: new Int64(dice.between(1, 300)),
      boolean: small > 2,
    }[type]
  }

  /** What was told under this name, or under one that ends alike: an `applyRoleID` is a `roleID`. */
  private recall(type: Type, name: string): unknown[] | undefined {
    const key = `${type} ${name}`
    if (!this.heard.has(key)) {
      const alike = [...this.heard.keys()].filter(
        each => each.startsWith(type) && each.endsWith(name.slice(-4)),
      )
      if (alike.length) return this.heard.get(this.dice.anyOf(alike))
    }
    return this.heard.get(key)
  }
}
