import { describe, expect, test, vi } from 'vitest'
import { clock } from '@/engine/clock'
import { kept } from './kept'
import { placeIn, type Role } from './roles'
import { readSnapshot, Snapshot } from './snapshot'
import type { World } from './world'

const purse = kept('purse of a test', () => ({ gold: 10 }))
const hat = kept('hat of a test', () => ({ size: 1 }))

test('what is written bit by bit tells of one moment, whatever happens meanwhile', () => {
  const holding: { snapshot?: Snapshot } = {}
  const world = {
    changed: (role: object, name: string) => holding.snapshot?.hold(role, name),
  } as unknown as World
  const roles = ['Ann', 'Ben', 'Carl'].map(
    (name): Role => ({ id: name, zone: 1, name, created: 0, kept: {} }),
  )
  for (const role of roles) {
    placeIn(world, role)
    purse(role)
  }
  const account = { token: '', created: 0 }
  const accounts = {
    one: { ...account, name: 'one', roles: roles.slice(0, 2) },
    'an"other': { ...account, name: 'an"other', roles: roles.slice(2) },
  }
  const scenes = { '1,2': 'a long scene', '3,4': 'another long scene' }
  const data = { secret: 'secret', worlds: { 1: { kept: {} } }, scenes, accounts }
  const before = structuredClone(data)

  let time = 0
  const ticking = vi.spyOn(clock, 'now').mockImplementation(() => (time += 20))
  holding.snapshot = new Snapshot(data)
  const written: string[] = []
  for (const bit of holding.snapshot.bits()) {
    written.push(bit)
    for (const role of roles) {
      purse(role).gold--
      hat(role).size++
    }
  }
  ticking.mockRestore()
  expect(written.length).toBeGreaterThan(3)
  expect(written.filter(bit => bit.includes('long scene'))).toHaveLength(2)
  expect(readSnapshot(Buffer.from(written.join('')))).toEqual(before)
})

test('asking one thing of a role while the file is written copies no more of it', () => {
  const written = vi.fn(() => ({}))
  const role: Role = { id: '1', zone: 1, name: 'Ann', created: 0, kept: { bag: { toJSON: written } } }
  const accounts = { ann: { name: 'ann', token: '', created: 0, roles: [role] } }
  const snapshot = new Snapshot({ secret: 'secret', accounts })
  snapshot.hold(role, 'purse')
  expect(written).not.toHaveBeenCalled()
})

describe('what is read again', () => {
  const accounts = {
    'a\n"b",': { name: 'a\n"b",', roles: [{ id: '1', kept: { chat: ['\n},"accounts":{\n', '"x":1,'] } }] },
    ['__proto__']: { name: '__proto__', roles: [] },
    '7': { name: '7', roles: [] },
  }
  const data = JSON.parse(JSON.stringify({ secret: 'secret', scenes: { '1,2': 'long' }, accounts }))
  const written = [...new Snapshot(data).bits()].join('')
  const readText = (text: string) => readSnapshot(Buffer.from(text))

  test.each([
    ['as it was written', written],
    ['in one line', JSON.stringify(data)],
    ['with an empty line at the end', `${JSON.stringify(data)}\n\n`],
    ['as an editor arranges it', JSON.stringify(data, undefined, 2)],
  ])('is all there: %s', (_, text) => {
    const { accounts: found, ...others } = readText(text) as typeof data
    expect(others).toEqual({ secret: 'secret', scenes: data.scenes })
    expect(Object.entries(found)).toEqual(Object.entries(data.accounts))
  })

  test('is never half of it, wherever the file was cut off', () => {
    for (let length = 0; length < written.length; length++)
      expect(() => readText(written.slice(0, length)), `after ${length}`).toThrow()
  })
})
