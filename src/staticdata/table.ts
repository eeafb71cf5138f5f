import type { Columns, RowValues } from './columns'

/** A class whose objects are made from the cells of one row each. */
export interface RowClass<Row = any> {
  new (): Row
  parse(cells: readonly unknown[] | undefined): Row | undefined
}

/** Rows by their keys: whole numbers first and rising, then the others in the order of the table. */
export type Rows<Row> = Readonly<Record<string, Row>>

interface TableSource {
  getData<Row>(rowClass: RowClass<Row>, block: string, key: string | number): Row | undefined
  parseAllData<Row>(rowClass: RowClass<Row>, block: string): Rows<Row>
  getMade<Row>(rowClass: RowClass<Row>, block: string): Rows<Row>
  keysOf(block: string): readonly string[]
  /** The tables that are read now: another value once others are, undefined while there are none. */
  readonly tables: object | undefined
}

/** Where rows come from. The reader of the tables puts itself in `from` once it has them. */
export const source: { from: TableSource } = {
  from: {
    getData: () => undefined,
    parseAllData: () => ({}),
    getMade: () => ({}),
    keysOf: () => [],
    tables: undefined,
  },
}

interface DeclaredTable<C extends Columns> {
  /** Makes an empty row. */
  new (): RowValues<C>
  /** The name of the table in the pack. */
  readonly block: string
  readonly columns: C
  /** The row with this key. 5 and "5" name the same one. */
  getData<Row>(this: new () => Row, key: string | number): Row | undefined
  /** Every row of the table. */
  parseAllData<Row>(this: new () => Row): Rows<Row>
  /** Of every row, without making any. */
  allKeys(): readonly string[]
  /** The rows made so far. */
  readonly dic: Rows<RowValues<C>>
  parse<Row>(this: new () => Row, cells: readonly unknown[] | undefined): Row | undefined
}

/**
 * The class of a table's rows, from the table's name in the pack and its columns in the order of the cells:
 * `class VipTableData extends table('VipTableData', {...}) {}`.
 */
export function table<C extends Columns>(block: string, columns: C): DeclaredTable<C> {
  const names = Object.keys(columns)
  const kinds = Object.values(columns)

  class Row {
    static readonly block = block
    static readonly columns = columns

    static getData(key: string | number) {
      return source.from.getData(this, block, key)
    }

    static parseAllData() {
      return source.from.parseAllData(this, block)
    }

    static allKeys() {
      return source.from.keysOf(block)
    }

    static get dic() {
      return source.from.getMade(this, block)
    }

    static parse(cells: readonly unknown[] | undefined) {
      return cells && new this(cells)
    }

    constructor(cells?: readonly unknown[]) {
      const self = this as Record<string, unknown>
      for (let i = 0; i < names.length; i++) self[names[i]] = kinds[i].read(cells?.[i])
    }
  }
  return Row as unknown as DeclaredTable<C>
}
