import { fromTables } from '@/staticdata/fromTables'
import type { Rows } from '@/staticdata/table'
import { HashMap } from '@/utils/HashMap'

/**
 * The questions that lookups ask of a table. What is asked for in whole tables is indexed at the first
 * question. Rows and lists belong to everybody: copy a list before you sort it.
 */
export type TableOf<Row> = (new () => Row) & { parseAllData: () => Rows<unknown> }

/** An id, or its text. */
export type Id = number | string
type Ids<Fields> = { [Place in keyof Fields]: Id }
type NumberField<Row> = { [Name in keyof Row]: Row[Name] extends number ? Name : never }[keyof Row]
type Listed<Row> = readonly Row[] | undefined

const keyOf = <Row>(row: Row, fields: readonly (keyof Row)[]): string =>
  fields.map(name => row[name]).join('_')

/** Every row, as a new list. */
export const all = <Row>(table: TableOf<Row>): readonly Row[] =>
  Object.values(table.parseAllData() as Rows<Row>)

// --- whole tables ---

/** Every row, in the order of the table. */
export function rowsOf<Row>(table: TableOf<Row>): () => readonly Row[] {
  return fromTables(() => all(table))
}

/** One row for each value of a field, by rising value; of several the last one. */
export function rising<Row>(table: TableOf<Row>, field: NumberField<Row>): () => readonly Row[] {
  // An object walks whole-number keys in their order.
  return fromTables(() => Object.values(Object.fromEntries(all(table).map(row => [row[field], row]))))
}

/** The row with these values; of several the last one. */
export function rowBy<Row, const Fields extends readonly (keyof Row)[]>(
  table: TableOf<Row>,
  ...fields: Fields
): (...ids: Ids<Fields>) => Row | undefined {
  const index = fromTables(() => new Map(all(table).map(row => [keyOf(row, fields), row])))
  return (...ids) => index().get(ids.join('_'))
}

/** The rows with these values, in the order of the table; nothing when there are none. */
export function rowsBy<Row, const Fields extends readonly (keyof Row)[]>(
  table: TableOf<Row>,
  ...fields: Fields
): (...ids: Ids<Fields>) => Listed<Row> {
  const index = fromTables(() => grouped(all(table), row => keyOf(row, fields)))
  return (...ids) => index()[ids.join('_')]
}

/** The same, with an empty list when there are none. */
export function listBy<Row, const Fields extends readonly (keyof Row)[]>(
  table: TableOf<Row>,
  ...fields: Fields
): (...ids: Ids<Fields>) => readonly Row[] {
  const find = rowsBy(table, ...fields)
  return (...ids) => find(...ids) ?? NONE
}

/** All rows by the value of a field, whole numbers first and rising. */
export function groupsOf<Row>(
  table: TableOf<Row>,
  field: keyof Row,
): () => Readonly<Record<string, readonly Row[]>> {
  return fromTables(() => grouped(all(table), row => row[field]))
}

const NONE: readonly never[] = Object.freeze([])

/** Rows in lists by a text that they have in common. Whole-number texts come first, rising. */
export function grouped<Row>(rows: readonly Row[], textOf: (row: Row) => unknown): Record<string, Row[]> {
  const groups: Record<string, Row[]> = Object.create(null)
  for (const row of rows) {
    const text = String(textOf(row))
    groups[text] ??= []
    groups[text].push(row)
  }
  return groups
}

/** From the value of a field to the row; of several the last one, at the place of the first. */
export function mapOf<Row, Field extends keyof Row>(
  table: TableOf<Row>,
  field: Field,
): () => HashMap<Row[Field], Row> {
  return fromTables(() => {
    const map = new HashMap<Row[Field], Row>()
    for (const row of all(table)) map.putObj(row[field], row)
    return map
  })
}

/** From the value of a field to its rows. */
export function mapOfRows<Row, Field extends keyof Row>(
  table: TableOf<Row>,
  field: Field,
): () => HashMap<Row[Field], readonly Row[]> {
  return fromTables(() => rowMap(all(table), field))
}

export function rowMap<Row, Field extends keyof Row>(
  rows: readonly Row[],
  field: Field,
): HashMap<Row[Field], readonly Row[]> {
  const map = new HashMap<Row[Field], Row[]>()
  for (const row of rows) {
    const list = map.getObj(row[field])
    if (list) list.push(row)
    else map.putObj(row[field], [row])
  }
  return map
}

/** All rows by the value of one field, and within it by another. */
export function mapsOf<Row, Inner extends keyof Row>(
  table: TableOf<Row>,
  outer: keyof Row,
  inner: Inner,
): (id: Id) => HashMap<Row[Inner], readonly Row[]> | undefined {
  const index = fromTables(() => {
    const lists = Object.entries(grouped(all(table), row => row[outer]))
    return new Map(lists.map(([id, rows]) => [id, rowMap(rows, inner)]))
  })
  return id => index().get(String(id))
}

// --- lists, in their order; an absent one has no rows ---

/** The first row with this value. */
export const firstWith = <Row, Field extends keyof Row>(
  rows: Listed<Row>,
  field: Field,
  value: Row[Field],
): Row | undefined => rows?.find(row => row[field] === value)

/** The last row with this value. */
export const lastWith = <Row, Field extends keyof Row>(
  rows: Listed<Row>,
  field: Field,
  value: Row[Field],
): Row | undefined => rows?.findLast(row => row[field] === value)

export const lastOf = <Row>(rows: Listed<Row>): Row | undefined => rows?.[rows.length - 1]

/** The last row whose threshold the value reaches. */
export const lastReached = <Row>(
  rows: Listed<Row>,
  field: NumberField<Row>,
  value: number,
): Row | undefined => rows?.findLast(row => (row[field] as number) <= value)

/** The same, or the last of all rows when the value reaches none. */
export const lastReachedOrLast = <Row>(
  rows: Listed<Row>,
  field: NumberField<Row>,
  value: number,
): Row | undefined => lastReached(rows, field, value) ?? lastOf(rows)

/** The row before the first one whose threshold the value does not reach. */
export function reachedInTurn<Row>(
  rows: Listed<Row>,
  field: NumberField<Row>,
  value: number,
): Row | undefined {
  const stop = rows?.findIndex(row => (row[field] as number) > value) ?? 0
  return stop < 0 ? lastOf(rows) : rows?.[stop - 1]
}

/** The first row whose threshold lies above the value; one that equals it does not. */
export const firstAbove = <Row>(rows: Listed<Row>, field: NumberField<Row>, value: number): Row | undefined =>
  rows?.find(row => (row[field] as number) > value)

/** The row whose span holds the value: from its own threshold up to that of the next row. The last has none. */
export const spanning = <Row>(rows: Listed<Row>, field: NumberField<Row>, value: number): Row | undefined =>
  rows?.find(
    (row, i) =>
      (row[field] as number) <= value && i + 1 < rows.length && (rows[i + 1][field] as number) > value,
  )

/** The greatest value of a field, at least `least`. */
export const greatest = <Row>(rows: Listed<Row>, field: NumberField<Row>, least = 0): number =>
  rows?.reduce((most, row) => Math.max(most, row[field] as number), least) ?? least

/** How many of 1, 2, 3 ... there are without a gap. */
export function countUp(exists: (level: number) => unknown): number {
  let level = 0
  while (exists(level + 1)) level++
  return level
}
