/**
 * The kinds of columns that tables are declared with. A pack holds a row as a list of cells; a kind says
 * what becomes of a cell, and what stands in a row that is made empty, without cells.
 */
export interface Column<Value = any, Kind extends string = string> {
  readonly kind: Kind
  /** The value of a stored cell; without one, that of an empty row. */
  read(cell?: unknown): Value
  /** The value of one part of a cell that holds several, split at commas. */
  part?(text?: string): Value
  /** The class of the records in the cell. */
  readonly of?: CellClass
}

export type Columns = Readonly<Record<string, Column>>
export type ValueOf<C> = C extends Column<infer Value> ? Value : never

/** Rows are shared by everybody and never change, nor do the lists and records in them. */
export type RowValues<C> = { readonly [Name in keyof C]: ValueOf<C[Name]> }
export type CellValues<C> = { -readonly [Name in keyof C]: ValueOf<C[Name]> }

export interface CellClass {
  new (): any
  create(text: string): any
  readonly fields: Columns
  readonly prototype: object
}

type CellOf<Cell> = CellClass & (new () => Cell)

const NONE: readonly never[] = Object.freeze([])

function plain<Value, Kind extends string>(
  kind: Kind,
  empty: Value,
  part?: (text?: string) => Value,
): Column<Value, Kind> {
  return { kind, read: cell => (cell === undefined ? empty : (cell as Value)), part }
}

function lines<Value, Kind extends string>(
  kind: Kind,
  make: (line: string) => Value,
  of?: CellClass,
): Column<readonly Value[], Kind> {
  const read = (cell?: unknown) => (cell ? String(cell).split('\n').filter(Boolean).map(make) : NONE)
  return { kind, read, of }
}

const wholePart = (text = ''): number => Number.parseInt(text, 10)
const textPart = (text?: string): string => text ?? (null as unknown as string)

/** A number as stored, mostly a whole one; 0 in an empty row. */
export const number = plain('number', 0, wholePart)

/** The number by which rows of the table are asked for. */
export const key = plain('key', 0, wholePart)

/** The text by which rows of the table are asked for. */
export const keyText = plain<string, 'key'>('key', '')

/** A number that may have a fraction; not a number in an empty row. */
export const real = plain('real', Number.NaN, (text = '') => Number.parseFloat(text))

/** A text as stored. In a row that was made empty, and only there, it is null. */
export const text = plain('text', null as unknown as string, textPart)

/** A key of the word table. */
export const word = plain('word', null as unknown as string, textPart)

export const flag = plain('flag', false)

/** Whole numbers, one a line. */
export const ints = lines('ints', line => Math.floor(Number(line)))

export const texts = lines('texts', line => line)

/** Keys of the word table, one a line. */
export const words = lines('words', line => line)

/** Records, one a line. */
export function list<Cell>(of: CellOf<Cell>): Column<readonly Readonly<Cell>[], 'list'> {
  return lines('list', line => of.create(line) as Readonly<Cell>, of)
}

/** One record, also from an empty cell. */
export function one<Cell>(of: CellOf<Cell>): Column<Readonly<Cell>, 'one'> {
  return { kind: 'one', read: cell => (cell === undefined ? new of() : of.create(String(cell))), of }
}

/** A number that may be missing: null says that it is not set. */
export const optional = plain<number | null, 'optional'>('optional', null)
