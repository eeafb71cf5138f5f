import { expect, test } from 'vitest'
import type { Message } from '@/common/net/Message'
import { Enum_FIGHT_CLIENT_ENUM, Enum_LOGIN_CLIENT_ENUM } from './data/enum/messages'
import { Enum_MODULE_TYPES } from './data/enum/modules'
import { type Structure, structureOf } from './data/struct'

const files = import.meta.glob<Record<string, any>>(['./*.ts', '!./*.test.ts'], { eager: true })
const exported = Object.values(files).flatMap(file => Object.entries(file))
const structures = exported.filter(([name]) => name.startsWith('PTCL_')).map(([, each]) => each as Structure)
const messages = exported
  .filter(([name]) => /^[a-z]/.test(name))
  .flatMap(([, group]) => Object.values<Message>(group))

test('no two messages have one id, and no two structures one number', () => {
  const ids = messages.map(({ id }) => id)
  expect(ids.filter((id, at) => ids.indexOf(id) < at)).toEqual([])
  expect(structures.filter(each => structureOf(each.id)?.read !== each.read).map(({ id }) => id)).toEqual([])
})

test('every message belongs to a module', () => {
  const modules: number[] = Object.values(Enum_MODULE_TYPES)
  expect(messages.filter(({ id }) => !modules.includes(Math.floor(id / 1e6)))).toEqual([])
  expect(Enum_LOGIN_CLIENT_ENUM).toMatchObject({ P_Login_Begin: 1000000, P_Login_Validate: 1000001 })
  expect(Enum_FIGHT_CLIENT_ENUM).toMatchObject({ P_Fight_Begin: 10000000, P_Fight_Roguelike_End: 10000042 })
})

test('random contents are refused or read, and do no harm', () => {
  let state = 1
  const random = (below: number): number => {
    state = (state * 48271) % 2147483647
    return state % below
  }
  let refused = 0
  const bytes = new Uint8Array(60)
  for (let i = 0; i < 100_000; i++) {
    for (let changes = 10; changes > 0; changes--) bytes[random(bytes.length)] = random(256)
    try {
      structures[i % structures.length].decode(bytes.subarray(random(bytes.length)))
    } catch (error) {
      if (error instanceof RangeError) refused++
      else throw error
    }
  }
  expect(refused).toBeGreaterThan(50_000)
})
