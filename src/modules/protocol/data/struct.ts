import type { Codec } from '@/common/net/Message'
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
 * On the wire the fields follow each other as declared. A byte before each eight of them says which are sent, the
 * first one in its lowest bit; the others have their first value and take no room.
 */

/** How a value travels. */
export interface Part<T> {
  read(bytes: ByteArrayExt): T
  write(bytes: ByteArrayExt, value: T): void
}

/** The class of a structure. */
export interface Structure<T = any> extends Part<T>, Codec<T> {
  new (): T
  readonly id: number
}

/** A structure as its sender writes it down: whatever has its first value may be left out. */
export type Given<T> =
  T extends HashMap<infer Key, infer Value>
    ? HashMap<Key, Given<Value>>
    : T extends Int64
      ? Int64
      : T extends object
        ? { readonly [Name in keyof T]?: Given<T[Name]> }
        : T

interface Field {
  name?: string
  /** Whether this is the field's first value. */
  isFirst(value: any): boolean
  write(bytes: ByteArrayExt, value: any): void
}

/** Most rows of all lists and maps in a message. Each takes much more memory than it has bytes. */
const MOST_ROWS = 100_000

const structures = new Map<number, Structure>()

/** The message that is being read. */
let source: ByteArrayExt | undefined
/** The eight fields at hand, as bits, and which of them comes next. */
let sent = 0
let next = 0
let rows = 0
/** Takes down the fields of a structure that is made to learn them. */
let fields: Field[] | undefined

/** Declares a structure by its number and what makes one. */
export function struct<T extends object = object>(id: number, make = () => ({}) as T): Structure<T> {
  let eights: Field[][] | undefined
  function Made() {
    return make()
  }
  const part: Part<T> = {
    read() {
      const [outerSent, outerNext] = [sent, next]
      next = 0
      const value = make()
      sent = outerSent
      next = outerNext
      return value
    },
    write(bytes, value) {
      eights ??= inEights(fieldsOf(make))
      for (const eight of eights) writeEight(bytes, eight, value as Record<string, unknown>)
    },
  }
  const codec: Codec<T> = {
    encode: value => pack(structure, value as Given<T>),
    decode: bytes => unpack(structure, bytes.readBytes(bytes.bytesAvailable)),
  }
  const structure = Object.assign(Made, part, codec, { id }) as unknown as Structure<T>
  structures.set(id, structure)
  return structure
}

/** A declared structure by its number. */
export const structureOf = (id: number): Structure | undefined => structures.get(id)

/** The bytes of a message. */
export function pack<T>(structure: Structure<T>, value: Given<T>): Uint8Array<ArrayBuffer> {
  draft.clear()
  structure.write(draft, value as T)
  return new Uint8Array(draft.buffer)
}

const draft = new ByteArrayExt()
draft.endian = 'bigEndian'

/** The message in these bytes. Throws when they are not exactly one. */
export function unpack<T>(structure: Structure<T>, bytes: Uint8Array): T {
  source = new ByteArrayExt(bytes)
  source.endian = 'bigEndian'
  rows = 0
  try {
    const value = structure.read(source)
    if (source.bytesAvailable) throw new RangeError(`${source.bytesAvailable} bytes too many`)
    return value
  } finally {
    source = undefined
  }
}

function fieldsOf(make: () => object): Field[] {
  fields = []
  const names = Object.keys(make())
  const found = fields.map((field, i) => ({ ...field, name: names[i] }))
  fields = undefined
  return found
}

const inEights = (all: Field[]): Field[][] =>
  Array.from({ length: Math.ceil(all.length / 8) }, (_, i) => all.slice(i * 8, i * 8 + 8))

function writeEight(bytes: ByteArrayExt, eight: Field[], values: Record<string, unknown>): void {
  let sending = 0
  for (let i = 0; i < eight.length; i++) {
    const value = values[eight[i].name!]
    if (value !== undefined && value !== null && !eight[i].isFirst(value)) sending |= 1 << i
  }
  bytes.writeUnsignedByte(sending)
  for (let i = 0; i < eight.length; i++) if ((sending >> i) & 1) eight[i].write(bytes, values[eight[i].name!])
}

/** Whether the next field's value was sent. */
function isSent(): boolean {
  if (!source) return false
  if (next === 0) sent = source.readUnsignedByte()
  const bit = (sent >> next) & 1
  next = (next + 1) & 7
  return bit === 1
}

// --- the kinds of fields ---

/** A kind whose values are compared as they are. Also the part that lists and maps are made of. */
function plain<T>(none: T, part: Part<T>): Part<T> & ((first?: T) => T) {
  const field = (first = none): T => {
    fields?.push({ isFirst: value => value === first, write: part.write })
    return isSent() ? part.read(source!) : first
  }
  return Object.assign(field, part)
}

/** A whole number of up to 52 bits and its sign. Small ones take a byte. */
export const int = plain(0, { read: readInt, write: writeInt })

