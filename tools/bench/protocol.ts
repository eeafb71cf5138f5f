import protobuf from 'protobufjs'
import {
  fieldsOf,
  flag,
  int,
  int64,
  type Kind,
  real,
  type Structure,
  text,
} from '../../src/modules/protocol/data/struct'
import {
  PTCL_C_Fight_Random_Tower_SYNC,
  PTCL_S_Fight_Monster_Blood_SYNC,
  PTCL_S_Fight_Monster_Info_SYNC,
  PTCL_S_Fight_SP_SYNC,
} from '../../src/modules/protocol/fight'
import { PTCL_S_Role_SynRoleData } from '../../src/modules/protocol/login'
import { HashMap } from '../../src/utils/HashMap'
import { Samples } from '../protocol/samples'

const ROUNDS = 20

/** The role's data and a battle's usual messages: our codec beside protobufjs, on the same values. */
export async function bench(): Promise<{ name: string; value: number; unit: string }[]> {
  const battle = [
    PTCL_C_Fight_Random_Tower_SYNC,
    PTCL_S_Fight_SP_SYNC,
    PTCL_S_Fight_Monster_Info_SYNC,
    PTCL_S_Fight_Monster_Blood_SYNC,
  ]
  return [
    ...compare('role data', [PTCL_S_Role_SynRoleData], 30, 50),
    ...compare('battle messages', battle, 2, 5000),
  ]
}

function compare(what: string, structures: Structure[], rows: number, times: number) {
  const samples = new Samples(rows)
  const values = structures.map(each => samples.of(each))
  const types = structures.map(typeOf)
  const plain = values.map(value => toPlain(value) as object)
  const ours = values.map((value, i) => structures[i].encode(value))
  const theirs = plain.map((value, i) => types[i].encode(value).finish())
  const race = (...runs: ((i: number) => unknown)[]): number[] =>
    best(
      runs.map(run => () => {
        for (let n = 0; n < times; n++) for (let i = 0; i < structures.length; i++) run(i)
      }),
    ).map(ms => (ms * 1000) / times / structures.length)
  const lines = [
    { name: 'size', unit: 'bytes', figures: [ours, theirs].map(sizeOf) },
    {
      name: 'encode',
      unit: 'µs',
      figures: race(
        i => structures[i].encode(values[i]),
        i => types[i].encode(plain[i]).finish(),
      ),
    },
    {
      name: 'decode',
      unit: 'µs',
      figures: race(
        i => structures[i].decode(ours[i]),
        i => types[i].decode(theirs[i]),
      ),
    },
  ]
  return lines.flatMap(({ name, unit, figures }) =>
    ['', ' with protobufjs'].map((by, i) => ({
      name: `protocol: ${what}, ${name}${by}`,
      value: figures[i],
      unit,
    })),
  )
}

const sizeOf = (messages: Uint8Array[]): number => messages.reduce((sum, each) => sum + each.length, 0)

/** The shortest time of each in milliseconds. They take turns, so that a busy machine slows all of them. */
function best(runs: (() => void)[]): number[] {
  const least = runs.map(() => Number.POSITIVE_INFINITY)
  for (let round = 0; round < ROUNDS; round++)
    runs.forEach((run, i) => {
      const start = performance.now()
      run()
      least[i] = Math.min(least[i], performance.now() - start)
    })
  return least
}

// --- the same structures for protobufjs, which compiles them to the code that its static target has ---

const root = new protobuf.Root()
const TYPES = new Map<Kind, string>([
  [int, 'int32'],
  [real, 'float'],
  [flag, 'bool'],
  [text, 'string'],
  [int64, 'int64'],
])
const nameOf = (kind: Kind): string => TYPES.get(kind) ?? `S${(kind as Structure).id}`

function typeOf(structure: Structure): protobuf.Type {
  const name = nameOf(structure)
  const known = root.get(name)
  if (known) return known as protobuf.Type
  const type = new protobuf.Type(name)
  root.add(type)
  fieldsOf(structure).forEach(({ name, of, rows, by }, i) => {
    if (!of) return
    if (!TYPES.has(of)) typeOf(of as Structure)
    if (by) type.add(new protobuf.MapField(name, i + 1, nameOf(by), nameOf(of)))
    else type.add(new protobuf.Field(name, i + 1, nameOf(of), rows && 'repeated'))
  })
  return type
}

/** Maps as objects; 64-bit keys as the texts that protobufjs asks for. */
function toPlain(value: unknown): unknown {
  if (value instanceof HashMap)
    return Object.fromEntries(value.keys.map((key, i) => [key?.low ?? key, toPlain(value.values[i])]))
  if (Array.isArray(value)) return value.map(toPlain)
  if (typeof value !== 'object' || !value || 'low' in value) return value
  return Object.fromEntries(Object.entries(value).map(([name, each]) => [name, toPlain(each)]))
}
