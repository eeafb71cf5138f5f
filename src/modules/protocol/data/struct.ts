import type { Codec, Given } from '@/common/net/Message'
import { HashMap } from '@/utils/HashMap'
import { Int64 } from '@/utils/Int64'
import { ByteArrayExt } from './ByteArrayExt'

/**
 * What the structures of messages are declared with:
 *
 *     class PTCL_T_Reward extends struct(1443, () => ({ dropType: int(), dropID: int(), dropNum: int() })) {}
 *
 * The function runs for every structure that is made. `int()` and its like then give a field its first value or,
 * while a message is read, the value that was sent. So each field is declared once, and a structure is read as
 * fast as by code that was written for it alone.
 *
 * A structure that has all fields of another one says so: `() => ({ errorcode: int(), ...new PTCL_T_Reward() })`.
 *
 * On the wire the fields follow each other as declared. A byte before each eight of them says which are sent, the
 * first one in its lowest bit; the others have their first value and take no room.
 */

/** How one kind of values travels. */
export interface Kind<T = any> {
  read(bytes: ByteArrayExt): T
  write(bytes: ByteArrayExt, value: T): void
}

/** The class of a structure. */
export interface Structure<T = any> extends Kind<T>, Codec<T> {
  new (): T
  readonly id: number
}

/** A field as it was declared. */
export class Field {
  name = ''

  constructor(
    /** Writes a value, but nothing for the one that the field begins with. */
    readonly write: Kind['write'],
    /** What it holds: one value, or each row of a list or map. */
    readonly of: Kind | undefined,
    readonly rows?: 'list' | 'map',
    /** Keys of a map. */
    readonly by?: Kind,
  ) {}
}

/** Most rows of all lists and maps in a message. Each takes much more memory than it has bytes. */
const MOST_ROWS = 20_000

const structures = new Map<number, Structure>()

/** The message that is being read. */
let source: ByteArrayExt | undefined
/** Which of the fields at hand are sent: a bit for each, the next one's first, and one bit more behind them. */
let sent = 1
/** So many rows its lists and maps may still have. */
let rowsLeft = 0
/** Takes down the fields of a structure that is made to learn them. */
let learned: Field[] | undefined

/** Declares a structure by its number and what makes one. */
export function struct<T extends object = object>(id: number, make = () => ({}) as T): Structure<T> {
  let fields: Field[] | undefined
  function Made() {
    return make()
  }
  const structure = Made as unknown as Structure<T>
  const statics = {
    id,
    read() {
      const outer = sent
      sent = 1
      const value = make()
      sent = outer
      return value
    },
    write(bytes: ByteArrayExt, value: T) {
      fields ??= fieldsOf(structure)
      writeFields(bytes, fields, value as Record<string, unknown>)
    },
    encode(value: Given<T>) {
      draft.clear()
      structure.write(draft, value as T)
      return draft.toBytes()
    },
    decode(bytes: Uint8Array, mostRows = MOST_ROWS) {
      reader.load(bytes)
      source = reader
      rowsLeft = mostRows
      try {
        const value = structure.read(source)
        if (source.bytesAvailable) throw new RangeError(`${source.bytesAvailable} bytes too many`)
        return value
      } finally {
        source = undefined
      }
    },
  }
  structures.set(id, Object.assign(structure, statics))
  return structure
}

/** The message that is being written, and the one that is being read. Kept, because making them takes longer. */
const draft = new ByteArrayExt()
const reader = new ByteArrayExt()
draft.endian = reader.endian = 'bigEndian'

/** A declared structure by its number. */
export const structureOf = (id: number): Structure | undefined => structures.get(id)

/** The fields of a structure, as they are declared. */
export function fieldsOf(structure: Structure): Field[] {
  learned = []
  const names = Object.keys(new structure())
  const found = learned
  learned = undefined
  names.forEach((name, i) => {
    found[i].name = name
  })
  return found
}

function writeFields(bytes: ByteArrayExt, fields: Field[], values: Record<string, unknown>): void {
  for (let from = 0; from < fields.length; from += 8) {
    const place = bytes.pos
    const to = Math.min(from + 8, fields.length)
    let sending = 0
    bytes.writeUnsignedByte(0)
    for (let i = from; i < to; i++) {
      const before = bytes.pos
      const value = values[fields[i].name]
      if (value !== undefined && value !== null) fields[i].write(bytes, value)
      if (bytes.pos > before) sending |= 1 << (i - from)
    }
    bytes.setByte(place, sending)
  }
}

