import { type CellValues, type Columns, text } from './columns'

interface DeclaredCell<F extends Columns> {
  new (text?: string): CellValues<F>
  create<Cell>(this: new (text?: string) => Cell, text: string): Cell
  readonly fields: F
}

/**
 * The class of a small record inside a cell, from its fields: `class DropItem extends cell({...}) {}`.
 * Its text holds the fields in order, between commas. What a text lacks is not a number, or null.
 */
export function cell<F extends Columns>(fields: F): DeclaredCell<F> {
  const names = Object.keys(fields)
  const columns = Object.values(fields)

  class Cell {
    static readonly fields = fields

    static create(text: string) {
      return new this(text)
    }

    constructor(text?: string) {
      const self = this as Record<string, unknown>
      const parts = text?.split(',')
      for (let i = 0; i < names.length; i++)
        self[names[i]] = parts ? columns[i].part?.(parts[i]) : columns[i].read()
    }
  }
  return Cell as unknown as DeclaredCell<F>
}

/** A record whose text nobody looks into yet: it is kept whole. */
export class Unread {
  static readonly fields = { text }

  static create<Cell>(this: new (text?: string) => Cell, text: string): Cell {
    return new this(text)
  }

  constructor(readonly text: string | null = null) {}
}