/** A number with a fraction, of some seven digits. */
export const real = plain(0, {
  read: bytes => bytes.readFloat(),
  write: (bytes, value) => bytes.writeFloat(value),
})

export const text = plain('', {
  read: bytes => bytes.readUTFBytes(readCount(bytes)),
  write(bytes, value) {
    const utf = encoder.encode(value)
    writeInt(bytes, utf.length)
    bytes.writeBuffer(utf)
  },
})

const encoder = new TextEncoder()

/** True or false. As a field it needs no room beyond its bit. */
export const flag = Object.assign(
  (): boolean => {
    fields?.push({ isFirst: value => !value, write: () => {} })
    return isSent()
  },
  {
    read: (bytes: ByteArrayExt) => bytes.readBoolean(),
    write: (bytes: ByteArrayExt, value: boolean) => bytes.writeBoolean(value),
  },
)

/** A 64-bit number: ids of roles and items, and great sums. */
export const int64 = Object.assign(
  (): Int64 => {
    fields?.push({ isFirst: (value: Int64) => value.isZero(), write: int64.write })
    return isSent() ? source!.readLongLong() : new Int64()
  },
  {
    read: (bytes: ByteArrayExt) => bytes.readLongLong(),
    write: (bytes: ByteArrayExt, value: Int64) => bytes.writeLongLong(value),
  },
)

/** A record of its own, always there. */
export function one<T>(of: Structure<T>): T {
  if (isSent()) return of.read(source!)
  return fields ? (ask(of) as T) : empty(of)
}

/** A record that may be missing. */
export function maybe<T>(of: Structure<T>): T | null {
  return isSent() ? of.read(source!) : ask(of)
}

/** Its own fields are not those that are asked for. */
function ask(of: Structure): null {
  fields?.push({ isFirst: () => false, write: of.write })
  return null
}

export function list<T>(of: Part<T>): T[] {
  fields?.push({
    isFirst: (value: T[]) => !value.length,
    write(bytes, value: T[]) {
      writeInt(bytes, value.length)
      for (const row of value) of.write(bytes, row)
    },
  })
  const rows: T[] = []
  if (isSent()) for (let left = readRows(source!); left > 0; left--) rows.push(of.read(source!))
  return rows
}

export function map<Key, Value>(by: Part<Key>, of: Part<Value>): HashMap<Key, Value> {
  fields?.push({
    isFirst: (value: HashMap<Key, Value>) => value.isEmpty(),
    write(bytes, value: HashMap<Key, Value>) {
      writeInt(bytes, value.size)
      for (let i = 0; i < value.size; i++) {
        by.write(bytes, value.keys[i])
        of.write(bytes, value.values[i])
      }
    },
  })
  const rows = new HashMap<Key, Value>()
  if (isSent())
    for (let left = readRows(source!); left > 0; left--) rows.putObj(by.read(source!), of.read(source!))
  return rows
}

/** A place that the server keeps and no screen asks for. */
export function unused(): null {
  fields?.push({ isFirst: () => true, write: () => {} })
  isSent()
  return null
}

/** A structure with its first values, also while a message is read. */
function empty<T>(of: Structure<T>): T {
  const reading = source
  source = undefined
  const value = new of()
  source = reading
  return value
}

// --- whole numbers: seven bits a byte, the lowest first; the sign is the lowest bit of all ---

function readInt(bytes: ByteArrayExt): number {
  let byte = bytes.readUnsignedByte()
  if (byte < 128) return (byte >>> 1) ^ -(byte & 1)
  let value = byte & 127
  for (let scale = 128; byte > 127; scale *= 128) {
    if (scale > 2 ** 49) throw new RangeError('A number without end')
    byte = bytes.readUnsignedByte()
    value += (byte & 127) * scale
  }
  return value % 2 ? -(value + 1) / 2 : value / 2
}

function writeInt(bytes: ByteArrayExt, value: number): void {
  const whole = Math.trunc(value)
  if (!(Math.abs(whole) <= 2 ** 52)) throw new RangeError(`${value} is no whole number that can be sent`)
  let rest = whole < 0 ? -2 * whole - 1 : 2 * whole
  for (; rest > 127; rest = Math.floor(rest / 128)) bytes.writeUnsignedByte((rest % 128) + 128)
  bytes.writeUnsignedByte(rest)
}

/** How many bytes follow; never more than there are. */
function readCount(bytes: ByteArrayExt): number {
  const count = readInt(bytes)
  if (count < 0 || count > bytes.bytesAvailable) throw new RangeError(`${count} do not fit into the message`)
  return count
}

/** How many rows follow; every row has at least one byte. */
function readRows(bytes: ByteArrayExt): number {
  const count = readCount(bytes)
  rows += count
  if (rows > MOST_ROWS) throw new RangeError('Too many rows for a message')
  return count
}