/** Whether the next field's value was sent. */
function isSent(): boolean {
  if (!source) return false
  if (sent === 1) sent = source.readUnsignedByte() | 256
  const is = (sent & 1) === 1
  sent >>= 1
  return is
}

// --- the kinds of fields; without brackets they say what lists and maps are made of ---

function plain<T>(none: T, of: Kind<T>): Kind<T> & ((first?: T) => T) {
  const { read, write } = of
  const kind = Object.assign((first = none) => {
    learned?.push(new Field((bytes, value) => value !== first && write(bytes, value), kind))
    return isSent() ? read(source!) : first
  }, of)
  return kind
}

/** A whole number of up to 52 bits and its sign. Small ones take a byte. */
export const int = plain(0, {
  read: bytes => bytes.readWhole(),
  write: (bytes, value) => bytes.writeWhole(value),
})

/** A number with a fraction, of some seven digits. */
export const real = plain(0, {
  read: bytes => bytes.readFloat(),
  write: (bytes, value) => bytes.writeFloat(value),
})

export const text = plain('', {
  read: bytes => bytes.readUTFBytes(readCount(bytes)),
  write(bytes, value) {
    const utf = encoder.encode(value)
    bytes.writeWhole(utf.length)
    bytes.writeBuffer(utf)
  },
})

const encoder = new TextEncoder()

export const flag = plain(false, {
  read: bytes => bytes.readBoolean(),
  write: (bytes, value) => bytes.writeBoolean(value),
})

/** A 64-bit number: ids of roles and items, and great sums. */
export const int64: Kind<Int64> & (() => Int64) = Object.assign(
  () => {
    learned?.push(new Field((bytes, value) => value.isZero() || int64.write(bytes, value), int64))
    return isSent() ? source!.readLongLong() : new Int64()
  },
  {
    read: (bytes: ByteArrayExt) => bytes.readLongLong(),
    write: (bytes: ByteArrayExt, value: Int64) => bytes.writeLongLong(value),
  },
)

/** A record of its own, always there. */
export function one<T>(of: Structure<T>): T {
  return maybe(of) ?? empty(of)
}

/** A record that may be missing. */
export function maybe<T>(of: Structure<T>): T | null {
  learned?.push(new Field(of.write, of))
  return isSent() ? of.read(source!) : null
}

export function list<T>(of: Kind<T>): T[] {
  learned?.push(new Field((bytes, value: T[]) => writeList(bytes, value, of), of, 'list'))
  const rows: T[] = []
  if (isSent()) for (let left = readRows(source!); left > 0; left--) rows.push(of.read(source!))
  return rows
}

export function map<Key, Value>(by: Kind<Key>, of: Kind<Value>): HashMap<Key, Value> {
  learned?.push(new Field((bytes, value: HashMap) => writeMap(bytes, value, by, of), of, 'map', by))
  const rows = new HashMap<Key, Value>()
  if (isSent())
    for (let left = readRows(source!); left > 0; left--) rows.putObj(by.read(source!), of.read(source!))
  return rows
}

/** A place that the server keeps and no screen asks for. */
export function unused(): null {
  learned?.push(new Field(() => {}, undefined))
  isSent()
  return null
}

/** A structure with its first values, also while a message is read or fields are learned. */
function empty<T>(of: Structure<T>): T {
  const reading = source
  const learning = learned
  source = learned = undefined
  const value = new of()
  source = reading
  learned = learning
  return value
}

function writeList(bytes: ByteArrayExt, rows: readonly unknown[], of: Kind): void {
  if (rows.length) bytes.writeWhole(rows.length)
  for (let i = 0; i < rows.length; i++) of.write(bytes, rows[i])
}

function writeMap(bytes: ByteArrayExt, { keys, values }: HashMap, by: Kind, of: Kind): void {
  if (keys.length) bytes.writeWhole(keys.length)
  for (let i = 0; i < keys.length; i++) {
    by.write(bytes, keys[i])
    of.write(bytes, values[i])
  }
}

/** How many bytes follow; never more than there are. */
function readCount(bytes: ByteArrayExt): number {
  const count = bytes.readWhole()
  if (count < 0 || count > bytes.bytesAvailable) throw new RangeError(`${count} do not fit into the message`)
  return count
}

/** How many rows follow; every row has at least one byte. */
function readRows(bytes: ByteArrayExt): number {
  const count = readCount(bytes)
  rowsLeft -= count
  if (rowsLeft < 0) throw new RangeError('Too many rows for a message')
  return count
}
